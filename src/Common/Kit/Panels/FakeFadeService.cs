namespace Common.Kit.Panels;

/// <summary>Darkens the whole screen for a moment, so that the stage can be changed unseen. Touches are blocked meanwhile.</summary>
public sealed class FakeFadeService : Component
{
    const int InFrontOfGame = 800;

    AlphaGroup screen = null!;
    Tween? fade;
    double leaving;

    public float FadeInTime { get; init; } = 0.4f;
    public float FadeOutTime { get; init; } = 0.4f;

    protected override void OnCreate()
    {
        var curtain = Node.AddCanvas("FakeFade", InFrontOfGame).Node.AddCurtain(Color.Hex("#321458"));
        screen = curtain.Node.Add(new AlphaGroup { Alpha = 0, BlocksTouches = false });
    }

    public Task<bool> FadeIn()
    {
        screen.BlocksTouches = true;
        leaving = Time.RealNow;
        return FadeTo(1, FadeInTime);
    }

    /// <summary>Shows the stage again, as soon as the pictures of its new things are loaded.</summary>
    public async Task<bool> FadeOut()
    {
        if (!IsStageReady()) await Delay.Until(IsStageReady);
        var isClear = await FadeTo(0, FadeOutTime);
        if (!isClear) return false;
        screen.BlocksTouches = false;
        Pointer.SeesAnew(leaving);
        return true;
    }

    static bool IsStageReady() => Camera.Main?.IsReadyFor(Screen.Width, Screen.Height, isSharp: false) != false;

    Task<bool> FadeTo(float alpha, float time)
    {
        fade?.Kill();
        fade = screen.FadeTo(alpha, time).InRealTime();
        return fade.AsTask();
    }
}
