namespace Game.Kit.Scrolling;

/// <summary>Fades a picture by how far a list is scrolled: an arrow that leaves at the end.</summary>
/// <param name="transparentCurve">From the place in the list, 0 to 1 from left to right or from bottom to top, to the picture's strength.</param>
public sealed class ImageAlphaControlByScroll(ScrollView scroll, Func<float, float> transparentCurve) : Component
{
    protected override void OnEnable() => scroll.Scrolled += UpdateAlpha;

    protected override void OnStart()
    {
        scroll.Content.Node.Get<Layout>()?.Arrange();
        UpdateAlpha();
    }

    protected override void OnDisable() => scroll.Scrolled -= UpdateAlpha;

    void UpdateAlpha()
    {
        var place = scroll.Horizontal ? scroll.Place.X : scroll.Place.Y;
        var image = Node.Require<Image>();
        image.Tint = image.Tint.WithAlpha(transparentCurve(Math.Clamp(place, 0, 1)));
    }
}
