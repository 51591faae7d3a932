namespace Spares.Kit.Painting;

/// <summary>A line that the pointer draws freely, as with a pencil: each start begins a new one.</summary>
public sealed class DrawLine(Func<Line> linePrefab) : Component
{
    /// <summary>The distance between two points of the line, in units.</summary>
    const float Step = 0.1f;

    Line? line;

    public bool CanDraw { get; private set; }

    public void StartDraw()
    {
        line = null;
        CanDraw = true;
    }

    public void StopDraw() => CanDraw = false;

    protected override void OnUpdate()
    {
        if (!CanDraw || !Pointer.IsDown || Camera.Main is not { } camera) return;
        var point = Node.FromWorld(camera.ToWorld(Pointer.Position));
        line ??= Node.Add("Line").Add(linePrefab());
        if (line.Points.Count == 0 || Vector2.Distance(line.Points[^1], point) > Step) line.SetPoints([.. line.Points, point]);
    }
}
