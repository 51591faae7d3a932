namespace Engine.Interface;

/// <summary>Something drawn in the interface; it fills its node's frame.</summary>
public abstract class Graphic : Renderer
{
    public Frame Frame { get; private set; } = null!;

    /// <summary>Whether a touch stops here. Nodes behind this one, and the world below, then get nothing.</summary>
    public bool TakesTouches { get; set; }

    /// <summary>How far the touch area reaches beyond the frame, for small fingers.</summary>
    public float TouchMargin { get; set; }

    public override Box Bounds => Frame.Area;

    protected internal override float PixelsPerUnit => 1;

    /// <summary>Whether the touch area is the ellipse within the frame: what is seen in its corners keeps its own touches.</summary>
    public bool IsTouchedRound { get; set; }

    /// <summary>The size of a frame that is added for this graphic.</summary>
    protected abstract Vector2 NaturalSize { get; }

    protected internal override void OnPlaced() => Frame = Node.Get<Frame>() ?? Node.Add(new Frame { Size = NaturalSize });

    internal bool IsTouchedAt(Vector2 local)
    {
        if (!TakesTouches) return false;
        var (area, margin) = (Frame.Area, new Vector2(TouchMargin));
        return IsTouchedRound ? ((local - area.Center) / (area.Size / 2 + margin)).LengthSquared() <= 1
            : new Box(area.Min - margin, area.Max + margin).Contains(local);
    }
}
