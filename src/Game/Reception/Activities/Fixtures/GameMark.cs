using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Seasons;

namespace Game.Reception.Activities.Fixtures;

/// <summary>
/// Marks the way into a game for those who can't read: a pin with the game's picture hops over the place, and the floor below it is lit.
/// </summary>
public static class GameMark
{
    /// <summary>The width of the picture in a pin, in the pin's own pixels.</summary>
    public const float PictureWidth = 93;

    /// <summary>The pin's size, and the height of its picture above the tip, in the pin's own units.</summary>
    const float Size = 0.7f, Middle = 1.18f;

    /// <param name="place">The node where the guest will be.</param>
    /// <param name="height">The height of the pin's tip.</param>
    /// <param name="floor">The height of the lit floor below the place; null if nothing is lit, as on water.</param>
    /// <param name="icon">
    /// The pin's icon, if it isn't the cabinet's: the name of another icon, or a picture such as "signs/game-pinball". During a feast, its
    /// picture comes first.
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
        var back = pin.Add(new Sprite("signs/game-pin", order) { Pivot = ArtPoints.Anchor("signs/game-pin") });
        pin.Add(new Hops());
        pin.Add(new BoxCollider(1.9f, 2.4f) { Offset = new(0, 1.1f), IsTrigger = true });
        pin.Add(new GamePin());
        var picture = pin.Add("Picture", new(0, Middle));
        icon = FeastGames.PictureFor(cabinet) ?? icon ?? IconOf(cabinet);
        var sprite = picture.Add(new Sprite(icon.Contains('/') ? icon : "icons/" + icon, order + 1));
        picture.Scale = new(PictureWidth / sprite.Picture!.Size.X);
        // all of its way up and down, or the pin would go off and on beside a face
        var covered = Box.Around(new(0, height + Middle * Size + Hops.Height / 2), new(1, 1 + Hops.Height));
        pin.Add(new GivesWayToFaces
        {
            Covered = () => covered.Transform(mark.ToWorld), SortingOrder = order, LeavesTalkAt = cabinet,
            Show = alpha =>
            {
                back.Tint = sprite.Tint = Color.White.WithAlpha(alpha);
                pin.Layer = alpha > 0.5f ? FloorLayers.Things : FloorLayers.Hidden;
            },
        });
        return mark;
    }

    /// <summary>The icon of a cabinet's game, or of the room if it has several.</summary>
    static string IconOf(CabinetType cabinet) => cabinet switch
    {
        CabinetType.POOL => "goggles",
        _ => GameRecords.Find(cabinet)?.Icon ?? "video-game",
    };
}
