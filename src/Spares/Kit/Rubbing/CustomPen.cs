namespace Spares.Kit.Rubbing;

/// <summary>
/// A pen that follows the finger, a little behind it, and goes back to its place when it is let go. Its node needs a collider.
/// </summary>
public sealed class CustomPen : Component, IPointerDown, IPointerUp, IDrag
{
    /// <summary>The share of the way to the finger by which it stays behind.</summary>
    const float Behind = 0.1f;
    const float UnitsPerSecond = 15, Aside = 3, LeavesBy = 10;
    const int PointsBetween = 2;

    Vector2 startPosition, start;
    bool isHide, isStop;

    /// <summary>Raised with each point that the pen passes.</summary>
    public event Action<Vector2>? OnDragPosition;
    public event Action? OnMouseDownEvent, OnMouseUpEvent;

    protected override void OnPlaced()
    {
        if (startPosition != default) return;
        start = startPosition = Node.WorldPosition;
        Node.WorldPosition = startPosition with { X = Aside };
    }

    /// <summary>Makes the pen ignore the finger from now on.</summary>
    public void Stop() => isStop = true;

    public void OnPointerDown(PointerEvent e)
    {
        Node.KillTweens();
        start = Node.WorldPosition;
        if (!isHide) OnMouseDownEvent?.Invoke();
    }

    public void OnDrag(PointerEvent e)
    {
        if (isStop || isHide) return;
        var finger = e.PlaceFor(Node);
        Node.WorldPosition = Vector2.Lerp(finger, Node.WorldPosition, Behind);
        foreach (var point in StepInterpolation(Node.WorldPosition, start, PointsBetween)) OnDragPosition?.Invoke(point);
        start = finger;
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (isHide) return;
        MoveToStart();
        OnMouseUpEvent?.Invoke();
    }

    public Tween MoveToStart() =>
        Node.MoveTo(startPosition, Vector2.Distance(startPosition, Node.WorldPosition) / UnitsPerSecond).With(Ease.Linear);

    /// <summary>Moves the pen to its place.</summary>
    public void Show() => Node.MoveTo(startPosition, 1).With(Ease.Linear);

    /// <summary>Moves the pen back to its place, and then off the stage.</summary>
    public void Hide()
    {
        isHide = true;
        Node.KillTweens();
        MoveToStart().OnDone(() => Node.MoveBy(new(0, LeavesBy), 1).With(Ease.Linear));
    }

    public void Deactivate(bool active) => Node.Active = active;

    /// <summary>Evenly spaced points between two places, without the places themselves.</summary>
    internal static Vector2[] StepInterpolation(Vector2 from, Vector2 to, int count) =>
        [.. Enumerable.Range(1, count).Select(i => Vector2.Lerp(from, to, (float)i / (count + 1)))];
}
