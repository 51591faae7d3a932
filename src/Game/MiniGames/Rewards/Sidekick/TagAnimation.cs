namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>Swings the sign under the awning when the row of machines moves, and keeps it between two of them.</summary>
sealed class TagAnimation : Component
{
    const float MostDegrees = 14, PixelsPerDegree = 110, Stiffness = 60, Damping = 3.4f;

    float before, speed;

    public required ScrollSnapping Scroll { get; init; }

    protected override void OnStart() => before = Scroll.Content.X;

    protected override void OnUpdate()
    {
        if (Time.Delta <= 0) return;
        var velocity = (Scroll.Content.X - before) / Time.Delta;
        before = Scroll.Content.X;
        var size = Scroll.Content.Scale.X;
        Node.X = MathF.Max(0, Banner.Step / 2 * size - MathF.Abs(before + Banner.Step * size));
        var goal = Math.Clamp(velocity / PixelsPerDegree, -MostDegrees, MostDegrees);
        speed += ((goal - Node.Rotation) * Stiffness - speed * Damping) * Time.Delta;
        Node.Rotation += speed * Time.Delta;
    }
}
