namespace Engine.Drawing;

public enum MaskMode { Inside, Outside }

/// <summary>
/// Something of which only the part inside, or outside, of a mask is drawn. A mask that is switched off has nothing inside.
/// </summary>
public interface IMaskable
{
    Mask? Mask { get; set; }
    MaskMode MaskMode { get; set; }
}
