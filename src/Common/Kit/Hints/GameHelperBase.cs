namespace Common.Kit.Hints;

/// <summary>
/// The base of older games' hints. It watches what happens on stage and asks for the hint that fits, which comes after five seconds without
/// any touch.
/// </summary>
public abstract class GameHelperBase : DefaultHintService
{
    protected GameHelperBase() => Patience = 5;

    protected override bool IsTouched => Pointer.IsBusy;

    /// <summary>Subscribes to the events that tell which hint fits.</summary>
    protected abstract void Subscribes();

    protected abstract void Unsubscribes();

    protected override void OnEnable() => Subscribes();

    protected override void OnDisable()
    {
        Unsubscribes();
        base.OnDisable();
    }
}
