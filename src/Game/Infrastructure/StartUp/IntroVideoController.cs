/*
 * Decides at the start how to go on: on a first launch with the film present it plays the film and
 * gives the VideoHandler the name of the loader scene, otherwise it switches to that scene at
 * once.
 */
using Game.Services;

namespace Game.Infrastructure;

/// <summary>Shows the film on the very first start only. One that was broken off is not shown again.</summary>
public sealed class IntroVideoController : Component
{
    public const string Film = "films/intro.webp";
    const string introVideoPlayed = "introVideoPlayed";

    protected override void OnStart()
    {
        var isFirst = !Preferences.HasKey(introVideoPlayed);
        if (isFirst)
        {
            // Written and saved before the film is looked for, so a first start without the file
            // uses up the showing too.
            Preferences.SetInt(introVideoPlayed, 1);
            Preferences.Save();
        }
        CustomAnalyticsService.SetFirstApplicationLaunch(isFirst);
        if (isFirst && Assets.Find(Film) != null) CallVideo();
        else SceneLoader.SwitchToScene(Scenes.AddressablesLoader);
    }

    public void CallVideo()
    {
        CustomAnalyticsService.SendStartCutScene();
        new VideoHandler(nameof(Scenes.AddressablesLoader)).Video(Film).GoOnAtOnce().OnComplete(CustomAnalyticsService.SendCompleteCutScene).Play();
    }
}
