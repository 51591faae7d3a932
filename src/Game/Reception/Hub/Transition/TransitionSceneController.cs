using Game.Reception.Hub.Cabinets;
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Hub.Transition;

/// <summary>Leads from a room with several games into the chosen one. The doll comes back to the room, whichever it was.</summary>
public sealed class TransitionSceneController : Component
{
    /// <summary>The cabinets with a single game.</summary>
    static readonly HashSet<CabinetType> cabinets = [BARBER, NAILS, MAKE_UP, FITTING, CREATE_CLOTH, CREATE_ACCESSORY, ACCESSORIES_BOUTIQUE,
        SPA, SAUNA, SIDEKICK];

    public static TransitionSceneController? Instance { get; private set; }

    public required PersonageAnimationController Player { get; init; }

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    protected override void OnStart()
    {
        VoicePlayer.Play(VoiceType.ON_START_MINIGAME);
        Player.FunAnimationThenIdle(Feeling.Wave, PersonagePosition.STAY);
    }

    public void SetNextCabinet(CabinetType cabinet, int skinIndex, string? swimsuitSkin)
    {
        var (scene, room) = Find(cabinet);
        if (!Transition.Leave(this, scene, 0)) return;
        var game = MainGameController.Instance!;
        game.ResetVariables();
        game.currentLocation = room;
        game.SetCurrentDollData(skinIndex, swimsuitSkin);
    }

    /// <summary>The scene of the game to which a card leads.</summary>
    internal static Scenes SceneOf(CabinetType game) => Find(game).Scene;

    static (Scenes Scene, CabinetType Room) Find(CabinetType cabinet) =>
        GameRecords.Find(cabinet) is { Room: not NONE } game ? (game.Scene, game.Room)
        : cabinets.Contains(cabinet) ? (SceneByCabinetData.GetSceneByCabinetType(cabinet), cabinet)
        : (SceneByCabinetData.DefaultScene, NONE);
}
