namespace Ovra;

/// <summary>A bar that grows from the left across its parent.</summary>
public sealed class LoadingProgressRect : LoadingDisplay
{
    protected override void Show(float progress) => Node.Frame.AnchorMax = new(progress, 1);
}
