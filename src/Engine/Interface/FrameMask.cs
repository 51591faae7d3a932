namespace Engine.Interface;

/// <summary>Shows, and lets touch, only what lies within its node's frame.</summary>
public sealed class FrameMask : Component, IGroupLook
{
    Frame? frame;

    /// <summary>Of the corners; half the frame's size makes it round.</summary>
    public float Radius { get; set; }

    public Box Area => (frame ??= Node.Require<Frame>()).Area;

    (Box, float)? IGroupLook.Clip => (Area, Radius);

    protected internal override void OnPlaced() => frame = null;
}
