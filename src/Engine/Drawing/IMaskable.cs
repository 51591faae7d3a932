namespace Engine.Drawing;

public enum MaskMode { Inside, Outside }

/// <summary>Shows only what lies inside, or outside, of a mask. A mask that is switched off has nothing inside.</summary>
public interface IMaskable
{
    Mask? Mask { get; set; }
    MaskMode MaskMode { get; set; }
}
