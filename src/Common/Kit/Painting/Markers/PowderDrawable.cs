namespace Common.Kit.Painting.Markers;

/// <summary>Layers that show only when they are to be painted, and then stay, such as powder on a cookie.</summary>
public sealed class PowderDrawable(params Drawable[] layers) : DrawableObject(layers)
{
    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var layer in Drawables) layer.Node.Active = false;
    }

    public override void ActivateDrawing()
    {
        foreach (var layer in Drawables) layer.Node.Active = true;
        base.ActivateDrawing();
    }
}
