namespace Ovra;

/// <summary>Keeps a thing of the world at an edge of the screen, or in its middle, whatever the window's shape.</summary>
public sealed class Alignment : Component
{
    public enum vAlignment { none, top, center, bottom, centerRelative }

    public enum hAlignment { none, left, center, right, centerRelative }

    public vAlignment vAlign { get; set; }
    public hAlignment hAlign { get; set; }

    /// <summary>In units from there, to the right; for <c>centerRelative</c> a share of half the screen.</summary>
    public float xOffset { get; set; }
    public float yOffset { get; set; }

    protected override void OnEnable() => Screen.Resized += Follow;

    /// <summary>By now every camera has its size.</summary>
    protected override void OnStart() => SetAlignment();

    protected override void OnDisable() => Screen.Resized -= Follow;

    void Follow() => NextFrameCall.Add(() =>
    {
        if (IsLive) SetAlignment();
    });

    public void SetAlignment() => Node.WorldPosition = CalculatePosition(GetScreen.FindCamera().View, Node.WorldPosition);

    public Vector2 CalculatePosition(Box view, Vector2 current) => new(
        hAlign switch
        {
            hAlignment.left => view.Min.X + xOffset,
            hAlignment.center => view.Center.X + xOffset,
            hAlignment.right => view.Max.X + xOffset,
            hAlignment.centerRelative => view.Center.X + view.Width / 2 * xOffset,
            _ => current.X,
        },
        vAlign switch
        {
            vAlignment.top => view.Max.Y + yOffset,
            vAlignment.center => view.Center.Y + yOffset,
            vAlignment.bottom => view.Min.Y + yOffset,
            vAlignment.centerRelative => view.Center.Y + view.Height / 2 * yOffset,
            _ => current.Y,
        });
}
