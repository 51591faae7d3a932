using static Common.Infrastructure.Scenes;

namespace Common.Infrastructure;

/// <summary>While a child plays, the screen stays on: in these scenes, and by now in all others too.</summary>
[InitializeSceneOffer]
public sealed class SleeplessSceneOffer : SleeplessSceneBaseOffer
{
    static readonly HashSet<string> slepless_scenes =
    [
        .. new[]
        {
            ChooseBijoutery, RateMeScene, Barber, CreateCloth, Makeup, Paint, Prepare, ReceptionFloor_1, MakeUpStart, BarberStart,
            Scenes.CharacterCustomingScene,
            CharacterCustomingScene1, Scenes.MainMenu, WaterVolleyball, Intro, ReceptionFloor_2, ReceptionFloor_3, Pachinko,
            Pinball, Sauna, AirHockey,
            WaterAerobics, Sidekick, SwimmingCompetition, HealthyBar, FallingBlocks,
        }.Select(scene => scene.ToString()),
    ];

    public override IReadOnlyCollection<string> ScenesList => slepless_scenes;

    protected override bool IsNeverSleepScreen => true;
}
