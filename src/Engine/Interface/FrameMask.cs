namespace Engine.Interface;

/// <summary>Shows, and lets touch, only what lies within its node's frame.</summary>
public sealed class FrameMask : Component, IGroupLook
{
    Frame? frame;

    public Box Area => (frame ??= Node.Require<Frame>()).Area;

    Box? IGroupLook.Clip => Area;

    protected internal override void OnPlaced() => frame = null;
}
