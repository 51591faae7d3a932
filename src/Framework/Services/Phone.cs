namespace Ovra;

/// <summary>
/// Runs the game as on a phone: with adverts, reminders, events for companies and everything else that a desktop lacks, each with a
/// stand-in on this computer. A developer switches it on, and a development build remembers it at the next start; players never get it.
/// </summary>
public static class Phone
{
    const string IsOnKey = "AsOnAPhone";

    static SafeEvent<Action>? began, ended;

    public static bool IsOn { get; private set; }

    /// <summary>Raised when the phone mode is switched on, or at the start if it is on. A later subscriber is called at once.</summary>
    public static event Action OnBegan
    {
        add
        {
            began += value;
            if (IsOn) Utils.Try(value, nameof(Phone));
        }
        remove => began -= value;
    }

    public static event Action OnEnded { add => ended += value; remove => ended -= value; }

    /// <summary>Returns the results of the phone's native methods, by class, method and arguments.</summary>
    public static Func<string, string, object[], object?> Plugins { get; set; } = PhonePlugins.Answer;

    /// <summary>Called by <see cref="AwakeStatic"/> when the game starts.</summary>
    internal static void Prepare()
    {
        if (Desktop.IsDevelopmentBuild && Preferences.GetBool(IsOnKey)) SwitchOn(true);
    }

    public static void SwitchOn(bool on)
    {
        if (on == IsOn) return;
        IsOn = on;
        Preferences.SetBool(IsOnKey, on);
        (on ? began : ended).Invoke();
    }
}
