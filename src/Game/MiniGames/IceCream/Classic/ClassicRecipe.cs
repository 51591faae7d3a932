/*
 * Sets up the classic ice cream game: Prepare puts the bowl, fridge, ingredients and counter on
 * the stage and returns the missions that play with them. The missions share one bowl, whose
 * content passes from egg, sugar and milk to a taste and firm ice cream, and one counter, where
 * this is scooped into the cone. Choices come from panels that the stage offers, each with the
 * count of its kinds.
 */
using Game.MiniGames.IceCream.Classic.Missions;
using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.IceCream.Classic;

/// <summary>
/// Stirs egg, sugar and milk, gives them a taste and freezes them. Then three balls go into a cone, and something nice on top.
/// </summary>
sealed class ClassicRecipe() : IceCreamRecipe("classic")
{
    public static readonly StageArt Art = new("minigames/icecream/classic");

    /// <summary>The camera framings. Each one names the area of the stage that every screen must show.</summary>
    public static readonly ActionCameraPreset
        Usual = OnStage(330, 350, 1330, 1000),
        ItemsShow = OnStage(360, 330, 1440, 1000),
        ItemsAdd = OnStage(420, 250, 1100, 970),
        BowlMixing = OnStage(440, 265, 1080, 1000),
        ConeSpawn = OnStage(330, 300, 1430, 1000),
        PlaceIceCreamBalls = OnStage(330, 330, 1330, 1000),
        ChoseDecor = OnStage(700, 317, 1400, 967),
        IceCreamFinal = OnStage(468, 350, 1612, 980) with { Duration = 1.4f };

    /// <summary>
    /// The three ingredients share both places, so one has to leave before the next comes in. The
    /// hidden place lies to the right of the framings above.
    /// </summary>
    static readonly Vector2 bowlPlace = StageArt.At(760, 940), itemPlace = StageArt.At(1240, 800), itemHidden = StageArt.At(2200, 800);

    public override MissionBase[] Prepare(RecipeStage stage)
    {
        var camera = stage.Show(Usual);
        var mixing = MixingBowl.AddTo(stage.Node, bowlPlace, IceCreamDepth.Things);
        // The content sits on the mixing bowl's own node, so moving or hiding that node takes
        // vessel and content along.
        var bowl = mixing.Node.Add(new IceCreamBowl(mixing));
        var fridge = stage.AddFridge();
        var egg = IceCreamEgg.AddTo(stage.Node, itemPlace, itemHidden);
        var sugar = Scoop.AddSugar(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        var milk = Pack.AddMilk(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        var counter = stage.Node.Add(new IceCreamCounter(bowl));
        stage.ShowSteps(
            (IceCreamRecipeItem.Egg, "step-egg"), (IceCreamRecipeItem.Sugar, "step-sugar"),
            (IceCreamRecipeItem.Milk, "step-milk"), (IceCreamRecipeItem.BowlSpoon, "step-stir"));
        // The order counts: freezing colours the ice cream by the taste chosen before, and the
        // balls need a cone, since counter.Cone throws until one is put there. For the same reason
        // the last mission gets a function and not the cone itself, which doesn't exist yet.
        return
        [
            new AddEggMission(egg, bowl, camera),
            new AddSugarMission(sugar, bowl, camera),
            new AddMilkMission(milk, bowl, camera),
            new StirPlateMixMission(bowl, camera),
            new ChoseIceCreamTasteMission(stage.Offer(Art, "taste", IceCreamTasteData.All.Length), bowl, camera),
            new FreezeMixInFridgeMission(bowl, fridge, camera),
            new ChoseConeMission(stage.Offer(Parlour.Art, "cone", StandingCone.Kinds), counter, camera),
            new PutIceCreamInConeMission(counter, camera),
            new AddDecorMission(stage.Offer(Art, "decor", IceCreamCone.Decors), counter, camera),
            new IceCreamFinishMission(stage.Game, camera, IceCreamFinal, () => counter.Cone.Node),
        ];
    }
}
