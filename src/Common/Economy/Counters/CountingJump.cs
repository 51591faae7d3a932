namespace Common.Economy.Counters;

/// <summary>
/// Lets a counter's number and icon jump when the number changes. Quick changes don't add up, so that neither grows over its neighbours.
/// </summary>
public sealed class CountingJump(Node number, Node? icon = null)
{
    Tween? jump;

    public void Start()
    {
        if (jump is { IsOver: false }) return;
        jump = number.PunchScale(0.12f, 0.25f, 2);
        icon?.PunchScale(0.22f, 0.25f, 2);
    }
}
