namespace Game.MainMenu.RateMe;

/// <summary>Asks between a game and the floor how the player likes the game: at most twice in a run, and only on a phone.</summary>
[SceneName(nameof(Scenes.RateMeScene))]
public sealed class RateMeScene : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#6B4FA8") });
        var canvas = Root.AddCanvas().Node;
        canvas.AddImage("ui/win/rays", size: new(2300)).Tint = Color.White.WithAlpha(0.3f);
        canvas.Add(RateMePanel.Make(isOverScene: false));
    }
}
