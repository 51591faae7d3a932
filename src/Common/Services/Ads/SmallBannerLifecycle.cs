/*
 * Answers two questions about a scene by its name: whether the small banner shows there, and at
 * which position. Visibility comes from two fixed sets and the game records; the position comes
 * from the base class unless the dictionary of overrides has the scene.
 */
using static Common.Infrastructure.Scenes;

namespace Common.Services;

/// <summary>Shows the banner in every scene. A new lifecycle replaces the present one.</summary>
public class SmallBannerAdLifecycle(BaseBannerLifecycle? previous) : BaseBannerLifecycle(previous)
{
    public SmallBannerAdLifecycle() : this(AdsManager.bannerLifecycle) { }
}

/// <summary>The game's own rules for the banner: floors and most games have none.</summary>
public sealed class SmallBannerLifecycle : SmallBannerAdLifecycle
{
    static readonly HashSet<Scenes> gamesWithBanner = [Barber, IterationBarber, FittingScene, AccessoryCreation];

    static readonly HashSet<Scenes> not_allowed_scenes =
    [
        AddressablesLoader, Transition, Scenes.RateMeScene, .. SceneFloors.All,
        ReceptionFloor_1_Customization, ReceptionFloor_2_Customization, ReceptionFloor_3_Customization, ReceptionFloor_4_Customization,
        ReceptionFloor_Roof_Customization, ChooseBijoutery, MakeUpStart, BarberStart, Scenes.CharacterCustomingScene,
        CharacterCustomingScene1, Scenes.MainMenu, Intro, IntroVideo, Sidekick, PhotoRoom, Collections,
    ];

    static readonly Dictionary<string, AdPosition> position_override_scenes = [];

    /// <summary>
    /// A name that is no member of Scenes shows the banner. A known scene shows it if
    /// gamesWithBanner has it, even if it has a game record; otherwise it must be neither excluded
    /// nor a game. So Barber shows it and BarberStart doesn't.
    /// </summary>
    protected override bool IsVisibleOnScene(string scene) =>
        !Enum.TryParse<Scenes>(scene, out var known) || gamesWithBanner.Contains(known)
        || !not_allowed_scenes.Contains(known) && GameRecords.Find(known) == null;

    protected override AdPosition GetPositionOnScene(string scene) =>
        position_override_scenes.GetValueOrDefault(scene, base.GetPositionOnScene(scene));
}
