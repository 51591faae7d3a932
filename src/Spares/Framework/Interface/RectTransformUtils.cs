namespace Spares.Framework;

public static class RectTransformUtils
{
    /// <summary>Moves a frame's pivot to its middle, so that it turns and grows around it. The frame doesn't move on the screen.</summary>
    public static void CenterPivot(Frame rt)
    {
        var shift = (At.Center - rt.Pivot) * rt.Size * rt.Node.Scale;
        rt.Pivot = At.Center;
        rt.Position += shift;
    }
}
