namespace Engine.Drawing;

/// <summary>
/// Keeps a node and everything below it together in the drawing order: other renderers are in front of all of it, or behind. A mask cuts
/// all of it.
/// </summary>
public sealed class SortingGroup : Component, IMaskable
{
    public int SortingLayer { get; set; }
    public int SortingOrder { get; set; }

    public Mask? Mask { get; set; }
    public MaskMode MaskMode { get; set; }

    internal SortingGroup? Outer { get; set; }
}
