namespace Game.MiniGames.IceCream;

/// <summary>
/// The ice-cream parlour on the roof: the child picks one of several recipes and makes it, from the first ingredient to the last sprinkle.
/// </summary>
[GameRecord(CabinetType.MAKING_ICE_CREAM, WishTakerType.MAKING_ICE_CREAM, Floor = Scenes.ReceptionFloor_Roof,
    Icon = "soft-ice-cream", Visits = "MAKING_ICE_CREAM_Floor_5")]
public sealed class MakingIceCreamScene : Scene
{
    static readonly ActionCameraPreset whole = ActionCameraPreset.Around(default, StageArt.Area.Size);

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, new(StageArt.Area.Min, StageArt.Area.Max + new Vector2(0, 1.2f)), whole);
        DragNDrop2DInputSystem.AddTo(Root, camera.Camera);
        Root.Add(new RandomMusicPlayer("ice-cream"));
        var parlour = Root.Add("Parlour").Add<Parlour>();

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_Roof, WinPanelType = WinPanelType.Floor_Roof_Shared,
        });
        Root.Add(new RecipeSelectService
        {
            UI = RecipeUIService.AddTo(canvas, IceCreamRecipe.All), Fade = Root.Add<FakeFadeService>(),
            Parlour = parlour, Camera = camera, Game = game,
        });
    }
}
