using Game.Reception.Halls;
using Game.Reception.Salon;

namespace Game.Reception.Hub;

/// <summary>The rules about furniture: what it hides of a doll, on which side one passes it, and how far feet may go.</summary>
public sealed partial class FreePlaces
{
    /// <summary>How deep furniture is, and how much of a doll may be hidden, in units.</summary>
    const float Deep = 0.35f, Hidden = 0.8f;

    /// <summary>The height above a doll's feet at which it uses things.</summary>
    const float Hands = 1.9f;

    /// <summary>
    /// How much of a walking doll may be hidden where there is another way, and how much more makes the doll turn fully, in units.
    /// </summary>
    const float Covered = 0.2f, Gentle = 0.3f;

    /// <summary>The room that a doll needs before furniture if it only walks past.</summary>
    const float Step = 0.1f;

    /// <summary>The share of a picture's width at each side that is empty.</summary>
    const float Rim = 0.12f;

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
    /// <param name="hands">The height of the hands above the feet.</param>
    public bool HidesHands(Vector2 feet, float hands = Hands) => Array.Exists(Furniture, piece =>
        piece.Foot < feet.Y && piece.Outline.Max.Y > feet.Y + hands && IsBeside(piece.Outline, feet.X));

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
}
