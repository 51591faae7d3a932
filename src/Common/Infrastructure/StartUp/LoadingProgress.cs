namespace Common.Infrastructure;

/// <summary>A bar that grows from its smallest to its greatest width, with a line of text.</summary>
public sealed class LoadingProgress : Component
{
    public required Label Text { get; init; }
    public required Frame ProgressImage { get; init; }
    public float MinWidth { get; init; } = 50;
    public float MaxWidth { get; init; } = 750;

    protected override void OnCreate() => SetProgress(0);

    public void SetProgress(float t) =>
        ProgressImage.Size = ProgressImage.Size with { X = float.Lerp(MinWidth, MaxWidth, Math.Clamp(t, 0, 1)) };

    public void SetText(string text) => Text.Text = text;

    /// <summary>Fills the bar in the given time, without text and whatever the real progress is.</summary>
    public void PlayFakeProgress(float duration)
    {
        Text.Enabled = false;
        ProgressImage.SizeTo(ProgressImage.Size with { X = MaxWidth }, duration);
    }
}
