namespace Game.Kit.Hints;

/// <summary>How all hints look and move.</summary>
public static class CommonHintIndents
{
    /// <summary>In front of everything on stage.</summary>
    public const int DefaultFingerOrder = 2000;

    /// <summary>What is to be dragged swells by this share of its size, in so many seconds.</summary>
    public const float PulseScale = 0.3f, PulseDuration = 2;
}
