namespace Common.Kit.Lessons;

/// <summary>A finger that points at one place after another, until somebody says that the present one is done.</summary>
public sealed class FingerController : Component
{
    /// <param name="timeToStart">Seconds until the finger comes.</param>
    public sealed record Steps(FingerAnimations type, FingerPlace transform, float timeToStart = 0);

    readonly List<Steps> tutorialSteps = [];
    Finger? finger;
    Routine? start;

    /// <summary>Under which the present step is saved. Each scene has its own.</summary>
    public string prefsKey { get => field ??= SceneLoader.GetCurrentScene() + "Finger"; init; }

    /// <summary>Otherwise the next visit begins where this one did.</summary>
    public bool IfNeedSave { get; init; }

    public int CurentStep { get; private set; }

    public void AddStep(Steps step) => tutorialSteps.Add(step);

    protected override void OnCreate()
    {
        if (Preferences.HasKey(prefsKey)) CurentStep = Math.Max(0, Preferences.GetInt(prefsKey));
        else Save();
    }

    protected override void OnStart() => Schedule();

    /// <summary>Says nothing if another step is the present one.</summary>
    public void FinishState(int index)
    {
        if (index != CurentStep) return;
        HIdeFinger();
        CurentStep++;
        NextState();
    }

    public void NextState()
    {
        Schedule();
        if (IfNeedSave) Save();
    }

    void Schedule()
    {
        start?.Stop();
        if (CurentStep < tutorialSteps.Count) start = this.Invoke(StartAnimation, tutorialSteps[CurentStep].timeToStart);
    }

    /// <summary>The finger follows what it points at.</summary>
    public void StartAnimation()
    {
        if (CurentStep >= tutorialSteps.Count) return;
        ShowFinger();
        finger!.PutAt(tutorialSteps[CurentStep].transform);
        finger.SetAnimation(tutorialSteps[CurentStep].type, loop: true);
    }

    public void ShowFinger() => finger ??= Finger.Take();

    public void HIdeFinger()
    {
        start?.Stop();
        finger?.Release();
        finger = null;
    }

    public void Save()
    {
        Preferences.SetInt(prefsKey, CurentStep);
        Preferences.Save();
    }

    protected override void OnDisable() => HIdeFinger();
}
