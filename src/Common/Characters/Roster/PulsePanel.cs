/*
 * Runs the panel's show as a chain of real-time tweens, first the pulse and then a stay of 2.4
 * seconds, after which StopPulsation hides the node.
 */
namespace Common.Characters.Roster;

/// <summary>A panel that pulses, stays long enough to be understood, and vanishes.</summary>
public sealed class PulsePanel : Component
{
    public const float Stay = 2.4f;

    const float TargetScale = 1.2f, DurationPulsation = 0.25f;
    const int CountPulsation = 2;

    /// <summary>
    /// Holds whichever of the two tweens runs now, so that killing it ends pulse or stay alike.
    /// </summary>
    Tween? pulsation;

    protected override void OnCreate() => Node.Active = false;

    protected override void OnDisable() => StopPulsation();

    public void StartPulsation()
    {
        pulsation?.Kill();
        (Node.Scale, Node.Active) = (Vector2.One, true);
        pulsation = Node.ScaleTo(TargetScale, DurationPulsation).Loop(CountPulsation, LoopMode.BackAndForth).InRealTime()
            .OnDone(() => pulsation = Node.ScaleTo(1, Stay).InRealTime().OnDone(StopPulsation));
    }

    public void StopPulsation()
    {
        pulsation?.Kill();
        Node.Active = false;
    }
}
