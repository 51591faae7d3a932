namespace Common.Kit.Hints;

/// <summary>The look and timing that all hints share.</summary>
public static class CommonHintIndents
{
    /// <summary>The sorting order of hints: in front of everything on stage.</summary>
    public const int DefaultFingerOrder = 2000;

    /// <summary>The share of its size by which an item to drag grows, and the seconds of one pulse.</summary>
    public const float PulseScale = 0.3f, PulseDuration = 2;
}
