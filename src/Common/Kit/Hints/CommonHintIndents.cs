namespace Common.Kit.Hints;

/// <summary>How all hints look and move.</summary>
public static class CommonHintIndents
{
    /// <summary>The sorting order of hints: in front of everything on stage.</summary>
    public const int DefaultFingerOrder = 2000;

    /// <summary>An item that is to be dragged grows by this share of its size; a whole pulse takes so many seconds.</summary>
    public const float PulseScale = 0.3f, PulseDuration = 2;
}
