namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The ice and its rim, open at both goals.</summary>
sealed class HockeyTable : Component
{
    /// <summary>Half of the ice's length and width, half of a goal's opening, and the radius of the corners.</summary>
    public const float Length = 6.3f, Width = 2.86f, Goal = 1.3f, Corner = 0.5f;

    const float Wall = 0.8f;

    public static readonly Vector2 Middle = StageArt.At(960, 672);

    protected override void OnPlaced()
    {
        AddRim(1);
        AddRim(-1);
    }

    /// <summary>Adds one half of the rim, from one goal to the other and on behind both, so that no puck slips past.</summary>
    void AddRim(int side)
    {
        const float half = Wall / 2, length = Length + half, width = Width + half, corner = Corner + half;
        var points = new List<Vector2> { new(-length - 1, side * (Goal + half)), new(-length, side * (Goal + half)) };
        for (var i = 0; i <= 6; i++) points.Add(Bend(180 - i * 15, -1));
        for (var i = 0; i <= 6; i++) points.Add(Bend(90 - i * 15, 1));
        points.AddRange([new(length, side * (Goal + half)), new(length + 1, side * (Goal + half))]);
        var rim = Node.Add("Rim");
        rim.Add(new WallCollider([.. points]) { Thickness = Wall, Bounce = 0.9f, Friction = 0 });
        rim.Add(new Border { Lamps = rim.Add(new Line(points[1..^1]) { Width = 0.16f, SortingOrder = 4 }) });

        Vector2 Bend(float degrees, int end)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            return new(end * (length - corner) + cos * corner, side * (width - corner + sin * corner));
        }
    }
}
