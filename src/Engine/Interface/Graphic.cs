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

    /// <summary>The size of a frame that is added for this graphic.</summary>
    protected abstract Vector2 NaturalSize { get; }

    protected internal override void OnPlaced() => Frame = Node.Get<Frame>() ?? Node.Add(new Frame { Size = NaturalSize });

    internal bool IsTouchedAt(Vector2 local)
    {
        var margin = new Vector2(TouchMargin);
        return TakesTouches && new Box(Frame.Area.Min - margin, Frame.Area.Max + margin).Contains(local);
    }
}
