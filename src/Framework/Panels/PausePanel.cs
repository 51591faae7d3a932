namespace Ovra;

/// <summary>Open exactly while the game is paused. Escape opens and closes it.</summary>
public class PausePanel : DialoguePanel
{
    public bool show_on_esc { get; init; } = true;

    /// <summary>False: after the window was minimised, the game waits with this panel.</summary>
    public bool ignore_application_pause { get; set; } = true;

    public void IgnoreApplicationPause(bool param) => ignore_application_pause = param;

    protected override void OnEnable()
    {
        ShowPannel(PauseManager.IsPaused());
        PauseManager.OnPause += OnPauseChanged;
        ApplicationEventAgent.OnPause += OnApplicationPause;
        if (show_on_esc) KeyListener.AddKey(Key.Escape, OnKey);
    }

    /// <summary>A scene that is left takes its pause along.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        PauseManager.OnPause -= OnPauseChanged;
        ApplicationEventAgent.OnPause -= OnApplicationPause;
        if (PauseManager.IsPaused()) PauseManager.SetPause(false);
        if (show_on_esc) KeyListener.OnKeyPressed -= OnKey;
    }

    protected override void OnBlockerClick() => PauseManager.SetPause(false);

    void OnPauseChanged(bool pause)
    {
        if (!AdsInterop.isFullscreenAdVisible) ShowPannel(pause);
    }

    void OnApplicationPause(bool pause)
    {
        if (pause && !ignore_application_pause) PauseManager.SetPause(true);
    }

    static void OnKey(Key key)
    {
        if (key == Key.Escape) PauseManager.TogglePause();
    }
}
