/*
 * Shows the frame rate while enabled, with a routine that OnEnable starts and OnDisable stops.
 * Twice a second it reads the length of one frame, so the number is a sample, not an average.
 */
namespace Game.DevTools;

/// <summary>Shows the frames per second: red at 15, green at 60.</summary>
sealed class FPSCounter : Component
{
    const float UpdateRate = 0.5f, MaxFps = 60, MinFps = 15;

    static readonly Color slow = Color.Hex("#FF6A43"), fast = Color.Hex("#8BE86A");

    public required Label Counter { get; init; }

    protected override void OnEnable() => Run(Count());

    protected override void OnDisable() => StopRoutines();

    IEnumerator Count()
    {
        while (true)
        {
            // Rounds up, but the 0.001 keeps a tiny excess from counting: 60.0005 shows 60, not
            // 61. A frame of no length shows 0.
            var rate = Time.RealDelta > 0 ? (int)MathF.Ceiling(1 / Time.RealDelta - 0.001f) : 0;
            Counter.Text = rate.ToString();
            Counter.Color = Color.Lerp(slow, fast, Math.Clamp((rate - MinFps) / (MaxFps - MinFps), 0, 1));
            yield return Wait.RealSeconds(UpdateRate);
        }
    }
}
