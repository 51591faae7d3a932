namespace Engine.Drawing;

/// <summary>Keeps everything below its node together: others are in front of all of it, or behind.</summary>
public sealed class SortingGroup : Component
{
    public int SortingLayer { get; set; }
    public int SortingOrder { get; set; }
}
