namespace Engine.Interface;

/// <summary>Limits what is seen and touched below its node to the node's frame.</summary>
public sealed class FrameMask : Component, IGroupLook
{
    Frame? frame;

    /// <summary>The radius of the frame's corners; half the frame's size makes it round.</summary>
    public float Radius { get; set; }

    public Box Area => (frame ??= Node.Require<Frame>()).Area;

    (Box, float)? IGroupLook.Clip => (Area, Radius);

    protected internal override void OnPlaced() => frame = null;
}
