namespace Common.Kit.Recipes;

/// <summary>
/// Something that is used up in one step: it comes onto the stage, is carried to its place, tips out there and leaves again. A spoon of
/// sugar, a pack of milk, a bucket of ice.
/// </summary>
public sealed class Ingredient : Component
{
    const float MoveSeconds = 1;

    static readonly SoundData moveSound = new("SFX_whoosh_1", 0.7f);

    Vector2 size = Vector2.One;

    public DragToZone DragToZone => field ??= Node.Require<DragToZone>();

    /// <summary>Where it waits to be taken, and where it waits before and after, out of sight. In the world.</summary>
    public required Vector2 ShowPosition { get; init; }
    public required Vector2 HidePosition { get; init; }

    /// <summary>From its place to where it stands while it tips out.</summary>
    public Vector2 PourOffset { get; init; }

    /// <summary>From its middle to the lip that is to be over the place when it is tipped; the offset then counts from there.</summary>
    public Vector2? Mouth { get; init; }

    /// <summary>Degrees counter-clockwise.</summary>
    public float PourAngle { get; init; } = 100;

    /// <summary>
    /// A light thing: it tips in half a second, and is gone with a pop when it is empty. A heavy one goes back to where it came from.
    /// </summary>
    public bool IsLight { get; init; }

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

    protected override void OnCreate() => size = Node.Scale;

    public async Task Show()
    {
        Node.Scale = size;
        Node.Active = true;
        AudioLauncher.PlaySound(moveSound);
        await MoveTo(ShowPosition);
        AudioLauncher.PlaySound(moveSound);
    }

    /// <param name="empty">What happens while it is tipped.</param>
    public async Task PourAt(Vector2 place, Func<Task> empty)
    {
        await MoveOver(place);
        await TipOut(empty);
    }

    /// <summary>To where it will tip out into that place.</summary>
    public Task MoveOver(Vector2 place)
    {
        var mouth = ((Mouth ?? default) * size).Turned(PourAngle);
        return MoveTo(place + PourOffset - mouth);
    }

    /// <inheritdoc cref="PourAt"/>
    public async Task TipOut(Func<Task> empty)
    {
        await Node.TurnTo(PourAngle, IsLight ? 0.5f : MoveSeconds).With(IsLight ? Ease.InOutBack : Ease.InSine);
        await empty();
        await Node.TurnTo(0, IsLight ? 0.5f : MoveSeconds).With(IsLight ? Ease.InSine : Ease.OutSine);
    }

    public async Task Hide()
    {
        if (IsLight)
        {
            await Node.PopAway();
            Node.WorldPosition = HidePosition;
        }
        else
        {
            await MoveTo(HidePosition);
            Node.Active = false;
        }
    }

    async Task MoveTo(Vector2 place) => await Node.MoveTo(place, MoveSeconds).With(Ease.InOutSine);
}
