namespace Ovra;

/// <summary>
/// Pauses the game and its sounds. A pause that the player wanted lasts until the player ends it; one that came from minimising the window
/// ends when the window is back.
/// </summary>
public static class PauseManager
{
    static SafeEvent<Action<bool>>? pauseEvent;
    static bool pauseState, allowAppPause = true;

    public static event Action<bool> OnPause { add => pauseEvent += value; remove => pauseEvent -= value; }

    public static bool IsPaused() => pauseState;

    public static void TogglePause() => SetPause(!pauseState);

    /// <summary>Pauses or resumes the game because the player wants it.</summary>
    public static void SetPause(bool pause)
    {
        if (pause == allowAppPause) OvraDebug.SceneLoader.Log("App pause " + (pause ? "locked" : "unlocked"));
        allowAppPause = !pause;
        Apply(pause);
    }

    internal static void Prepare()
    {
        AwakeStatic.Done(typeof(PauseManager));
        ApplicationEventAgent.OnPause += OnApplicationPause;
    }

    static void OnApplicationPause(bool appPause)
    {
        if (allowAppPause && !AdsInterop.isFullscreenAdVisible) Apply(appPause);
    }

    static void Apply(bool pause)
    {
        if (pause == pauseState) return;
        pauseState = pause;
        Time.Scale = pause ? 0 : 1;
        AudioControllerBase.Pause(pause);
        if (pause) CoroutineHandler.Start(UpdateTimeScale());
        pauseEvent.Invoke(pause);
    }

    /// <summary>Keeps game time at 0 during a pause, whatever else changes it.</summary>
    static IEnumerator UpdateTimeScale()
    {
        while (true)
        {
            yield return Wait.PhysicsStep;
            if (!pauseState) yield break;
            Time.Scale = 0;
        }
    }
}
