namespace Common.Kit.Motion;

/// <summary>
/// Fills and empties a vessel. The liquid's body grows from its lower edge, so its node stands at the vessel's bottom; the surface pops up
/// when it is full. Both are drawn full, and the vessel is empty when the scene begins.
/// </summary>
public sealed class WaterInGlassAnimator : Component
{
    const float SurfaceSeconds = 0.05f;

    float fullTop, fullBody;
    Tween? flow, surface;

    public required Node WaterTop { get; init; }

    /// <summary>The node of the liquid itself, or of the mask that shows it.</summary>
    public required Node Body { get; init; }

    /// <summary>How full the vessel is, from 0 to 1.</summary>
    public float Level => fullBody == 0 ? 0 : Body.Scale.Y / fullBody;

    protected override void OnCreate()
    {
        (fullTop, fullBody) = (WaterTop.Scale.Y, Body.Scale.Y);
        WaterGoDownImmediate();
    }

    public void WaterGoDownImmediate()
    {
        flow?.Kill();
        surface?.Kill();
        SetHeight(WaterTop, 0);
        SetHeight(Body, 0);
        Body.Active = false;
    }

    /// <summary>Fills the vessel. Returns false if it was emptied before it was full.</summary>
    public async Task<bool> AnimateWaterUp(float time)
    {
        Body.Active = true;
        var isFull = await Flow(fullBody, time);
        if (isFull) DoWaterTopScale(fullTop);
        return isFull;
    }

    public Task<bool> AnimateWaterDown(float time)
    {
        DoWaterTopScale(0);
        return Flow(0, time);
    }

    public Tween DoWaterTopScale(float scale)
    {
        surface?.Kill();
        return surface = ScaleHeight(WaterTop, scale, SurfaceSeconds);
    }

    Task<bool> Flow(float height, float time)
    {
        flow?.Kill();
        flow = ScaleHeight(Body, height, time);
        return flow.AsTask();
    }

    static Tween ScaleHeight(Node node, float height, float time) => node.ScaleTo(node.Scale with { Y = height }, time).With(Ease.Linear);

    static void SetHeight(Node node, float height) => node.Scale = node.Scale with { Y = height };
}
