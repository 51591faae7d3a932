namespace Common.Infrastructure;

/// <summary>The button that ends the intro. The way to the main menu leads past what has to be loaded.</summary>
public sealed class IntroSkip : ButtonClickHandler
{
    protected override void OnButtonClick()
    {
        MainGameController.Instance?.SaveIntroSkip();
        Run(StartUpRoad.From(Scenes.AddressablesLoader));
    }
}
