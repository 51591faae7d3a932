/*
 * Build wires a pen to a drawing through events: dragging the soap reports points, the drawing
 * checks them, and its completion marks the Part badge. The handlers are attached before drawing
 * and pen are shown, so no early event is missed. AddLine and AddRing add separate exhibits, a
 * marker on a path, a line to cut and a ring of beads.
 */
namespace Yard.GameKit;

/// <summary>A dress that is rubbed out of the paper with a piece of soap, and a line that turns black where the scissors pass.</summary>
public sealed class RubbingYard : Scene
{
    const int Points = 20;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFF1D6") });
        var contour = Root.Add("Contour", new(-4, 0));
        contour.Add(new Sprite("minigames/fashion/clothes/page-3", 1) { Tint = Color.White.WithAlpha(0.3f) });
        var pen = Root.Add("Pen", new(0.2f, -3));
        pen.Scale = new(6);
        pen.Add(new Sprite("icons/soap", 20));
        pen.Add(new BoxCollider(0.3f, 0.3f));
        var soap = pen.Add(new CustomPen());
        var page = Picture.Load("minigames/fashion/clothes/page-3");
        // Stands at the same place as the pale contour, so that the two pictures coincide, and is
        // sorted between it (1) and the soap (20).
        var drawing = Root.Add("Drawing", new(-4, 0)).Add(new Drawing(page, page) { Contur = contour, Pen = soap, SortingOrder = 5 });
        soap.OnDragPosition += point =>
        {
            // Progress is checked only for points that CheckPosition accepts.
            if (drawing.CheckPosition(point)) drawing.CheckProgress();
        };

        var list = Root.AddCanvas().Node.AddImage("ui/progress/step-todo", new(0, 440), new(128), name: "Part");
        list.Node.AddImage("ui/symbols/ok", size: new(70));
        var part = list.Node.Add(new Part());
        drawing.OnComplete += part.Complete;
        drawing.Show();
        soap.Show();

        AddLine();
        AddRing();
    }

    void AddLine()
    {
        // X runs from -2.5 in steps of 0.25 to 2.25 at i = 19. The sine gains 0.2π a point, so a
        // full wave takes 10 points.
        var wave = Enumerable.Range(0, Points).Select(i => new Vector2(i * 5f / Points - 2.5f, MathF.Sin(i * 4f / Points * MathF.PI)));
        var path = Root.Add("Path", new(5, 2.4f)).Add(new Line(wave) { Colors = [Color.Hex("#F4558E")] });
        var marker = Root.Add("Marker");
        marker.Scale = new(0.6f);
        marker.Add(new Sprite("effects/star", 9) { Tint = Color.Hex("#8F7BF0") });
        marker.Add(new PointFollowPath(path));

        var cut = Root.Add("Cut", new(5, -2.2f));
        cut.Add(new Sprite("minigames/fashion/clothes/dress-0-0-cut", 2));
        // The inner Add runs first, so the Parting is on the node before the Follower that listens
        // to it.
        cut.Add(new Follower(cut.Add(new Parting())));
    }

    /// <summary>Adds a ring of beads on a string.</summary>
    void AddRing()
    {
        var beads = Root.Add("Beads", new(0.3f, 1.2f));
        for (var i = 0; i < 7; i++)
        {
            // Spreads the beads evenly over an ellipse 0.9 wide and 0.6 high from its centre; bead
            // 0 is at (0.9, 0).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            beads.Add("Bead", new(cos * 0.9f, sin * 0.6f)).Add(new Sprite("effects/star", 3)).Node.Scale = new(0.3f);
        }
        // A node of its own, so that the string does not become one of the children of Beads.
        var thread = Root.Add("Thread");
        thread.Add(new Line { Colors = [Color.Hex("#8F7BF0")], SortingOrder = 2 });
        thread.Add(new LinesDrawer(beads));
    }

    sealed class Follower(Parting line) : Component
    {
        protected override void OnCreate() => line.Finished += () => Particles.Show(Effects.Stars, Node.WorldPosition);

        protected override void OnUpdate()
        {
            // Passes on the pointer's place in each frame while it is held, wherever it is; what
            // counts as a cut is left to Parting.
            if (Pointer.IsDown) line.Mark(Camera.Main!.ToWorld(Pointer.Position));
        }
    }
}
