namespace Game.Reception.Customization;

/// <summary>
/// A new scene stays covered until its things wear the looks that the player has chosen, but no longer than a moment for that.
/// </summary>
public sealed class SceneActivationHandler : Component
{
    const float PAUSE_DURATION = 1;

    TransitionHandler? transition;
    int _loadableCounter;
    bool _paused;

    protected override void OnCreate()
    {
        transition = SceneLoaderBase.GetTransitionHandler();
        CustomizedItem.OnStartedLoadingView += Started;
        CustomizedItem.OnCompletedLoadingView += Completed;
    }

    protected override void OnDestroy()
    {
        CustomizedItem.OnStartedLoadingView -= Started;
        CustomizedItem.OnCompletedLoadingView -= Completed;
        Allow();
    }

    void Started()
    {
        _loadableCounter++;
        if (_paused) return;
        _paused = true;
        transition?.AllowSceneActivation(false, this);
        Run(AllowSoon());
    }

    void Completed()
    {
        if (--_loadableCounter == 0) Allow();
    }

    IEnumerator AllowSoon()
    {
        yield return Wait.RealSeconds(PAUSE_DURATION);
        Allow();
    }

    void Allow() => transition?.AllowSceneActivation(holder: this);
}
