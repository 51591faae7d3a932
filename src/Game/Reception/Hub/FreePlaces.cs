using Game.Reception.Halls;

namespace Game.Reception.Hub;

/// <summary>Where somebody can stop and be seen: not inside furniture or behind it, and not before or behind others.</summary>
public sealed class FreePlaces : Component
{
    /// <summary>Half the width of a doll, how deep furniture is, and how much of a doll may be hidden, in units.</summary>
    const float Half = 0.6f, Deep = 0.35f, Hidden = 0.8f;

    /// <summary>So far behind another one, most of a doll is seen.</summary>
    const float Behind = 2;

    /// <summary>Who walks on is hidden less than that, where there is another way, and turns the less the less is missing.</summary>
    const float Covered = 0.2f, Gentle = 0.3f;

    /// <summary>Who only walks past needs no more room than this before furniture.</summary>
    const float Step = 0.1f;

    /// <summary>Pictures are a little wider than what they show.</summary>
    const float Rim = 0.12f;

    const int Tries = 30;

    /// <summary>Everything that stands on the floor: its outline, and the height of its foot.</summary>
    (Box Outline, float Foot)[] Furniture => field ??= [.. Node.Scene!.Root.AllBelow<Sprite>()
        .Where(sprite => sprite.SortingOrder == FloorDepth.At(sprite.Node.WorldPosition.Y)
            && sprite.Node.GetInParents<SortingGroup>() == null)
        .Select(sprite => (sprite.WorldBounds, sprite.Node.WorldPosition.Y))];

    /// <param name="who">Does not stand in its own way.</param>
    public bool IsFree(Vector2 feet, Node who) => !IsHidden(feet) && !IsCrowded(feet, who);

    /// <summary>Furniture is in the way, or before it.</summary>
    public bool IsHidden(Vector2 feet)
    {
        foreach (var (outline, foot) in Furniture)
        {
            if (!IsBeside(outline, feet.X)) continue;
            if (foot < feet.Y ? outline.Max.Y > feet.Y + Hidden || feet.Y - foot < Deep : foot - feet.Y < Deep) return true;
        }
        return false;
    }

    /// <summary>
    /// Where to turn so as not to be hidden by furniture: up to 1 further back, where it hides less, down to -1 before it.
    /// </summary>
    /// <param name="front">How far the floor comes forward.</param>
    public float WayPast(Vector2 feet, float front)
    {
        var way = 0f;
        foreach (var (outline, foot) in Furniture)
        {
            var (hidden, behind) = (outline.Max.Y - feet.Y - Covered, feet.Y - foot + Step);
            if (hidden <= 0 || behind <= 0 || !IsBeside(outline, feet.X)) continue;
            way += foot - Step < front || hidden < behind + Deep ? MathF.Min(1, hidden / Gentle) : -MathF.Min(1, behind / Gentle);
        }
        return Math.Clamp(way, -1, 1);
    }

    static bool IsBeside(Box outline, float x) =>
        x + Half >= outline.Min.X + outline.Width * Rim && x - Half <= outline.Max.X - outline.Width * Rim;

    /// <summary>Somebody stands right there, perhaps only to leave.</summary>
    public static bool IsTaken(Vector2 feet, Node who) => Others(who).Any(doll => Vector2.Distance(doll.WorldPosition, feet) < Half);

    static bool IsCrowded(Vector2 feet, Node who) =>
        Others(who).Any(doll => MathF.Abs(doll.WorldPosition.X - feet.X) < 2 * Half && MathF.Abs(doll.WorldPosition.Y - feet.Y) < Behind);

    static IEnumerable<Node> Others(Node who) =>
        ScriptsController.Instance?.floorController.dolls.Select(doll => doll.Node).Where(doll => doll != who && doll.IsLive) ?? [];

    /// <summary>Where somebody who arrives is in full view: right there, or else as near as possible.</summary>
    /// <param name="allows">Where feet may be.</param>
    public Vector2 Nearest(Vector2 place, Node who, Func<Vector2, Vector2> allows)
    {
        const float far = 5, step = 0.25f;
        if (IsFree(place, who)) return place;
        var around = from x in Enumerable.Range((int)(-far / step), (int)(2 * far / step) + 1)
                     from y in Enumerable.Range((int)(-far / step), (int)(2 * far / step) + 1)
                     let way = step * new Vector2(x, y)
                     orderby way.LengthSquared()
                     select allows(place + way);
        var near = around.ToArray();
        return near.Cast<Vector2?>().FirstOrDefault(spot => IsFree(spot!.Value, who))
            ?? near.Cast<Vector2?>().FirstOrDefault(spot => !IsHidden(spot!.Value)) ?? place;
    }

    /// <summary>One of many places that is free; the last one if none is.</summary>
    public Vector2 Find(Func<Vector2> draw, Node who)
    {
        var place = draw();
        for (var i = 1; i < Tries && !IsFree(place, who); i++) place = draw();
        return place;
    }
}
