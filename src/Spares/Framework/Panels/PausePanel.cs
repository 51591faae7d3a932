namespace Spares.Framework;

/// <summary>A panel that is open exactly while the game is paused. Escape opens and closes it.</summary>
public class PausePanel : DialoguePanel
{
    public bool show_on_esc { get; init; } = true;

    /// <summary>If false, the game stays paused with this panel after the window was minimised.</summary>
    public bool ignore_application_pause { get; set; } = true;

    public void IgnoreApplicationPause(bool param) => ignore_application_pause = param;

    protected override void OnEnable()
    {
        ShowPannel(PauseManager.IsPaused());
        PauseManager.OnPause += OnPauseChanged;
        ApplicationEventAgent.OnPause += OnApplicationPause;
        if (show_on_esc) KeyListener.AddKey(Key.Escape, OnKey);
    }

    /// <summary>Ends the pause when the scene ends.</summary>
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
