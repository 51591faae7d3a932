namespace Ovra;

/// <summary>The player's switch for vibration. Nothing on a desktop vibrates.</summary>
public static class Vibration
{
    const string settings_enabled = "vibroEnabled";

    static SafeEvent<Action<bool>>? vibroEnabled;

    static Vibration() => World.RunEnded += () => vibroEnabled = null;

    public static event Action<bool> OnVibroEnabled { add => vibroEnabled += value; remove => vibroEnabled -= value; }

    public static bool IsAllowPlatform => !Desktop.IsDesktop;

    /// <summary>Where something could vibrate, it would do so here.</summary>
    public static void Vibrate(long milliseconds) { }

    public static bool IsEnabled() => Preferences.GetInt(settings_enabled, 1) == 1;

    public static void SetEnabled(bool enabled)
    {
        Preferences.SetInt(settings_enabled, enabled ? 1 : 0);
        NextFrameCall.SavePrefs();
        vibroEnabled.Invoke(enabled);
    }
}
