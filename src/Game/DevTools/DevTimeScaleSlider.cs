/*
 * Ties a slider to Time.Scale in whole steps of 0.25, up to step 12 for a scale of 3. OnEnable
 * takes over the current scale, Change writes each new one, and Show prints it: step 6 gives "Time
 * 1.5".
 */
using System.Globalization;

namespace Game.DevTools;

/// <summary>How fast game time runs, in steps of a quarter. Locked during a pause.</summary>
sealed class DevTimeScaleSlider : Component
{
    const float Step = 0.25f, MaxTimeScale = 3;

    public required Slider Slider { get; init; }
    public required Label Text { get; init; }

    protected override void OnEnable()
    {
        (Slider.IsWhole, Slider.Greatest, Slider.Value) = (true, MaxTimeScale / Step, Time.Scale / Step);
        Show();
        // Subscribed only after the slider has its value, so that setting it up doesn't write the
        // scale back.
        Slider.Changed += Change;
    }

    protected override void OnDisable() => Slider.Changed -= Change;

    protected override void OnUpdate() => Slider.Interactable = !PauseManager.IsPaused();

    void Change(float value)
    {
        Time.Scale = Step * value;
        Show();
    }

    void Show() => Text.Text = "Time " + Time.Scale.ToString("0.##", CultureInfo.InvariantCulture);
}
