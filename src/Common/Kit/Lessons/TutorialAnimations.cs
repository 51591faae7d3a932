namespace Common.Kit.Lessons;

/// <summary>The ways in which the hand of a lesson shows a step.</summary>
public enum TutorialAnimations : byte
{
    /// <summary>The hand taps from above, for things at the lower edge.</summary>
    Tap_Down = 0,
    Tap_Up = 1,
    Swipe_Up = 2,
    Drag = 3,
    DragNDrop = 4,
    Zoom = 5,
    Twist = 6,
    Tap_Down_Right_Rotation = 7,
}
