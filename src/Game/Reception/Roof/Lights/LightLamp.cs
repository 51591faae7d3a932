namespace Game.Reception.Roof.Lights;

/// <summary>
/// A lamp of a body and two glows, one behind it and one before it. Any of them may be missing. Unlit, the body is white.
/// </summary>
public sealed class LightLamp(LightColor color, Sprite? lamp = null, Sprite? back = null, Sprite? front = null) : Component
{
    readonly (float Back, float Front) alphas = (back?.Tint.A ?? 0, front?.Tint.A ?? 0);
    LightColor current = color;
    Tween? tween;

    /// <summary>Raised when the lamp has become as bright as it gets; never if it is turned off before.</summary>
    public event Action? OnTurnedOn;

    /// <summary>Raised when the lamp begins to go out.</summary>
    public event Action? OnTurnedOff;

    public bool IsOn { get; private set; }

    public LightColor Shown =>
        new(lamp?.Tint ?? current.LampColor, back?.Tint ?? current.BackLightColor, front?.Tint ?? current.FrontLightColor);

    /// <summary>The share of their full strength that the glows have.</summary>
    public float Glow
    {
        get;
        set
        {
            field = value;
            if (back != null) back.Tint = back.Tint.WithAlpha(alphas.Back * value);
            if (front != null) front.Tint = front.Tint.WithAlpha(alphas.Front * value);
        }
    } = 1;

    public void TurnOffImmediately()
    {
        IsOn = false;
        Refresh();
        Glow = 0;
        if (lamp != null) lamp.Tint = Color.White;
        Show(current with { LampColor = lamp?.Tint ?? current.LampColor });
    }

    public void TurnOn()
    {
        if (IsOn) return;
        IsOn = true;
        Fade(1, current.LampColor, Ease.InQuad).OnDone(() =>
        {
            if (IsOn) OnTurnedOn?.Invoke();
        });
    }

    public void TurnOff()
    {
        if (!IsOn) return;
        IsOn = false;
        OnTurnedOff?.Invoke();
        Refresh();
        current = Shown;
        Fade(0, Color.White, Ease.OutQuad);
    }

    /// <summary>Shows other colours at once; the glows stay as strong as they are.</summary>
    public void Show(LightColor color)
    {
        if (lamp != null) lamp.Tint = color.LampColor;
        if (back != null) back.Tint = color.BackLightColor.WithAlpha(back.Tint.A);
        if (front != null) front.Tint = color.FrontLightColor.WithAlpha(front.Tint.A);
    }

    Tween Fade(float glow, Color body, Ease ease)
    {
        Refresh();
        var (from, start) = (Glow, lamp?.Tint ?? body);
        return tween = Tween.Value(0, 1, FloorRoofGameplayIndents.LightOffOnTime, share =>
        {
            Glow = float.Lerp(from, glow, share);
            if (lamp != null) lamp.Tint = Color.Lerp(start, body, share);
        }).With(ease).BoundTo(Node);
    }

    void Refresh()
    {
        if (tween is { IsOver: false }) tween.Complete();
    }
}
