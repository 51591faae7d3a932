/*
 * Runs two coroutines over the same lamps, which both write their tint and whether they are shown.
 * Chase starts with the component and goes round for good, while Flash turns all lamps green for a
 * moment on request. The win light is a separate sprite that stays hidden until WinLight lets it
 * pulse.
 */
namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>The lamps round the board. A light runs along them, and all flash when the cat has caught a ball.</summary>
sealed class Lighting : Component
{
    const float FlashTime = 0.5f, WinAlpha = 0.5f;

    static readonly Color green = new(0, 1, 0);

    Routine? flash;

    public required Sprite WinLightSprite { get; init; }

    /// <summary>The lamps in the order in which the light runs.</summary>
    public required IReadOnlyList<Sprite> Lights { get; init; }

    /// <summary>Seconds for each lamp.</summary>
    public float Intensity { get; init; } = 0.12f;
    public Color Color { get; init; } = Color.Hex("#FF7EC4");

    protected override void OnCreate() => WinLightSprite.Enabled = false;

    protected override void OnStart()
    {
        if (Lights.Count > 0) Run(Chase());
    }

    IEnumerator Chase()
    {
        while (true)
        {
            yield return null;
            foreach (var light in Lights)
            {
                light.Enabled = true;
                light.TintTo(Color, Intensity).OnDone(() => light.TintTo(Color.White, Intensity * 0.2f));
                yield return Wait.Seconds(Intensity);
            }
        }
    }

    public void AllLighting()
    {
        // Without this, the end of an earlier flash would switch the lamps off in the middle of
        // the new one.
        flash?.Stop();
        flash = Run(Flash());
    }

    IEnumerator Flash()
    {
        foreach (var light in Lights) (light.Enabled, light.Tint) = (true, green);
        yield return Wait.Seconds(FlashTime);
        // The lamps stay dark until Chase, which goes on meanwhile, reaches them and shows them
        // again one by one.
        foreach (var light in Lights) (light.Enabled, light.Tint) = (false, Color.White);
    }

    public void WinLight()
    {
        WinLightSprite.Enabled = true;
        WinLightSprite.Tint = Color.White.WithAlpha(0);
        WinLightSprite.FadeTo(WinAlpha, 1).Loop(5, LoopMode.BackAndForth);
    }

    public void Activate(bool win)
    {
        if (win) WinLight();
        AllLighting();
    }
}
