using Game.Reception.Activities;

namespace Game.Reception.Hub;

/// <summary>Lights up the place that would take the carried doll.</summary>
public sealed class PlaceLight : Component
{
    const float Strength = 0.45f, Seconds = 0.15f, BeatSeconds = 0.5f;

    /// <summary>The size of the glow around places without a picture of their own, such as those in the water.</summary>
    const float GlowSize = 0.8f;

    /// <summary>
    /// The seconds in which a small child notices the light, and those that it then needs to let go. Its hand may move on meanwhile.
    /// </summary>
    const float Noticing = 0.3f, LettingGo = 0.5f;

    double litAt, nearAt;
    IReadOnlyList<Sprite> lights = [];

    /// <summary>The place that is lit; null while there is none.</summary>
    public ActivityTaker? Place { get; private set; }

    /// <summary>True for all places of the lit piece, because its whole picture is lit.</summary>
    public bool IsOn(ActivityTaker place) => Place is { } lit && AreOne(lit, place);

    /// <summary>True for places that belong to the same picture, such as the seats of a sofa.</summary>
    public static bool AreOne(ActivityTaker one, ActivityTaker other) =>
        one == other || (Shown(one) is { } picture && picture == Shown(other));

    /// <summary>True if the player may be letting go because of the light, although another place has just come nearer.</summary>
    /// <param name="nearest">The place that is nearest now.</param>
    public bool IsStillMeant(ActivityTaker? nearest)
    {
        if (nearest != null && IsOn(nearest)) nearAt = Time.Now;
        return nearAt - litAt > Noticing && Time.Now - nearAt < LettingGo;
    }

    /// <summary>The picture of a place, or of the furniture to which it belongs; null for one in the water.</summary>
    public static Sprite? Shown(ActivityTaker place) => place.Node.Get<Sprite>() ?? place.Node.Parent?.Get<Sprite>();

    public void Show(ActivityTaker? place, Activity? guest)
    {
        if (place == Place) return;
        if (place == null || !IsOn(place)) litAt = nearAt = Time.Now;
        Place = place;
        if (place?.CurrentActivity is { IsOnItsWay: true } other) other.TurnBack();
        foreach (var last in lights.Where(last => last.Node.IsAlive)) last.FadeTo(0, Seconds).OnDone(last.Node.Destroy);
        lights = place == null ? [] : [.. Kindle(place, guest!)];
        foreach (var light in lights) light.FadeTo(Strength, Seconds).OnDone(() => light.FadeTo(Strength / 2, BeatSeconds).BackAndForth());
    }

    static IEnumerable<Sprite> Kindle(ActivityTaker place, Activity guest)
    {
        if (Shown(place) is { Picture: not null } shown)
            return FrontOf(shown) is { } front ? [Cover(shown), Cover(front)] : [Cover(shown)];
        var glow = place.Node.Add("Light").Add(new Sprite("floor1/master-ball-shine", Halls.FloorDepth.Carried - 1));
        glow.Tint = Color.White.WithAlpha(0);
        glow.Node.WorldPosition = place.HeartFor(guest) ?? guest.Outline.Center;
        glow.Node.Scale = new(GlowSize);
        return [glow];
    }

    /// <summary>The part of a seat or a tub that is in front of its guest, and hides much of the back.</summary>
    static Sprite? FrontOf(Sprite back) => back.Node.Children.Select(part => part.Get<Sprite>())
        .FirstOrDefault(part => part?.Node.Name.EndsWith("-front", StringComparison.Ordinal) == true);

    static Sprite Cover(Sprite shown) => shown.Node.Add("Light").Add(new Sprite(shown.Picture!, shown.SortingOrder + 1)
    {
        Pivot = shown.Pivot, FlipX = shown.FlipX, Shading = new Silhouette(), Tint = Color.White.WithAlpha(0),
    });
}
