using Game.Kit.Dragging;

namespace Game.Kit.Recipes;

/// <summary>
/// Something that is used up in one step: it comes onto the stage, is carried to its place, tips out there and leaves again. A spoon of
/// sugar, a pack of milk, a bucket of ice.
/// </summary>
public sealed class Ingredient : Component
{
    const float MoveSeconds = 1;

    public DragToZone DragToZone => field ??= Node.Require<DragToZone>();

    /// <summary>Where it waits to be taken, and where it waits before and after, out of sight. In the world.</summary>
    public required Vector2 ShowPosition { get; init; }
    public required Vector2 HidePosition { get; init; }

    /// <summary>From its place to where it stands while it tips out.</summary>
    public Vector2 PourOffset { get; init; }

    /// <summary>Degrees counter-clockwise.</summary>
    public float PourAngle { get; init; } = 100;

    /// <summary>From its middle to where the helping hand takes it.</summary>
    public Vector2 Grip { get; init; }

    /// <summary>Makes a node with a picture or collider one that can be carried.</summary>
    public static Ingredient AddTo(Node item, Ingredient settings)
    {
        DragToZone.AddTo(item);
        item.WorldPosition = settings.HidePosition;
        item.Active = false;
        return item.Add(settings);
    }

    public async Task Show()
    {
        Node.Active = true;
        await MoveTo(ShowPosition);
    }

    /// <param name="empty">What happens while it is tipped.</param>
    public async Task PourAt(Vector2 place, Func<Task> empty)
    {
        await MoveTo(place + PourOffset);
        await Node.TurnTo(PourAngle, MoveSeconds).With(Ease.InSine);
        await empty();
        await Node.TurnTo(0, MoveSeconds).With(Ease.OutSine);
    }

    public async Task Hide()
    {
        await MoveTo(HidePosition);
        Node.Active = false;
    }

    async Task MoveTo(Vector2 place) => await Node.MoveTo(place, MoveSeconds).With(Ease.InOutSine);
}
