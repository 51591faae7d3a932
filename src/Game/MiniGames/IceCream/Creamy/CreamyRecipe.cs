using Game.MiniGames.IceCream.Creamy.Missions;
using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.IceCream.Creamy;

/// <summary>
/// Soft ice: a cone stands in the machine, milk, sugar and cream go in at the top, and a swirl comes out that takes on a syrup.
/// </summary>
sealed class CreamyRecipe() : IceCreamRecipe("creamy")
{
    public static readonly StageArt Art = new("minigames/icecream/creamy");

    /// <summary>The camera framings. Each one names the area of the stage that every screen must show.</summary>
    public static readonly ActionCameraPreset
        Usual = OnStage(330, 90, 1230, 990),
        CreamyInMachine = OnStage(490, 500, 1090, 975),
        ItemsShow = OnStage(330, 90, 1500, 990),
        ItemsAdd = OnStage(420, -110, 1240, 570),
        CreamyShow = OnStage(640, 420, 1420, 1000),
        CreamyFinal = OnStage(700, 430, 1220, 980) with { Duration = 1.4f };

    static readonly Vector2 machinePlace = StageArt.At(760, 930), conePlace = StageArt.At(960, 945);
    static readonly Vector2 itemPlace = StageArt.At(1270, 780), itemHidden = StageArt.At(2160, 780);

    public override MissionBase[] Prepare(RecipeStage stage)
    {
        var camera = stage.Show(Usual);
        var machine = stage.Node.Add("CreamMachine", machinePlace).Add<CreamMachine>();
        var milk = Pack.AddMilk(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        var sugar = Scoop.AddSugar(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        var cream = Pack.AddCream(stage.Node, itemPlace, itemHidden, IceCreamDepth.Carried);
        stage.ShowSteps((CreamyRecipeItem.Milk, "step-milk"),
            (CreamyRecipeItem.Sugar, "step-sugar"), (CreamyRecipeItem.Cream, "step-cream"));
        return
        [
            new ChoseConeMission(stage.Offer(Parlour.Art, "cone", StandingCone.Kinds), machine, camera),
            new AddMilkMission(milk, machine, camera),
            new AddSugarMission(sugar, machine, camera),
            new AddCreamMission(cream, machine, camera),
            new PreviewCreamMachineMission(camera),
            new PressCreamMachineButtonMission(machine, camera),
            new CreamMachineLeverActivateMission(machine, camera, conePlace),
            new ChoseSyrupMission(stage.Offer(Art, "syrup", CreamySyrupData.All.Length), machine, camera),
            new IceCreamFinishMission(stage.Game, camera, CreamyFinal, () => machine.Cone!.Node),
        ];
    }
}
