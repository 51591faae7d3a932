namespace Common.Kit.Lessons;

/// <summary>What the hand of a lesson shows: a touch of something, or the way on which it is to be dragged.</summary>
/// <param name="To">The end of the way; by default it leads upwards.</param>
public readonly record struct Pointing(TutorialAnimations Animation, FingerPlace From, FingerPlace? To = null)
{
    const float DragSeconds = 1, Rim = 0.34f;

    /// <summary>The direction from the fingertip to the palm.</summary>
    static readonly Vector2 handFromTip = Vector2.Normalize(new(36, -98));

    /// <summary>The default way of a drag: 4 units of the world, or as much in pixels of the interface.</summary>
    static readonly Vector2 upwards = new(0, 4), upwardsOnScreen = new(0, 480);

    internal HandGesture Gesture => Animation switch
    {
        // the hand leans towards the middle of the screen
        TutorialAnimations.Tap_Down => Tap(From.OnScreen.X < Screen.Width / 2f ? 140 : 180),
        TutorialAnimations.Tap_Down_Right_Rotation => Tap(90),
        TutorialAnimations.Tap_Up => Tap(0),
        TutorialAnimations.Swipe_Up => Fingers.HandGesture.Swipe(From, Directions.Up),
        TutorialAnimations.Zoom => Fingers.HandGesture.Zoom(From, ZoomType.In),
        TutorialAnimations.Twist => Fingers.HandGesture.Twist(From, RotationType.ClockWise),
        _ => Fingers.HandGesture.DragNDrop(DragSeconds, From, To ?? Above),
    };

    /// <summary>Taps at the rim of a button, so that the hand doesn't cover what is on it.</summary>
    HandGesture Tap(float angle)
    {
        var rim = From.Thing?.Get<Frame>() is { } frame ? MathF.Min(frame.Area.Width, frame.Area.Height) * Rim : 0;
        var hand = handFromTip.Turned(angle);
        return Fingers.HandGesture.Tap(From with { Offset = From.Offset + hand * rim }) with { Angle = angle };
    }

    FingerPlace Above => From with { Offset = From.Offset + (From.Thing?.GetInParents<Canvas>() == null ? upwards : upwardsOnScreen) };
}
