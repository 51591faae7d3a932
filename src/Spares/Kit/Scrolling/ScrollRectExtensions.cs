namespace Spares.Kit.Scrolling;

public static class ScrollRectExtensions
{
    /// <summary>Scrolls to a place of the list and back, to show the player what else there is.</summary>
    public static Tween ShowContentNormalized(this ScrollView scroll, Vector2 place, float duration, Ease ease = Ease.InOutSine) =>
        Tween.To(() => scroll.Place, value => scroll.Place = value, place, duration / 2).With(ease).Loop(2, LoopMode.BackAndForth)
            .BoundTo(scroll.Node);

    /// <summary>Scrolls to a place of the content and back. The place is in the view's own pixels.</summary>
    public static Tween ShowContentAnchored(this ScrollView scroll, Vector2 position, float duration, Ease ease = Ease.InOutSine) =>
        scroll.Content.Node.MoveLocalTo(position, duration / 2).With(ease).Loop(2, LoopMode.BackAndForth);

    /// <summary>Switches on as many boxes of a ring as look good for this number of things: one, three or five.</summary>
    /// <param name="all">All boxes in order; those that aren't needed are switched off.</param>
    public static void UpdateState(this CircularList list, IReadOnlyList<Frame> all, int elementsCount)
    {
        var visible = Math.Min(all.Count, elementsCount < 2 ? 1 : elementsCount < 4 ? 3 : 5);
        for (var i = 0; i < all.Count; i++) all[i].Node.Active = i < visible;
        list.Boxes = [.. all.Take(visible)];
        list.Place = 0;
    }
}
