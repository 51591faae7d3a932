namespace Spares.Framework;

/// <summary>Keeps a node of the world at an edge of the screen, or in its middle, whatever the window's shape.</summary>
public class Alignment : Component
{
    public enum vAlignment { none, top, center, bottom, centerRelative }

    public enum hAlignment { none, left, center, right, centerRelative }

    public vAlignment vAlign { get; set; }
    public hAlignment hAlign { get; set; }

    /// <summary>Whether both offsets count from the middle in shares of half the screen, whatever the alignments say.</summary>
    public bool relative { get; set; }

    /// <summary>
    /// The distance to the right of the aligned edge or middle, in units; for <c>centerRelative</c> a share of half the screen.
    /// </summary>
    public float xOffset { get; set; }
    public float yOffset { get; set; }

    /// <summary>The area in the world to whose edges the node is aligned.</summary>
    protected virtual Box Area => GetScreen.FindCamera().View;

    protected override void OnEnable() => Screen.Resized += Follow;

    /// <summary>Aligns the node at its start, when every camera has its size.</summary>
    protected override void OnStart() => SetAlignment();

    protected override void OnDisable() => Screen.Resized -= Follow;

    void Follow() => NextFrameCall.Add(() =>
    {
        if (IsLive) SetAlignment();
    });

    public void SetAlignment() => Node.WorldPosition = CalculatePosition(Area, Node.WorldPosition);

    public Vector2 CalculatePosition(Box area, Vector2 current)
    {
        var (from, unit) = Reference(area);
        return new(unit.X == 0 ? current.X : from.X + unit.X * xOffset, unit.Y == 0 ? current.Y : from.Y + unit.Y * yOffset);
    }

    /// <summary>The offsets that would put the node at a position.</summary>
    public Vector2 CalculateOffsetForPosition(Box area, Vector2 position)
    {
        var (from, unit) = Reference(area);
        return new(unit.X == 0 ? 0 : (position.X - from.X) / unit.X, unit.Y == 0 ? 0 : (position.Y - from.Y) / unit.Y);
    }

    /// <summary>Keeps the node at its present place in proportion to the screen from now on.</summary>
    public void GetRelativePosition()
    {
        (hAlign, vAlign) = (hAlignment.centerRelative, vAlignment.centerRelative);
        (xOffset, yOffset) = CalculateOffsetForPosition(Area, Node.WorldPosition) is var offset ? (offset.X, offset.Y) : default;
    }

    /// <summary>The point from which offsets count, and the length of one unit of offset; 0 for a direction without alignment.</summary>
    (Vector2 From, Vector2 Unit) Reference(Box area)
    {
        var (x, width) = (relative ? hAlignment.centerRelative : hAlign) switch
        {
            hAlignment.left => (area.Min.X, 1),
            hAlignment.center => (area.Center.X, 1),
            hAlignment.right => (area.Max.X, 1),
            hAlignment.centerRelative => (area.Center.X, area.Width / 2),
            _ => (0, 0),
        };
        var (y, height) = (relative ? vAlignment.centerRelative : vAlign) switch
        {
            vAlignment.top => (area.Max.Y, 1),
            vAlignment.center => (area.Center.Y, 1),
            vAlignment.bottom => (area.Min.Y, 1),
            vAlignment.centerRelative => (area.Center.Y, area.Height / 2),
            _ => (0, 0),
        };
        return (new(x, y), new(width, height));
    }
}
