using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Hub.Transition;

namespace Game.Reception.Seasons;

/// <summary>
/// A feast's games begin at places that are there all year. During the feast these places wear the game's picture, and the feast's
/// decoration leads there.
/// </summary>
static class FeastGames
{
    /// <summary>The picture of the feast's game that begins at this cabinet today; null if there is none.</summary>
    public static string? PictureFor(CabinetType cabinet)
    {
        var feast = EventsDataProvider.GetCurrentEvent();
        var picture = !feast.HasContent ? null : cabinet switch
        {
            CabinetType.FRESH_BAR => TransitionRoom.All.SelectMany(room => room.Games).FirstOrDefault(game => game.Feast == feast)?.Picture,
            CabinetType.CREATE_ACCESSORY => $"{feast.Pack}/accessories/sign",
            _ => null,
        };
        return picture != null && Picture.Exists(picture) ? picture : null;
    }

    /// <summary>
    /// Leads the view to the feast's game, like a tap on its pin. Nothing happens on floors where none of these games begins.
    /// </summary>
    public static void ShowWay() => World.Scene!.Root.AllBelow<GamePin>(inactiveToo: false)
        .FirstOrDefault(pin => pin.Node.GetInParents<ActivityTaker>() is { } place && PictureFor(place.CabinetType) != null)?.Action(null);
}
