using SkiaSharp;

namespace Engine.Drawing;

/// <summary>A shape that cuts off others. A path cuts fastest; a picture cuts softly by its alpha.</summary>
public sealed class Mask : Component
{
    /// <summary>In pixels of the art around the node's place, y downwards.</summary>
    public SKPath? Path { get; set; }
    public Picture? Picture { get; set; }
}
