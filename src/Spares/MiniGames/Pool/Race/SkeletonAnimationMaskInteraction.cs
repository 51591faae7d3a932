namespace Spares.MiniGames.Pool.Race;

/// <summary>Whether a swimmer is seen only inside a mask, only outside of it, or regardless of it (null).</summary>
sealed class SkeletonAnimationMaskInteraction(Skeleton swimmer, Mask mask)
{
    public MaskMode? MaskInteraction
    {
        get => swimmer.Mask == mask ? swimmer.MaskMode : null;
        set
        {
            swimmer.Mask = value == null ? null : mask;
            swimmer.MaskMode = value ?? MaskMode.Inside;
        }
    }
}
