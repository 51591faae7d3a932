namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Changes the picture's colour as the time runs out.</summary>
sealed class ImageColorProgress(Renderer image) : IProgress
{
    public Ease Curve { get; init; } = Ease.Linear;

    /// <summary>Evenly spaced colours, from no time left to all of it.</summary>
    public Color[] Gradient { get; set; } = [Color.White];

    public float Progress
    {
        set
        {
            var place = Math.Clamp(Easing.Of(Curve)(value), 0, 1) * (Gradient.Length - 1);
            var before = (int)place;
            image.Tint = Color.Lerp(Gradient[before], Gradient[Math.Min(before + 1, Gradient.Length - 1)], place - before);
        }
    }
}
