/*
 * Names the hand's animations and turns each name into a gesture. Finger.SetAnimation keeps the
 * result of FingerClips.Of as its clip, and Finger.Lead reads the pose for the elapsed time from
 * it and shows it at the hand's own place, so the gestures are built on a default point.
 */
namespace Common.Kit.Fingers;

/// <summary>What a hand can do by itself, wherever it is.</summary>
public enum FingerAnimations
{
    Tap_Down = 0,
    Tap = 1,
    Tap_Up = 2,
    Tap_Down_Idle = 3,
    /// <summary>
    /// Has no case of its own in Of and gets the default pose for one second.
    /// </summary>
    Idle = 4,
    Zoom_In = 5,
    Zoom_Out = 6,
    Double_Tap = 7,
    Tap_Scaling = 8,
    /// <summary>
    /// The four values must stay adjacent and in the order of Directions, because Of casts the
    /// distance from the first: Point_Left gives 11 - 9 = 2.
    /// </summary>
    Point_Up = 9,
    Point_Down = 10,
    Point_Left = 11,
    Point_Right = 12,
    /// <summary>
    /// The same rule holds here: Swipe_Left gives 15 - 13 = 2.
    /// </summary>
    Swipe_Up = 13,
    Swipe_Down = 14,
    Swipe_Left = 15,
    Swipe_Right = 16,
    /// <summary>
    /// Of tests these four only as a range, so another value placed between them would also become
    /// a plain press.
    /// </summary>
    Swipe_Up_Stationary = 17,
    Swipe_Down_Stationary = 18,
    Swipe_Left_Stationary = 19,
    Swipe_Right_Stationary = 20,
    Twist_ClockWise = 21,
    Twist_AntiClockWise = 22,
    Shake = 23,
    Clean = 24,
    Wipe = 25,
    Circle_ClockWise = 26,
    Circle_CounterClockWise = 27,
    /// <summary>
    /// Passed as the second animation, it tells Finger that nothing follows.
    /// </summary>
    None = 28,
}

static class FingerClips
{
    /// <summary>
    /// Tap_Down moves the offset from (36, -36) through (18, -18) at 0.1 s to zero at 0.2 s, and
    /// presses only after 0.1 s; Tap_Up runs the way back unpressed.
    /// </summary>
    const float PressSeconds = 0.2f;

    /// <summary>
    /// The gesture for an animation, without a place. Stationary strokes only press the finger, because the game itself moves the hand.
    /// </summary>
    public static HandGesture Of(FingerAnimations animation) => animation switch
    {
        FingerAnimations.Tap_Down =>
            new(PressSeconds, time => new(0, new Vector2(36, -36) * (1 - time / PressSeconds), time > PressSeconds / 2), default(Vector2)),
        FingerAnimations.Tap_Up => new(PressSeconds, time => new(0, new Vector2(36, -36) * (time / PressSeconds)), default(Vector2)),
        FingerAnimations.Tap => HandGesture.Tap(default(Vector2)),
        FingerAnimations.Tap_Scaling => HandGesture.Tap(default(Vector2), swells: true),
        FingerAnimations.Double_Tap => HandGesture.DoubleTap(default(Vector2)),
        FingerAnimations.Zoom_In => HandGesture.Zoom(default(Vector2), ZoomType.In),
        FingerAnimations.Zoom_Out => HandGesture.Zoom(default(Vector2), ZoomType.Out),
        >= FingerAnimations.Point_Up and <= FingerAnimations.Point_Right =>
            HandGesture.Point(default(Vector2), (Directions)(animation - FingerAnimations.Point_Up)),
        >= FingerAnimations.Swipe_Up and <= FingerAnimations.Swipe_Right =>
            HandGesture.Swipe(default(Vector2), (Directions)(animation - FingerAnimations.Swipe_Up)),
        FingerAnimations.Tap_Down_Idle or (>= FingerAnimations.Swipe_Up_Stationary and <= FingerAnimations.Swipe_Right_Stationary) =>
            new(1, _ => new(IsPressed: true), default(Vector2)),
        FingerAnimations.Twist_ClockWise => HandGesture.Twist(default(Vector2), RotationType.ClockWise),
        FingerAnimations.Twist_AntiClockWise => HandGesture.Twist(default(Vector2), RotationType.CounterClockWise),
        FingerAnimations.Shake => HandGesture.Shake(default(Vector2)),
        FingerAnimations.Clean => HandGesture.Clean(default(Vector2)),
        FingerAnimations.Wipe => HandGesture.Wipe(default(Vector2)),
        FingerAnimations.Circle_ClockWise => HandGesture.Circle(default(Vector2)),
        FingerAnimations.Circle_CounterClockWise => HandGesture.Circle(default(Vector2), RotationType.CounterClockWise),
        _ => new(1, _ => new(), default(Vector2)),
    };
}
