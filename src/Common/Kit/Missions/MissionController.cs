namespace Common.Kit.Missions;

/// <summary>
/// Plays the missions of a mini-game one after the other. It gives them their services and keeps them asleep until their turn.
/// </summary>
public sealed class MissionController(params MissionBase[] first) : Component
{
    readonly List<MissionBase> missions = [.. first];

    int missionIndex;

    public event Action? OnMissionEnded;
    public event Action? OnAllMissionsComplete;

    /// <summary>Raised when only missions with <see cref="MissionBase.IsLastLook"/> are left.</summary>
    public event Action? OnLastLook;

    public bool IsComplete { get; private set; }

    public bool StartOnAwake { get; init; } = true;

    /// <summary>The number of the first mission to play, for developers. Those before it are skipped.</summary>
    public int StartIndex { get; set; }

    public IReadOnlyList<MissionBase> MissionsSequence => missions;

    public MissionBase GetCurrentMission() => missions[missionIndex];

    public int GetCurrentMissionIndex() => missionIndex;

    public Type GetCurrentMissionType() => GetCurrentMission().GetType();

    /// <summary>Returns the first mission of exactly that class.</summary>
    public T? GetMission<T>() where T : MissionBase => missions.FirstOrDefault(mission => mission.GetType() == typeof(T)) as T;

    public void StartMissionSequence()
    {
        if (StartIndex < 0 || StartIndex >= missions.Count)
            throw new InvalidOperationException($"{this} cannot start at mission {StartIndex} of {missions.Count}.");
        missionIndex = StartIndex;
        if (missionIndex == 0) Begin();
        else Run(SkipToCurrent);
    }

    /// <summary>Adds missions at the end while the game runs, for games whose steps depend on what the child has chosen.</summary>
    public void Append(params IReadOnlyList<MissionBase> more)
    {
        missions.AddRange(more);
        foreach (var mission in more)
        {
            Prepare(mission);
            mission.OnMissionEnd += GoOn;
        }
    }

    public void AllMissionsComplete()
    {
        IsComplete = true;
        OnAllMissionsComplete?.Invoke();
    }

    protected override void OnCreate()
    {
        foreach (var mission in missions) Prepare(mission);
    }

    void Prepare(MissionBase mission)
    {
        var turn = new Node(mission.GetType().Name) { Active = false };
        turn.Add(mission);
        Node.Add(turn);
        mission.Quack();
    }

    protected override void OnEnable()
    {
        foreach (var mission in missions) mission.OnMissionEnd += GoOn;
    }

    protected override void OnDisable()
    {
        foreach (var mission in missions) mission.OnMissionEnd -= GoOn;
    }

    protected override void OnStart()
    {
        if (StartOnAwake) StartMissionSequence();
    }

    async Task SkipToCurrent()
    {
        for (var i = 0; i < missionIndex; i++) await missions[i].Skip();
        Begin();
    }

    void Begin()
    {
        if (GetCurrentMission().IsLastLook) OnLastLook?.Invoke();
        GetCurrentMission().EnableMission();
    }

    void GoOn(MissionBase ended)
    {
        if (ended != GetCurrentMission()) return;
        OnMissionEnded?.Invoke();
        if (missionIndex == missions.Count - 1)
        {
            AllMissionsComplete();
            return;
        }
        missionIndex++;
        Begin();
    }
}
