namespace Common.Kit.Lessons;

/// <summary>
/// Points a finger at one place after another; <see cref="FinishState"/> ends each step. While something covers the place, such as an open
/// panel, the finger hides.
/// </summary>
public sealed class FingerController : Component
{
    /// <param name="timeToStart">The seconds until the finger comes.</param>
    public sealed record Steps(FingerAnimations type, FingerPlace transform, float timeToStart = 0);

    readonly List<Steps> tutorialSteps = [];
    Finger? finger;
    Routine? start;
    bool isPointing;

    /// <summary>The key under which the present step is saved. Each scene has its own.</summary>
    public string prefsKey { get => field ??= SceneLoader.GetCurrentScene() + "Finger"; init; }

    /// <summary>Whether the present step is saved. If not, the next visit begins where this one did.</summary>
    public bool IfNeedSave { get; init; }

    public int CurentStep { get; private set; }

    public void AddStep(Steps step) => tutorialSteps.Add(step);

    protected override void OnCreate()
    {
        if (Preferences.HasKey(prefsKey)) CurentStep = Math.Max(0, Preferences.GetInt(prefsKey));
        else Save();
    }

    protected override void OnStart() => Schedule();

    /// <summary>Ends a step and starts the next one. The call is ignored if another step is the present one.</summary>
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

    /// <summary>Shows the finger, which follows the thing that it points at.</summary>
    public void StartAnimation()
    {
        isPointing = CurentStep < tutorialSteps.Count;
        ShowWhatIsFree();
    }

    protected override void OnUpdate() => ShowWhatIsFree();

    void ShowWhatIsFree()
    {
        if (!isPointing || tutorialSteps[CurentStep].transform.IsReachable == (finger != null)) return;
        if (finger != null)
        {
            Release();
            return;
        }
        ShowFinger();
        finger!.PutAt(tutorialSteps[CurentStep].transform);
        finger.SetAnimation(tutorialSteps[CurentStep].type, loop: true);
    }

    public void ShowFinger() => finger ??= Finger.Take();

    public void HIdeFinger()
    {
        start?.Stop();
        isPointing = false;
        Release();
    }

    void Release()
    {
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
