namespace Spares.Kit.Scrolling;

/// <summary>Fades a picture by how far a list is scrolled, such as an arrow that disappears at the list's end.</summary>
/// <param name="transparentCurve">The picture's alpha for each place in the list: 0 is its left or lower end, 1 the other one.</param>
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
