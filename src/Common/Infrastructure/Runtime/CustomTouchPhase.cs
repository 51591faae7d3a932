namespace Common.Infrastructure;

public enum CustomTouchPhase
{
    clickStart = 0,

    /// <summary>The first movement of a press, which makes it a drag.</summary>
    holding = 1,

    /// <summary>A movement of a press, including the first one.</summary>
    touchHold = 2,
    clickEnd = 3,
}
