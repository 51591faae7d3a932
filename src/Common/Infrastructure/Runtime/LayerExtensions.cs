namespace Common.Infrastructure;

public static class LayerExtensions
{
    public static int ToMask(this Layer layer) => 1 << (int)layer;

    /// <summary>Returns the lowest layer of the mask.</summary>
    public static Layer ToLayer(this int layerMask) => layerMask == 0 ? Layer.Default : (Layer)BitOperations.TrailingZeroCount(layerMask);
}
