namespace Common.Characters.Moves;

/// <summary>Tells where a dragged doll swings: against the way in which the finger pulls it.</summary>
public sealed class DragDirectionDetector : Component
{
    /// <summary>The speeds at which a swing starts and ends, in pixels of the screen from one frame to the next.</summary>
    const float Fast = 9, Slow = 3;

    Vector2 lastPosition;

    public event Action? toRightDrag, toLeftDrag, stay;

    public bool startCheck { get; set; }

    protected override void OnUpdate()
    {
        if (Pointer.WentDown) lastPosition = Pointer.Position;
        if (!startCheck || !Pointer.IsDown) return;
        var swipe = Pointer.Position.X - lastPosition.X;
        if (swipe <= -Fast) toRightDrag?.Invoke();
        else if (swipe >= Fast) toLeftDrag?.Invoke();
        else if (MathF.Abs(swipe) < Slow) stay?.Invoke();
        lastPosition = Pointer.Position;
    }
}
