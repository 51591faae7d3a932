namespace Ovra;

/// <summary>The player's setting for vibration, and the phone's motor. A desktop doesn't vibrate.</summary>
public static class Vibration
{
    const string settings_enabled = "vibroEnabled";

    static SafeEvent<Action<bool>>? vibroEnabled;
    static bool? isEnabled;

    public static event Action<bool> OnVibroEnabled { add => vibroEnabled += value; remove => vibroEnabled -= value; }

    public static bool IsAllowPlatform => Phone.IsOn;

    static NativePlugin Plugin => field ??= new("com.ovraplugins.nativevibration.Vibration");

    public static void Vibrate(long milliseconds) => Call("Vibrate", milliseconds);

    /// <summary>Vibrates in a pattern of rests and vibrations in turn, in milliseconds.</summary>
    public static void VibratePattern(IReadOnlyList<long> pattern) => Call("VibratePattern", pattern);

    public static void Cancel() => Call("Stop");

    /// <summary>Whether the phone may vibrate. Once its motor has failed, this stays false.</summary>
    public static bool IsEnabled() => !Plugin.IsBroken && (isEnabled ??= Preferences.GetInt(settings_enabled, 1) == 1);

    public static void SetEnabled(bool enabled, bool save_settings = false)
    {
        if (save_settings)
        {
            Preferences.SetInt(settings_enabled, enabled ? 1 : 0);
            NextFrameCall.SavePrefs();
        }
        isEnabled = enabled;
        vibroEnabled.Invoke(enabled);
    }

    static void Call(string method, params object[] arguments)
    {
        if (Phone.IsOn && IsEnabled()) Plugin.Call(method, arguments);
    }
}
