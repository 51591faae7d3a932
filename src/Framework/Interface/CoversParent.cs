namespace Ovra;

/// <summary>Scales a picture so that it covers its whole parent and keeps its proportions, whatever the screen's shape.</summary>
public sealed class CoversParent : Component
{
    Vector2 own;

    protected override void OnEnable()
    {
        own = own == default ? Node.Frame.FullSize : own;
        Node.Parent!.Frame.Resized += Fit;
        Fit();
    }

    protected override void OnDisable() => Node.Parent!.Frame.Resized -= Fit;

    void Fit()
    {
        var shares = Node.Parent!.Frame.FullSize / own;
        Node.Frame.Size = own * Math.Max(shares.X, shares.Y);
    }
}
