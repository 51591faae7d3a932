using static Common.Infrastructure.Scenes;

namespace Common.Services;

/// <summary>The banner shows in every scene. A new one takes over from the one that rules at present.</summary>
public class SmallBannerAdLifecycle(BaseBannerLifecycle? previous) : BaseBannerLifecycle(previous)
{
    public SmallBannerAdLifecycle() : this(AdsManager.bannerLifecycle) { }
}

/// <summary>The game's own rules: floors and most games have no banner.</summary>
public sealed class SmallBannerLifecycle : SmallBannerAdLifecycle
{
    static readonly HashSet<string> not_allowed_scenes =
    [
        .. new[]
        {
            AddressablesLoader, Transition, Scenes.RateMeScene, ReceptionFloor_2, ReceptionFloor_1, ReceptionFloor_3, ReceptionFloor_4,
            ReceptionFloor_Roof,
            ReceptionFloor_1_Customization, ReceptionFloor_2_Customization, ReceptionFloor_3_Customization, ReceptionFloor_4_Customization,
            ReceptionFloor_Roof_Customization, BonsaiGrowing, RockGarden, MassageChair, PerfumesCreation,
            CosmeticsCreation, CarbonatedDrinks,
            MakingCoffee, MakingIceCream, CookingPopCorn, FashionShow, ChooseBijoutery, CreateCloth, Makeup, Paint, Prepare,
            MakeUpStart, BarberStart,
            Scenes.CharacterCustomingScene, CharacterCustomingScene1, Scenes.MainMenu, WaterVolleyball, Intro, Pachinko, Pinball, Sauna,
            AirHockey, WaterAerobics,
            Sidekick, SwimmingCompetition, HealthyBar, FallingBlocks, ConnectPair, PhotoRoom, IntroVideo, AccessorySelectType, Collections,
        }.Select(scene => scene.ToString()),
    ];

    static readonly Dictionary<string, AdPosition> position_override_scenes = [];

    protected override bool IsVisibleOnScene(string scene) => !not_allowed_scenes.Contains(scene);

    protected override AdPosition GetPositionOnScene(string scene) =>
        position_override_scenes.GetValueOrDefault(scene, base.GetPositionOnScene(scene));
}
