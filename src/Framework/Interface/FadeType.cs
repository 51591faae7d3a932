namespace Ovra;

/// <summary>How the cover comes: it darkens the screen, or a picture fills it.</summary>
public enum FadeType { Standard = 0, FillAmount = 1, Animation = 2 }
