namespace Common.Infrastructure;

/// <summary>The button that skips the intro and goes on to the loading of content.</summary>
public sealed class IntroSkip : ButtonClickHandler
{
    protected override void OnButtonClick()
    {
        MainGameController.Instance?.SaveIntroSkip();
        Run(StartUpRoad.From(Scenes.AddressablesLoader));
    }
}
