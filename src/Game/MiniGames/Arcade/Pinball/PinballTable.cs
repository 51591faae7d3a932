namespace Game.MiniGames.Arcade.Pinball;

/// <summary>The playing field, with its walls and all things that score. Places are counted from its middle.</summary>
sealed class PinballTable : Component
{
    /// <summary>How strongly the ball is pulled down the table.</summary>
    public const float Slope = 6.5f;

    /// <summary>Half of the field's width, the height where the slopes above the levers begin, and the joint of the right lever.</summary>
    public const float Side = 4, SlopeTop = -2.72f;
    public static readonly Vector2 Joint = new(2f, -3.86f);

    const float Wall = 0.6f;

    public static readonly Vector2 Middle = new(-0.35f, 0), Plunger = new(4.39f, -4.32f);

    /// <summary>The ellipse at the upper end, over field and lane.</summary>
    static readonly Vector2 archMiddle = new(0.375f, 1.5f), archSize = new(4.375f, 3.3f);

    static readonly Color
        pink = Color.Hex("#FF8CC8"), sun = Color.Hex("#FFE27A"), mint = Color.Hex("#8CFFE4"), violet = Color.Hex("#C9B4FF");

    readonly List<Border> borders = [];

    public IReadOnlyList<Border> Borders => borders;

    /// <summary>The ball's way up the lane and round the bend.</summary>
    public static Vector2[] LaunchPath => [new(4.39f, -2), new(4.39f, 1.2f), .. Enumerable.Range(1, 6).Select(i => Arch(i * 17, -0.36f))];

    static Vector2 Arch(float degrees, float grow = 0) => archMiddle + (archSize + new Vector2(grow)) * Vector2.UnitX.Turned(degrees);

    protected override void OnPlaced()
    {
        AddWalls();
        AddBumper("bumper-pink", new(-1.5f, 2.35f), 0.55f, pink);
        AddBumper("bumper-mint", new(1.5f, 2.35f), 0.55f, mint);
        AddBumper("bumper-sun", new(0, 0.95f), 0.55f, sun);
        AddBumper("post", new(0, -3.08f), 0.28f, sun); // leads balls that fall straight down to one of the levers
        foreach (var side in (float[])[-1, 1])
        {
            AddBumper("bumper-small", new(side * 2.55f, 0.5f), 0.37f, violet);
            AddBumper("post", new(side * Side, 1.2f), 0.28f, sun);
            AddBumper("post", new(side * Side, -0.7f), 0.28f, sun);
            AddSling(side);
        }
    }

    /// <summary>Adds the walls. The lane lies behind one of them, so that the ball leaves it only by its path.</summary>
    void AddWalls()
    {
        var half = Wall / 2;
        var field = new List<Vector2> { new(Side + half, SlopeTop), new(Side + half, 1.6f) };
        field.AddRange(Enumerable.Range(0, 14).Select(i => Arch(41 + i * 10, half)));
        field.AddRange([new(-Side - half, 1.5f), new(-Side - half, SlopeTop)]);
        Node.Add("Walls").Add(new WallCollider([.. field]) { Thickness = Wall, Bounce = 0.45f, Friction = 0 });
        foreach (var side in (float[])[-1, 1])
        {
            var slope = Node.Add("Slope");
            Vector2[] shape =
            [
                new(Side + 1, SlopeTop + 0.5f), new(Side, SlopeTop), new(Joint.X, Joint.Y + 0.12f), new(Joint.X, -5.6f),
                new(Side + 1, -5.6f),
            ];
            slope.Add(new PolygonCollider([.. shape.Select(point => point with { X = side * point.X })]) { Bounce = 0.2f, Friction = 0 });
        }
    }

    void AddBumper(string picture, Vector2 at, float radius, Color blick)
    {
        var sprite = PinballScene.Art.Put(Node, picture, at, order: 10);
        sprite.Node.Add(new CircleCollider(radius) { Bounce = 0.5f, Friction = 0 });
        var glow = PinballScene.Art.Put(sprite.Node, "glow", order: 11);
        glow.Node.Scale = new(radius / 0.55f);
        borders.Add(sprite.Node.Add(new Border
        {
            Blick = blick,
            BlickSprite = glow,
            Sound = radius > 0.5f ? "pinball-bumper" : "pinball-post",
            Kick = radius > 0.3f ? 5.5f : 2.5f,
        }));
    }

    /// <summary>Adds one of the sharp corners above the levers.</summary>
    void AddSling(float side)
    {
        var sprite = PinballScene.Art.Put(Node, "sling", new(side * 2.72f, -1.75f), order: 10);
        sprite.Node.Scale = new(-side, 1);
        Vector2[] shape = [new(-0.42f, 0.8f), new(-0.36f, 0.85f), new(0.56f, -0.82f), new(0.5f, -0.92f), new(-0.42f, -0.32f)];
        sprite.Node.Add(new PolygonCollider(shape) { Bounce = 0.4f, Friction = 0 });
        var glow = PinballScene.Art.Put(sprite.Node, "sling-glow", order: 11);
        borders.Add(sprite.Node.Add(new Border { Blick = pink, BlickSprite = glow, Sound = "pinball-sling", Kick = 4.5f }));
    }
}
