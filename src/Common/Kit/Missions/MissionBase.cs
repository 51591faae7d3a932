namespace Common.Kit.Missions;

/// <summary>
/// One step of a mini-game. Its node is active exactly while its turn lasts, so it subscribes to the things on stage when it is enabled
/// and unsubscribes when it is disabled. It calls <see cref="End"/> when the child has done what was to be done.
/// </summary>
public abstract class MissionBase : Component
{
    enum Phase { Waiting, Starting, Running, Ending }

    Phase phase;

    public event Action? OnMissionStart;
    public event Action<MissionBase>? OnMissionEnd;

    /// <summary>Seconds before the step begins.</summary>
    public float DelayStart { get; init; }

    /// <summary>Seconds after the step, for the player to enjoy what was done.</summary>
    public float DelayEnd { get; init; }

    /// <summary>
    /// Whether the child only looks at what it has made in this step. The reward is paid before the first such step, so that nobody who
    /// leaves during it loses the reward.
    /// </summary>
    public virtual bool IsLastLook => false;

    /// <summary>Starts the step, at the earliest one frame after the mission was enabled.</summary>
    protected abstract void Mission();

    /// <summary>Leaves the stage as the finished step would, for developers who start a game at a later mission.</summary>
    public virtual Task Skip() => Task.CompletedTask;

    public void EnableMission()
    {
        phase = Phase.Starting;
        Node.Active = true;
        Run(Start());
    }

    /// <summary>Ends the step. Only the first call counts, and only while the mission runs.</summary>
    public void End()
    {
        if (phase != Phase.Running) return;
        phase = Phase.Ending;
        Run(Finish());
    }

    IEnumerator Start()
    {
        yield return Wait.Seconds(DelayStart);
        phase = Phase.Running;
        Mission();
        OnMissionStart?.Invoke();
    }

    IEnumerator Finish()
    {
        yield return Wait.Seconds(DelayEnd);
        phase = Phase.Waiting;
        OnMissionEnd?.Invoke(this);
        Node.Active = false;
    }
}
