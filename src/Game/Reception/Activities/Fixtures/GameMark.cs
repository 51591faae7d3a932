using Game.Reception.Halls;
using Game.Reception.Seasons;

namespace Game.Reception.Activities.Fixtures;

/// <summary>
/// The way into a game, for those who can't read: a pin with the game's picture hops over the place, and the floor below it is lit.
/// </summary>
public static class GameMark
{
    const float Size = 0.7f, PictureWidth = 93;

    /// <param name="place">Where the guest will be.</param>
    /// <param name="height">Of the pin's tip.</param>
    /// <param name="floor">Of the lit floor below the place; none: nothing is lit, as on water.</param>
    /// <param name="icon">
    /// What the pin shows, if not the cabinet's icon: the name of another, or a picture such as "signs/game-pinball".
    /// </param>
    public static Node AddTo(Node place, CabinetType cabinet, float height, int order, float? floor, string? icon = null)
    {
        var mark = place.Add("Hint");
        if (floor is { } down)
        {
            var ring = mark.Add("Ring", new(0, down));
            ring.Add(new Sprite("signs/game-ring", FloorDepth.Rug + 8)).FadeTo(0.7f, 0.9f).BackAndForth();
        }
        var pin = mark.Add("Pin", new(0, height));
        pin.Scale = new(Size);
        pin.Add(new Sprite("signs/game-pin", order) { Pivot = ArtPoints.Anchor("signs/game-pin") });
        pin.Add(new Hops());
        pin.Add(new BoxCollider(1.9f, 2.4f) { Offset = new(0, 1.1f), IsTrigger = true });
        pin.Add(new GamePin());
        var picture = pin.Add("Picture", new(0, 1.18f));
        icon ??= FeastGames.PictureFor(cabinet) ?? IconOf(cabinet);
        var sprite = picture.Add(new Sprite(icon.Contains('/') ? icon : "icons/" + icon, order + 1));
        picture.Scale = new(PictureWidth / sprite.Picture!.Size.X);
        return mark;
    }

    /// <summary>What is played there: one game, or one of several.</summary>
    static string IconOf(CabinetType cabinet) => cabinet switch
    {
        CabinetType.POOL => "goggles",
        _ => GameRecords.Find(cabinet)?.Icon ?? "video-game",
    };
}
