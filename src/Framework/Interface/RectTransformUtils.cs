namespace Ovra;

public static class RectTransformUtils
{
    /// <summary>From now on it turns and grows around its middle. It doesn't move on the screen.</summary>
    public static void CenterPivot(Frame rt)
    {
        var shift = (At.Center - rt.Pivot) * rt.Size * rt.Node.Scale;
        rt.Pivot = At.Center;
        rt.Position += shift;
    }
}
