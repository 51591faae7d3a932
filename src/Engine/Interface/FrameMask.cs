namespace Engine.Interface;

/// <summary>Limits what is seen and touched below its node to the node's frame.</summary>
public sealed class FrameMask : Component, IGroupLook
{
    Frame? frame;

    /// <summary>The radius of the frame's corners; half the frame's size makes it round.</summary>
    public float Radius { get; set; }

    public Box Area => (frame ??= Node.Require<Frame>()).Area;

    /// <summary>Whether a thing below this mask is seen, except for a bit of its rim at most.</summary>
    public bool Shows(Node thing)
    {
        const float most = 0.8f;
        var shape = thing.Require<Frame>().Area;
        return Area.Contains(At(shape.Min)) && Area.Contains(At(shape.Max));

        Vector2 At(Vector2 corner) => Node.FromWorld(thing.PointToWorld(corner * most));
    }

    (Box, float)? IGroupLook.Clip => (Area, Radius);

    protected internal override void OnPlaced() => frame = null;
}
