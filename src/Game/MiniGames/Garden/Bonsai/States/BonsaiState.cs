using Game.MiniGames.Garden.Bonsai.Tools;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>
/// One step of the game, written from top to bottom. If it is left before its end, because a developer skips the game, the rest of it never
/// happens.
/// </summary>
abstract class BonsaiState(BonsaiStage stage) : GuidedMission, IState
{
    protected BonsaiStage Stage => stage;

    /// <summary>What the child has done is followed by this; null after the last step.</summary>
    public BonsaiGrowingStates? Next { get; init; }

    public BonsaiGrowingStates Key { get; set; }

    public bool IsCurrent { get; private set; }

    /// <summary>Every step has its name in the analytics under its own number.</summary>
    protected override Enum? AnalyticsStep => (BonsaiAnalyticsStep)Key;

    public void Enter()
    {
        IsCurrent = true;
        EnableMission();
    }

    public void Exit() => IsCurrent = false;

    protected async Task Until(Task work)
    {
        await work;
        if (!IsCurrent) throw new OperationCanceledException($"{this} was left.");
    }

    /// <summary>A tool comes, and its icon shows that it is its turn.</summary>
    protected async Task<BonsaiInstrument> Take(BonsaiInstrumentType type)
    {
        stage.Icons.ShowInstrumentPanel();
        var tool = stage.Tools.ShowInstrument(type);
        await Until(tool);
        stage.Icons.SetInstrumentAsCurrentHandled(type);
        return await tool;
    }
}

/// <summary>The child only watches: the camera comes near, something grows, the camera goes back.</summary>
sealed class GrowingState(BonsaiStage stage, ActionCameraPreset near, Func<BonsaiStage, Task> grow,
    ActionCameraPreset? after = null)
    : BonsaiState(stage)
{
    protected override async Task Play()
    {
        await Until(Stage.Camera.Show(near));
        Stage.Sounds.Play("bonsai-grow");
        await Until(grow(Stage));
        await Until(after == null ? Stage.Camera.ReturnToDefaultParams() : Stage.Camera.Show(after));
    }
}
