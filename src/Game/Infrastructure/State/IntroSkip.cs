namespace Game.Infrastructure;

/// <summary>The button that ends the intro for good.</summary>
public sealed class IntroSkip : ButtonClickHandler
{
    protected override void OnButtonClick()
    {
        MainGameController.Instance?.SaveIntroSkip();
        SceneLoader.SwitchToScene(Scenes.MainMenu);
    }
}
