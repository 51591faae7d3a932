namespace Common.Kit.Dragging;

/// <summary>Fades an item's shadow when it is lifted, and shows it again when the item is home.</summary>
public sealed class DraggableShadow(Renderer shadow) : Component
{
    const float ActivateTime = 0.4f, DeactivateTime = 0.2f;

    readonly float originalAlpha = shadow.Tint.A;
    DragNDrop2D item = null!;
    Tween? tween;

    protected override void OnCreate()
    {
        item = Node.Require<DragNDrop2D>();
        item.OnStartDrag += Hide;
        item.OnReturnedBack += Show;
    }

    protected override void OnDestroy()
    {
        item.OnStartDrag -= Hide;
        item.OnReturnedBack -= Show;
    }

    public void Show() => Fade(originalAlpha, ActivateTime);

    public void Hide() => Fade(0, DeactivateTime);

    void Fade(float alpha, float seconds)
    {
        tween?.Kill();
        tween = shadow.FadeTo(alpha, seconds);
    }
}
