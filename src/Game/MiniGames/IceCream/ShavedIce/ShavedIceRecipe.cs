/*
 * Holds the recipe's camera framings and builds its stage. Prepare creates the bowl, tray,
 * blender, cup and ingredients once, then hands the same objects to the missions that use them.
 * Each mission therefore starts from the state that earlier ones left, whether they were played or
 * skipped.
 */
using Game.MiniGames.IceCream.ShavedIce.Missions;
using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.IceCream.ShavedIce;

/// <summary>Sweet water freezes to cubes, the blender makes snow of them, and that is served in a cup with syrup.</summary>
sealed class ShavedIceRecipe() : IceCreamRecipe("shaved-ice")
{
    /// <summary>
    /// The tray, cubes, cup and blender take their pictures from here as well.
    /// </summary>
    public static readonly StageArt Art = new("minigames/icecream/shaved-ice");

    /// <summary>The camera framings. Each one names the area of the stage that every screen must show.</summary>
    public static readonly ActionCameraPreset
        Usual = OnStage(330, 380, 1330, 1000),
        ItemsShow = OnStage(360, 330, 1440, 1000),
        ItemsAdd = OnStage(420, 250, 1100, 970),
        BowlMixing = OnStage(440, 440, 1080, 980),
        BowlNearTray = OnStage(330, 380, 1620, 1000),
        PourWaterIntoTray = OnStage(330, 260, 1330, 990),
        DropIceCubesIntoBlender = OnStage(300, 290, 1570, 1000),
        BlenderFocus = OnStage(620, 190, 1360, 990),
        BlenderWorking = OnStage(680, 170, 1240, 980),
        ChoseCup = OnStage(500, 270, 1380, 1000),
        BlenderDragNDrop = OnStage(640, 260, 1700, 1000),
        DropIceIntoCup = OnStage(540, 110, 1440, 1000),
        Final = OnStage(580, 215, 1140, 985) with { Duration = 1.4f };

    /// <summary>
    /// Water and sugar share both places, as they are used one after the other. The hidden places,
    /// here and below, lie outside the framings, none of which names an x below 300 or above 1700.
    /// </summary>
    static readonly Vector2 bowlPlace = StageArt.At(760, 940), itemPlace = StageArt.At(1240, 800), itemHidden = StageArt.At(2200, 800);
    static readonly Vector2 trayHidden = StageArt.At(-400, 930), blenderHidden = StageArt.At(2300, 925), cupPlace = StageArt.At(860, 955);

    public override MissionBase[] Prepare(RecipeStage stage)
    {
        var camera = stage.Show(Usual);
        var bowl = MixingBowl.AddTo(stage.Node, bowlPlace, IceCreamDepth.Things);
        var tray = ShavedIceTray.AddTo(stage.Node, trayHidden);
        var fridge = stage.AddFridge();
        // The blender's order is one above the tray's and one below the cup's, so it is drawn
        // behind the cup when the crushing mission moves it there.
        var jug = KitchenBlender.AddTo(stage.Node, blenderHidden, IceCreamDepth.Things + 1);
        jug.LayLidAside(3.5f);
        // Added to the jug's own node, so that moving blender.Node in the missions moves the whole
        // blender.
        var blender = jug.Node.Add(new ShavedIceBlender(jug));
        // The place given is where the cup stands on the table; AddTo works out the node, which is
        // the middle of the mouth, from it and the size.
        var cup = ShavedIceCup.AddTo(stage.Node, cupPlace, 1.45f);
        var water = Pack.AddWater(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        var sugar = Scoop.AddSugar(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        // Only the first three missions have an icon here, and they refer to it by the same enum
        // value.
        stage.ShowSteps((ShavedIceRecipeItem.Water, "step-water"),
            (ShavedIceRecipeItem.Sugar, "step-sugar"),
            (ShavedIceRecipeItem.BowlSpoon, "step-stir"));
        // The order matters. The tray's cells must hold water before they freeze, and the cubes
        // must be in the blender before it crushes them. The ice must be in the cup before a syrup
        // changes its picture. The counts given to Offer are the ones that SetCup and SetSyrup
        // check against, so they must stay the same constants.
        return
        [
            new PourWaterIntoBowlMission(water, bowl, camera),
            new AddSugarShavedIceMission(sugar, bowl, camera),
            new MixSugarWithWaterMission(bowl, camera),
            new PourWaterIntoTrayMission(bowl, tray, camera),
            new PutTrayIntoFridgeMission(tray, fridge, camera),
            new PutIceIntoBlenderMission(tray, blender, camera),
            new CrushIceInBlenderMission(blender, camera),
            new ChoseIceCupMission(stage.Offer(Art, "cup", ShavedIceCup.Kinds), cup, camera),
            new IceDropIntoCupMission(blender, cup, camera),
            new ChoseSyrupShavedIceMission(stage.Offer(Art, "syrup", ShavedIceCup.Syrups), cup, camera),
            new IceCreamFinishMission(stage.Game, camera, Final, () => cup.Node, cup.AppearSpoon),
        ];
    }
}
