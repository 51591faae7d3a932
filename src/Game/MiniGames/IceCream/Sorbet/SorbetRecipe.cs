/*
 * Builds the stage of the sorbet recipe and returns its missions as an ordered list. Prepare
 * creates the tray, tools and plate once, and the missions share them, so each one starts from
 * what the earlier ones left behind. The same camera goes to all of them, and the framings here
 * are what they ask it to show.
 */
using Game.MiniGames.IceCream.Sorbet.Missions;
using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>Fruit and honey are mashed and frozen; the sorbet comes between two cookies.</summary>
sealed class SorbetRecipe() : IceCreamRecipe("sorbet")
{
    public static readonly StageArt Art = new("minigames/icecream/sorbet");

    /// <summary>The camera framings. Each one names the area of the stage that every screen must show.</summary>
    public static readonly ActionCameraPreset
        Usual = OnStage(430, 312, 1430, 1000),
        ItemsInteract = OnStage(430, 250, 1480, 1000),
        HoneyAdd = OnStage(480, 290, 1180, 980),
        Mash = OnStage(430, 165, 1480, 1000),
        ShowSpatula = OnStage(380, 312, 1480, 1000),
        SorbetOnPlate = OnStage(250, 330, 1690, 1010),
        SorbetFinalPreview = OnStage(430, 312, 1240, 1010) with { Duration = 1.4f };

    /// <summary>
    /// The jar starts far to the right and the plate far to the left, so that each can slide in
    /// when it is needed.
    /// </summary>
    static readonly Vector2 trayPlace = StageArt.At(830, 945), jarHidden = StageArt.At(2250, 945), plateHidden = StageArt.At(-500, 968);

    public override MissionBase[] Prepare(RecipeStage stage)
    {
        var camera = stage.Show(Usual);
        stage.AddGuest(StageArt.At(580, 0).X);
        var tray = SorbetTray.AddTo(stage.Node, trayPlace);
        // The tray creates its sorbet when it is placed. The later missions use this same object
        // after it has left the tray.
        var sorbet = tray.Sorbet;
        var honey = SorbetHoney.AddTo(stage.Node, jarHidden);
        // Needs the finished tray, because the masher is added to the tray's parent.
        var pusher = SorbetPusher.AddTo(tray);
        var fridge = stage.AddFridge();
        var spatula = SorbetSpatula.AddTo(stage.Node);
        var plate = SorbetPlate.AddTo(stage.Node, plateHidden);
        stage.ShowSteps((SorbetRecipeItem.Honey, "step-honey"), (SorbetRecipeItem.Pusher, Art["step-pusher"]),
            (SorbetRecipeItem.Spatula, Art["step-spatula"]));
        // The order matters: mashing works on pieces already in the tray, and the sorbet must lie
        // on the plate before it gets its cookies there.
        return
        [
            new ChoseFruitsMission(stage.Offer(Parlour.Art, "fruit", Parlour.Fruits), tray, camera),
            new AddHoneyMission(honey, tray, camera),
            new MashingIngredientsMission(pusher, tray, camera),
            new MoveTrayIntoFreezerMission(tray, fridge, camera),
            new PlaceSorbetOnPlateMission(tray, spatula, plate, camera),
            new ChoseCookiesMission(stage.Offer(Art, "cookie", SorbetObject.Cookies), plate, sorbet, camera),
            new IceCreamFinishMission(stage.Game, camera, SorbetFinalPreview, () => sorbet.Node),
        ];
    }
}
