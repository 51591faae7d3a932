/*
 * Build lays out a paintable sheet, two lines, a circling comet and the sheet's frame. The sheet
 * is PaintedByPointer, which owns its surface: it draws a face on it when created, adds strokes in
 * OnUpdate while the pointer is down, and disposes it at the end. A stroke is made of short
 * pieces, each starting where the last frame ended.
 */
namespace Yard.Corners;

/// <summary>A sheet to paint on with the pointer, and lines.</summary>
static class PaintCorner
{
    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Paint", at);
        corner.Add("Wall").Add(new PaintedByPointer());
        // Sixty points, 0.05 apart, reach from x 0 to 2.95. One full wave takes about 31 points,
        // so there are nearly two.
        var wave = Enumerable.Range(0, 60).Select(i => new Vector2(i * 0.05f, MathF.Sin(i * 0.2f) * 0.4f)).ToArray();
        // The last colour has alpha 00, so the line fades out towards its end.
        Color[] rainbow = [Color.Hex("#FF5C8A"), Color.Hex("#FFC93C"), Color.Hex("#5CD6C0"), Color.Hex("#7C8CFF00")];
        corner.Add("Rainbow", new(-1.5f, 2)).Add(new Line(wave) { Width = 0.3f, EndWidth = 0.05f, Colors = rainbow });
        corner.Add("Dashes", new(-1.5f, 2.8f)).Add(new Line(wave) { Width = 0.1f, Dashes = (0.2f, 0.2f), Colors = [Color.Hex("#FF7EB9")] });
        var comet = corner.Add("Comet", new(-4, 2.4f));
        comet.Add(new Trail { Seconds = 0.6f, Width = 0.25f, EndWidth = 0, Colors = [Color.Hex("#FFD34D"), Color.Hex("#FF5C8A00")] });
        comet.Add(new Sprite("effects/star") { Tint = Color.Hex("#FFD34D") });
        // These are world positions, so the corner's place is added by hand, which holds while
        // root lies unscaled at the world's origin. The last point is where the comet starts, so
        // laps join without a jump.
        Vector2[] round = [at + new Vector2(-3.5f, 3.4f), at + new Vector2(-2.6f, 2.4f), at + new Vector2(-3.5f, 1.6f),
            comet.WorldPosition];
        comet.MoveAlong(round, 2, smooth: true).With(Ease.Linear).Loop(-1);
        // The frame is 3.2 by 2.2, the sheet's 320 by 220 pixels at 100 to a unit. Change both
        // together.
        Vector2[] corners = [new(-1.6f, -1.1f), new(1.6f, -1.1f), new(1.6f, 1.1f), new(-1.6f, 1.1f)];
        corner.Add("Frame").Add(new Line(corners) { IsClosed = true, Width = 0.08f });
    }

    sealed class PaintedByPointer : Component
    {
        static readonly Brush brush = new(0.25f) { Color = Color.Hex("#FF5C8A"), Softness = 0.4f };

        static readonly Brush pen = new(0.09f) { Color = Color.Hex("#7C8CFF") };

        readonly PaintSurface surface = new(new Vector2(320, 220));
        Vector2 before;

        protected override void OnCreate()
        {
            // All bits set means opaque white, whatever the order of the channels.
            surface.Pixels.Fill(uint.MaxValue);
            Vector2[] smile = [new(-0.5f, -0.2f), new(-0.25f, -0.42f), new(0, -0.5f), new(0.25f, -0.42f), new(0.5f, -0.2f)];
            for (var i = 1; i < smile.Length; i++) surface.Stroke(smile[i - 1], smile[i], pen);
            foreach (var eye in (Vector2[])[new(-0.4f, 0.4f), new(0.4f, 0.4f)]) surface.Stroke(eye, eye - new Vector2(0, 0.12f), pen);
            Node.Add(new Sprite(surface.Picture));
        }

        protected override void OnUpdate()
        {
            if (Camera.Main is not { } camera || !Pointer.IsDown || Pointer.IsOnInterface) return;
            var now = Node.FromWorld(camera.ToWorld(Pointer.Position));
            // A new press starts at its own point and leaves a dot. Otherwise a line would run
            // from the end of the previous stroke.
            surface.Stroke(Pointer.WentDown ? now : before, now, brush);
            before = now;
        }

        protected override void OnDestroy() => surface.Dispose();
    }
}
