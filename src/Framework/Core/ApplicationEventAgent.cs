namespace Ovra;

/// <summary>Raises events when the program is minimised and restored, and when it ends.</summary>
public sealed class ApplicationEventAgent : AgentObject<ApplicationEventAgent>
{
    static SafeEvent<Action<bool>>? applicationPause, applicationFocus;
    static SafeEvent<Action>? applicationQuit;

    /// <summary>Raised with true when the window is minimised, and with false when it is back.</summary>
    public static event Action<bool> OnPause { add => applicationPause += value; remove => applicationPause -= value; }

    /// <summary>Raised with true when the player turns to the window, and with false when he turns to another one.</summary>
    public static event Action<bool> OnFocus { add => applicationFocus += value; remove => applicationFocus -= value; }

    public static event Action OnQuit { add => applicationQuit += value; remove => applicationQuit -= value; }

    internal static void Prepare() => CheckAgent();

    protected override void OnCreate()
    {
        base.OnCreate();
        World.Paused += paused => applicationPause.Invoke(paused);
        World.Focused += focused => applicationFocus.Invoke(focused);
        World.Quitting += () => applicationQuit.Invoke();
    }
}
