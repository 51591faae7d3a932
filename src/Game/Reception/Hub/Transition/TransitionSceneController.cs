using Game.Characters;
using Game.Characters.Voices;
using Game.Reception.Visitors;
using static Game.Reception.Hub.CabinetType;

namespace Game.Reception.Hub.Transition;

/// <summary>Leads from a room with several games into the one that was chosen. The doll comes back to the room, whichever it was.</summary>
public sealed class TransitionSceneController : Component
{
    const string DishKey = "DishKey";
    const float DishDelay = 0.5f;
    const int Wave = 3;

    static readonly Dictionary<CabinetType, (Scenes Scene, CabinetType Room)> games = new()
    {
        [WATER_AEROBICS] = (Scenes.WaterAerobics, POOL),
        [WATER_WOLLEYBALL] = (Scenes.WaterVolleyball, POOL),
        [WATER_COMPETITION] = (Scenes.SwimmingCompetition, POOL),
        [AIR_HOCKEY] = (Scenes.AirHockey, GAME_ROOM),
        [PACHINKO] = (Scenes.Pachinko, GAME_ROOM),
        [FALLING_BLOCKS] = (Scenes.FallingBlocks, GAME_ROOM),
        [PINBALL] = (Scenes.Pinball, GAME_ROOM),
        [CONNECT_PAIR] = (Scenes.ConnectPair, GAME_ROOM),
        [FRESH_BAR] = (Scenes.HealthyBar, FRESH_BAR),
    };

    bool isLeaving;

    public required PersonageAnimationController Player { get; init; }

    protected override void OnStart()
    {
        VoicePlayer.Play(VoiceType.ON_START_MINIGAME);
        Player.FunAnimationThenIdle(Wave, PersonagePosition.STAY);
    }

    public void Choose(RoomGame choice)
    {
        if (isLeaving) return;
        var (scene, room) = games[choice.Cabinet];
        if (!SceneList.Has(scene.ToString()))
        {
            OpensSoon.Show();
            return;
        }
        isLeaving = true;
        if (choice.Dish is { } dish) Preferences.SetInt(DishKey, (int)dish);
        if (MainGameController.Instance is { } game)
        {
            game.ResetVariables();
            (game.currentLocation, game.nextScene) = (room, scene);
        }
        Run(Leave(scene, choice.Dish == null ? 0 : DishDelay));
    }

    static IEnumerator Leave(Scenes scene, float delay)
    {
        yield return Wait.RealSeconds(delay);
        SceneLoader.SwitchToScene(scene);
    }
}
