namespace Ovra;

/// <summary>How a scene gives way to the next: as the settings say, under a fade, or with a cut.</summary>
public enum TransitionMethod { Default = 0, Tween = 1, None = 2 }
