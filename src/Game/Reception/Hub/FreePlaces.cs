using Game.Reception.Halls;
using Game.Reception.Salon;

namespace Game.Reception.Hub;

/// <summary>Finds places where a doll can stop and be seen: not inside furniture or behind it, and not before or behind others.</summary>
public sealed class FreePlaces : Component
{
    /// <summary>Half the width of a doll, how deep furniture is, and how much of a doll may be hidden, in units.</summary>
    const float Half = 0.6f, Deep = 0.35f, Hidden = 0.8f;

    /// <summary>The height above a doll's feet at which it uses things.</summary>
    const float Hands = 1.9f;

    /// <summary>The distance behind another doll at which most of a doll is seen.</summary>
    const float Behind = 2;

    /// <summary>
    /// How much of a walking doll may be hidden where there is another way, and how much more makes the doll turn fully, in units.
    /// </summary>
    const float Covered = 0.2f, Gentle = 0.3f;

    /// <summary>The room that a doll needs before furniture if it only walks past.</summary>
    const float Step = 0.1f;

    /// <summary>How far beside the finger a doll may come down so that all of it is seen.</summary>
    const float Aside = 2;

    /// <summary>The share of a picture's width at each side that is empty.</summary>
    const float Rim = 0.12f;

    const int Tries = 30;

    /// <summary>The outline of everything that stands on the floor, and the height of its foot.</summary>
    (Box Outline, float Foot)[] Furniture
    {
        get => field ??= [.. Node.Scene!.Root.AllBelow<Sprite>()
            .Where(sprite => sprite.SortingOrder == FloorDepth.At(sprite.Node.WorldPosition.Y)
                && sprite.Node.GetInParents<SortingGroup>() == null
                && sprite.Node.GetInParents<MasterBallController>() == null) // they stand only where no doll may go
            .SelectMany(sprite => WithCrown(sprite).Select(part => (part.WorldBounds, sprite.Node.WorldPosition.Y)))];
        set;
    }

    /// <summary>A piece of furniture, and its parts in front of it, such as the crown of a tree.</summary>
    static IEnumerable<Sprite> WithCrown(Sprite piece) => piece.Node.Children
        .Where(child => child.Get<SortingGroup>() == null).Select(child => child.Get<Sprite>()).OfType<Sprite>()
        .Where(part => part.SortingOrder > piece.SortingOrder).Prepend(piece);

    /// <summary>Adds what was put up when the dolls were already there.</summary>
    /// <param name="foot">The height of its foot.</param>
    public void Add(Box outline, float foot) => Furniture = [.. Furniture, (outline, foot)];

    /// <summary>The visitors of the house, who are no dolls of the floor.</summary>
    public List<Node> Visitors { get; } = [];

    /// <param name="who">The doll itself, which does not stand in its own way.</param>
    public bool IsFree(Vector2 feet, Node who) => !IsHidden(feet) && !IsCrowded(feet, who);

    /// <summary>True if furniture is at this place, or hides it.</summary>
    public bool IsHidden(Vector2 feet)
    {
        foreach (var (outline, foot) in Furniture)
        {
            if (!IsBeside(outline, feet.X)) continue;
            if (foot < feet.Y ? outline.Max.Y > feet.Y + Hidden || feet.Y - foot < Deep : foot - feet.Y < Deep) return true;
        }
        return false;
    }

    /// <summary>True if furniture hides what a doll at this place does with its hands and face.</summary>
    public bool HidesHands(Vector2 feet) => Array.Exists(Furniture, piece =>
        piece.Foot < feet.Y && piece.Outline.Max.Y > feet.Y + Hands && IsBeside(piece.Outline, feet.X));

    /// <summary>
    /// The nearest height at which a doll shows hands and face, if furniture hides them at this place, and if there is one between these two.
    /// It is on the side to which the doll turns anyway, if possible.
    /// </summary>
    public float? NearestInSight(Vector2 feet, float front, float back)
    {
        if (!HidesHands(feet)) return null;
        var isBehind = WayPast(feet, front) > 0;
        return Furniture.Where(piece => IsBeside(piece.Outline, feet.X))
            .SelectMany(piece => new[] { piece.Foot - Step, piece.Outline.Max.Y - Hands + Step })
            .Where(y => y >= front && y <= back && !HidesHands(feet with { Y = y }))
            .OrderBy(y => y > feet.Y != isBehind).ThenBy(y => MathF.Abs(y - feet.Y)).Select(y => (float?)y).FirstOrDefault();
    }

    /// <summary>
    /// The direction in which a doll should turn so that furniture doesn't hide it: up to 1 for further back, where less is hidden, down to
    /// -1 for before the furniture. Of several pieces, the one that would hide most of it decides.
    /// </summary>
    /// <param name="front">The y of the floor's front edge.</param>
    public float WayPast(Vector2 feet, float front)
    {
        var (way, most) = (0f, 0f);
        foreach (var (outline, foot) in Furniture)
        {
            var (hidden, behind) = (outline.Max.Y - feet.Y - Covered, feet.Y - foot + Step);
            if (hidden <= most || behind <= 0 || !IsBeside(outline, feet.X)) continue;
            most = hidden;
            way = foot - Step < front || hidden < behind + Deep ? MathF.Min(1, hidden / Gentle) : -MathF.Min(1, behind / Gentle);
        }
        return way;
    }

    /// <summary>
    /// How far to the front and back feet may go where they are, so that they don't cross the foot of furniture: whoever does is before it
    /// in one moment and behind it in the next.
    /// </summary>
    public (float Front, float Back) Lane(Vector2 feet)
    {
        var (front, back) = (float.NegativeInfinity, float.PositiveInfinity);
        foreach (var (outline, foot) in Furniture)
        {
            if (!IsBeside(outline, feet.X)) continue;
            if (foot < feet.Y) front = MathF.Max(front, foot);
            else back = MathF.Min(back, foot);
        }
        return (front, back);
    }

    static bool IsBeside(Box outline, float x) =>
        x + Half >= outline.Min.X + outline.Width * Rim && x - Half <= outline.Max.X - outline.Width * Rim;

    /// <summary>True if somebody else stands right there, perhaps only to leave.</summary>
    public static bool IsTaken(Vector2 feet, Node who) => Others(who).Any(doll => Vector2.Distance(doll.WorldPosition, feet) < Half);

    bool IsCrowded(Vector2 feet, Node who) => Others(who).Concat(Visitors).Any(doll => IsInTheWay(doll, feet));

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
