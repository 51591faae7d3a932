namespace Common.Infrastructure;

public enum CustomTouchPhase
{
    clickStart = 0,

    /// <summary>The first movement of a press, which makes it a drag.</summary>
    holding = 1,

    /// <summary>Every movement of a press.</summary>
    touchHold = 2,
    clickEnd = 3,
}
