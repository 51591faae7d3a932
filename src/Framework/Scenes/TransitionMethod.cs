namespace Ovra;

/// <summary>How one scene is replaced by the next: as the settings say, under a fade, or with a cut.</summary>
public enum TransitionMethod { Default = 0, Tween = 1, None = 2 }
