using Game.MiniGames.Garden.Bonsai.Tools;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>One step of the game, written from top to bottom. If a developer skips the game, the rest of the step doesn't happen.</summary>
abstract class BonsaiState(BonsaiStage stage) : GuidedMission, IState
{
    protected BonsaiStage Stage => stage;

    /// <summary>The step that follows; null for the last one.</summary>
    public BonsaiGrowingStates? Next { get; init; }

    public BonsaiGrowingStates Key { get; set; }

    public bool IsCurrent { get; private set; }

    /// <summary>The step's name in the analytics, which has the same number.</summary>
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

    /// <summary>Brings a tool, and highlights its icon.</summary>
    protected async Task<BonsaiInstrument> Take(BonsaiInstrumentType type)
    {
        stage.Icons.ShowInstrumentPanel();
        var tool = stage.Tools.ShowInstrument(type);
        await Until(tool);
        stage.Icons.SetInstrumentAsCurrentHandled(type);
        return await tool;
    }
}
