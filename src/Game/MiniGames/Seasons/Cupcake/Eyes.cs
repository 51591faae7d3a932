namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>The eyes of the cake, which follow the finger and blink.</summary>
sealed class Eyes : Component
{
    const float DrawnRadius = 31, Reach = 0.13f, Blink = 0.16f;

    /// <summary>How far an eye is open when its white has gone, and only the lashes are left, and the height of their dark line.</summary>
    const float Shut = 0.4f, Line = 0.08f;

    static readonly Color lashes = Color.Hex("#3A2430");

    readonly List<(Sprite Eye, Sprite Pupil)> eyes = [];
    float untilBlink = 1.5f;

    public required IReadOnlyList<Vector2> Places { get; init; }

    /// <summary>The size of one eye, in pixels of the art.</summary>
    public required float Size { get; init; }

    protected override void OnCreate()
    {
        foreach (var place in Places)
        {
            var eye = CupcakeScene.Art.Put(Node, "eye", place, CupcakeDepth.Eye);
            eye.Node.Scale = new(Size / DrawnRadius);
            eyes.Add((eye, CupcakeScene.Art.Put(eye.Node, "pupil", order: CupcakeDepth.Pupil)));
        }
    }

    protected override void OnUpdate()
    {
        untilBlink -= Time.Delta;
        if (untilBlink < 0) untilBlink = Chance.Range(1.8f, 4.5f);
        var open = untilBlink < Blink ? MathF.Abs(2 * untilBlink / Blink - 1) : 1;
        if (open < Shut) open = Line;
        var target = Camera.Main!.ToWorld(Pointer.Position);
        foreach (var (eye, pupil) in eyes)
        {
            eye.Tint = pupil.Tint = open < Shut ? lashes : Color.White;
            eye.Node.Scale = new Vector2(1, open) * (Size / DrawnRadius);
            var (way, look) = (target - eye.Node.WorldPosition, pupil.Node.Position);
            pupil.Node.Position = Vector2.Lerp(look, way / MathF.Max(1.5f, way.Length()) * Reach, MathF.Min(1, 9 * Time.Delta));
        }
    }
}
