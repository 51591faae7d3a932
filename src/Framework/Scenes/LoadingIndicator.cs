namespace Ovra;

/// <summary>A picture that fills up while the next scene loads.</summary>
public sealed class LoadingIndicator : LoadingDisplay
{
    protected override void Show(float progress) => Node.Require<Image>().Fill = progress;
}
