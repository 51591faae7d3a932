using Game.Reception.Activities;
using Game.Reception.Activities.Places;

namespace Game.Reception.Hub;

/// <summary>
/// Finds places where a doll can stop and be seen: not inside furniture or behind it, and not before or behind others. Who arrives or is
/// let go elsewhere comes to the nearest one.
/// </summary>
public sealed partial class FreePlaces : Component
{
    /// <summary>Half the width of a doll, in units.</summary>
    const float Half = 0.6f;

    /// <summary>The distance behind another doll at which most of a doll is seen.</summary>
    const float Behind = 2;

    /// <summary>How far beside the finger a doll may come down so that all of it is seen.</summary>
    const float Aside = 2;

    const int Tries = 100;

    /// <summary>Who and what is kept in sight like a doll: the visitors of the house, and the basket of a game on the floor.</summary>
    public List<Node> KeptInSight { get; } = [];

    /// <param name="who">The doll itself, which does not stand in its own way.</param>
    public bool IsFree(Vector2 feet, Node who) => !IsHidden(feet) && !IsCrowded(feet, who);

    /// <summary>True if somebody else stands right there, perhaps only to leave.</summary>
    public static bool IsTaken(Vector2 feet, Node who) => Others(who).Any(doll => Vector2.Distance(doll.WorldPosition, feet) < Half);

    /// <summary>
    /// True if a side of the view would cut the head of whoever rests at a place. Who only passes by there is soon seen whole.
    /// </summary>
    public static bool IsCutOff(ActivityTaker place) =>
        PlaceKinds.Find(place.TakerType) is { Leaving: not Leaving.WalksOn, HeadX: var head } && Camera.Main is { View: var view }
            && MathF.Abs(MathF.Abs(place.Node.WorldPosition.X + head - view.Center.X) - view.Width / 2) < Half;

    public bool IsCrowded(Vector2 feet, Node who) => Others(who).Concat(KeptInSight).Any(doll => IsInTheWay(doll, feet));

    static bool IsInTheWay(Node doll, Vector2 feet) =>
        MathF.Abs(doll.WorldPosition.X - feet.X) < 2 * Half && MathF.Abs(doll.WorldPosition.Y - feet.Y) < Behind;

    static IEnumerable<Node> Others(Node who) =>
        ScriptsController.Instance?.floorController.dolls.Select(doll => doll.Node).Where(doll => doll != who && doll.IsLive) ?? [];

    /// <summary>The place where an arriving doll is in full view: the given one, or else the nearest.</summary>
    /// <param name="allows">Moves a point to where feet may be.</param>
    public Vector2 Nearest(Vector2 place, Node who, Func<Vector2, Vector2> allows)
    {
        // Masters stroll off again, so only somebody who arrives has to keep clear of them.
        var masters = ScriptsController.Instance?.floorController.GetAllMasters() ?? [];
        bool IsInSight(Vector2 spot) => IsFree(spot, who) && !masters.Any(master => IsInTheWay(master.Node, spot));
        return IsInSight(place) ? place : Around(place, allows).FirstOrDefault(IsInSight, InSight(place, allows));
    }

    /// <summary>The place where a doll is seen: the given one, or else the nearest.</summary>
    public Vector2 InSight(Vector2 place, Func<Vector2, Vector2> allows) =>
        IsHidden(place) ? Around(place, allows).FirstOrDefault(spot => !IsHidden(spot), place) : place;

    /// <summary>
    /// The place where a doll that was let go somewhere comes down in sight. If all of it were seen only far beside the finger, face and
    /// hands are enough, as behind the stools of a bar.
    /// </summary>
    public Vector2 Below(Vector2 place, Func<Vector2, Vector2> allows)
    {
        var seen = InSight(place, allows);
        return MathF.Abs(seen.X - place.X) <= Aside && !HidesHands(seen) ? seen
            : Around(place, allows).FirstOrDefault(spot => !HidesHands(spot), seen);
    }

    /// <summary>Places around a point, the nearest first.</summary>
    static IEnumerable<Vector2> Around(Vector2 place, Func<Vector2, Vector2> allows)
    {
        const float far = 5, step = 0.25f;
        return from x in Enumerable.Range((int)(-far / step), (int)(2 * far / step) + 1)
               from y in Enumerable.Range((int)(-far / step), (int)(2 * far / step) + 1)
               let way = step * new Vector2(x, y)
               orderby way.LengthSquared()
               select allows(place + way);
    }

    /// <summary>Draws places until one is free, and returns the last one if none is.</summary>
    public Vector2 Find(Func<Vector2> draw, Node who)
    {
        var place = draw();
        for (var i = 1; i < Tries && !IsFree(place, who); i++) place = draw();
        return place;
    }
}
