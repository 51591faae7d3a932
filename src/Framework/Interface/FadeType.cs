namespace Ovra;

/// <summary>How the screen is covered: it darkens, or a picture fills it.</summary>
public enum FadeType { Standard = 0, FillAmount = 1, Animation = 2 }
