/*
 * Supplies its base class with a fixed set of scene names and a flag, and holds no logic of its
 * own.
 */
using static Common.Infrastructure.Scenes;

namespace Common.Infrastructure;

/// <summary>Keeps the screen on while a child plays, in these scenes as in all others.</summary>
[InitializeSceneOffer]
public sealed class SleeplessSceneOffer : SleeplessSceneBaseOffer
{
    /// <summary>
    /// The names come from the enumeration's members, as in SceneLoader, so a lookup must match
    /// their spelling and case exactly; a scene listed twice would count once.
    /// </summary>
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
