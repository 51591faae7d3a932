using Game.Reception.Halls;
using Game.Reception.Visitors;

namespace Game.Reception.Hub;

/// <summary>Where somebody can stop and be seen: not inside furniture or behind it, and not before or behind others.</summary>
public sealed class FreePlaces : Component
{
    /// <summary>Half the width of a doll, how deep furniture is, and how much of a doll may be hidden, in units.</summary>
    const float Half = 0.6f, Deep = 0.35f, Hidden = 0.8f;

    /// <summary>Pictures are a little wider than what they show.</summary>
    const float Rim = 0.12f;

    const int Tries = 30;

    /// <summary>Everything that stands on the floor: its outline, and the height of its foot.</summary>
    (Box Outline, float Foot)[] Furniture => field ??= [.. Node.Scene!.Root.AllBelow<Sprite>()
        .Where(sprite => sprite.SortingOrder == Depth.At(sprite.Node.WorldPosition.Y) && sprite.Node.GetInParents<SortingGroup>() == null)
        .Select(sprite => (sprite.WorldBounds, sprite.Node.WorldPosition.Y))];

    /// <param name="who">Does not stand in its own way.</param>
    public bool IsFree(Vector2 feet, Node who)
    {
        foreach (var (outline, foot) in Furniture)
        {
            var rim = outline.Width * Rim;
            if (feet.X + Half < outline.Min.X + rim || feet.X - Half > outline.Max.X - rim) continue;
            if (foot < feet.Y ? outline.Max.Y > feet.Y + Hidden || feet.Y - foot < Deep : foot - feet.Y < Deep) return false;
        }
        return ScriptsController.Instance?.floorController.dolls.Any(doll => IsInTheWay(doll, feet, who)) != true;
    }

    static bool IsInTheWay(PersonageController doll, Vector2 feet, Node who) =>
        doll.Node != who && doll.Node.IsLive && MathF.Abs(doll.Node.WorldPosition.X - feet.X) < 2 * Half && MathF.Abs(doll.Node.WorldPosition.Y - feet.Y) < 1.5f;

    /// <summary>One of many places that is free; the last one if none is.</summary>
    public Vector2 Find(Func<Vector2> draw, Node who)
    {
        var place = draw();
        for (var i = 1; i < Tries && !IsFree(place, who); i++) place = draw();
        return place;
    }
}
