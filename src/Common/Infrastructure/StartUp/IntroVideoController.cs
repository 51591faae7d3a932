namespace Common.Infrastructure;

/// <summary>Shows the film at the very first start only, even if the player broke it off.</summary>
public sealed class IntroVideoController : Component
{
    const string introVideoPlayed = "introVideoPlayed";

    protected override void OnStart()
    {
        var isFirst = !Preferences.HasKey(introVideoPlayed);
        if (isFirst)
        {
            Preferences.SetInt(introVideoPlayed, 1);
            Preferences.Save();
        }
        CustomAnalyticsService.SetFirstApplicationLaunch(isFirst);
        Run(StartUpRoad.From(isFirst ? Scenes.Intro : Scenes.AddressablesLoader, fade: 0));
    }
}
