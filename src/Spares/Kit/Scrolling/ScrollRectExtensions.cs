namespace Spares.Kit.Scrolling;

public static class ScrollRectExtensions
{
    /// <summary>Shows what else there is: goes to a place of the list and back.</summary>
    public static Tween ShowContentNormalized(this ScrollView scroll, Vector2 place, float duration, Ease ease = Ease.InOutSine) =>
        Tween.To(() => scroll.Place, value => scroll.Place = value, place, duration / 2).With(ease).Loop(2, LoopMode.BackAndForth)
            .BoundTo(scroll.Node);

    /// <summary>The same, to a place of the content itself, in the view's own pixels.</summary>
    public static Tween ShowContentAnchored(this ScrollView scroll, Vector2 position, float duration, Ease ease = Ease.InOutSine) =>
        scroll.Content.Node.MoveLocalTo(position, duration / 2).With(ease).Loop(2, LoopMode.BackAndForth);

    /// <summary>As many boxes of a ring as look good for so many things: one, three or five.</summary>
    /// <param name="all">Every box there is, in order; those that are not needed are switched off.</param>
    public static void UpdateState(this CircularList list, IReadOnlyList<Frame> all, int elementsCount)
    {
        var visible = Math.Min(all.Count, elementsCount < 2 ? 1 : elementsCount < 4 ? 3 : 5);
        for (var i = 0; i < all.Count; i++) all[i].Node.Active = i < visible;
        list.Boxes = [.. all.Take(visible)];
        list.Place = 0;
    }
}
