/*
 * Sets the table for the popsicle recipe and lists its missions in the order of play. Prepare
 * builds one blender, one place for the mould and one freezer, and hands the same objects to
 * several missions; through them a step passes its result to the next. The freezing step reads the
 * fruit as blender.Taste, and later steps reach the mould as forms.Form, which throws until a
 * mould is chosen. So the mould choice has to come before filling, freezing, the stick and the
 * unpacking.
 */
using Game.MiniGames.IceCream.FrozenJuice.Missions;
using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.IceCream.FrozenJuice;

/// <summary>Fruit becomes juice in the blender, and the juice a popsicle in a mould of the child's choice.</summary>
sealed class FrozenJuiceRecipe() : IceCreamRecipe("frozen-juice")
{
    public static readonly StageArt Art = new("minigames/icecream/frozen-juice");

    /// <summary>The camera framings. Each one names the area of the stage that every screen must show.</summary>
    public static readonly ActionCameraPreset
        Usual = OnStage(235, 290, 1425, 1000),
        ItemsShow = OnStage(235, 240, 1535, 1000),
        ItemsAdd = OnStage(440, 50, 1100, 950),
        BlenderFocus = OnStage(440, 200, 1100, 990),
        BlenderMix = OnStage(500, 170, 1020, 980),
        FormSelect = OnStage(615, 330, 1680, 1000),
        FormShow = OnStage(640, 260, 1740, 1000),
        FormFill = OnStage(540, 0, 1440, 1000) with { FollowToSideType = FollowToSideType.BottomCenter },
        ChoseStick = OnStage(480, 300, 1400, 1000),
        FormUnpack = OnStage(500, 190, 1220, 1000),
        FinalShow = OnStage(560, 240, 1160, 985) with { Duration = 1.4f };

    /// <summary>
    /// The stage is 1920 wide, so a pack hidden at x = 2200 waits beyond its right edge.
    /// </summary>
    static readonly Vector2 blenderPlace = StageArt.At(760, 925), itemPlace = StageArt.At(1270, 790), itemHidden = StageArt.At(2200, 790);

    /// <summary>
    /// Runs behind the covered screen. If it throws, the caller destroys the stage's node and
    /// offers the cards again, so everything made here must hang below that node.
    /// </summary>
    public override MissionBase[] Prepare(RecipeStage stage)
    {
        var camera = stage.Show(Usual);
        var jug = KitchenBlender.AddTo(stage.Node, blenderPlace, IceCreamDepth.Things);
        jug.LayLidAside(-3.5f);
        // Sits on the jug's own node, so a mission that moves blender.Node moves the jug.
        var blender = jug.Node.Add(new FrozenJuiceBlender(jug));
        var fridge = stage.AddFridge();
        var forms = stage.Node.Add<FrozenJuiceForms>();
        // Water and sugar can share one place, because Add hides the water before its mission
        // ends.
        var water = Pack.AddWater(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        var sugar = Scoop.AddSugar(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        stage.ShowSteps((FrozenJuiceRecipeItem.Water, "step-water"), (FrozenJuiceRecipeItem.Sugar, "step-sugar"));
        // The finish gets the mould through lambdas: none exists yet, and reading forms.Form here
        // would throw.
        return
        [
            new PourWaterMission(water, blender, camera),
            new JuiceAddSugarMission(sugar, blender, camera),
            new JuiceAddIngredientsMission(stage.Offer(Parlour.Art, "fruit", Parlour.Fruits), blender, camera),
            new BlendIngredientsMission(blender, camera),
            new ChoseIceCreamFormMission(stage.Offer(Art, "form", FrozenJuiceForm.Kinds), blender, forms, camera),
            new FillFormWithLiquidMission(blender, forms, camera),
            new PutJuiceIntoFreezerMission(blender, forms, fridge, camera),
            new ChoseStickMission(stage.Offer(Art, "stick", FrozenJuiceForm.Sticks), forms, camera),
            new FrozenJuiceFinalUnpack(forms, camera),
            new IceCreamFinishMission(stage.Game, camera, FinalShow, () => forms.Form.Node,
                () => forms.Form.AnimateIceCreamUnpackFromForm()),
        ];
    }
}
