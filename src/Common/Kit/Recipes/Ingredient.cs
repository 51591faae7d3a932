namespace Common.Kit.Recipes;

/// <summary>
/// Something that is used up in one step, such as a spoon of sugar, a pack of milk or a bucket of ice. It comes onto the stage, is carried
/// to its place, tips out there and leaves again.
/// </summary>
public sealed class Ingredient : Component
{
    const float MoveSeconds = 1;

    /// <summary>The sound of a thing that comes or goes by itself.</summary>
    public static readonly SoundData MoveSound = new("SFX_whoosh_1", 0.7f);

    Vector2 size = Vector2.One;

    public DragToZone DragToZone => field ??= Node.Require<DragToZone>();

    /// <summary>The place where it waits to be taken, and the hidden place where it waits before and after, both in the world.</summary>
    public required Vector2 ShowPosition { get; init; }
    public required Vector2 HidePosition { get; init; }

    /// <summary>The way from the target place to where the ingredient stands while it tips out.</summary>
    public Vector2 PourOffset { get; init; }

    /// <summary>
    /// The way from the ingredient's middle to its lip. If it is set, the lip is brought over the place when the ingredient is tipped, and
    /// <see cref="PourOffset"/> counts from the lip.
    /// </summary>
    public Vector2? Mouth { get; init; }

    /// <summary>The angle at which the ingredient tips out, in degrees counter-clockwise.</summary>
    public float PourAngle { get; init; } = 100;

    /// <summary>
    /// Whether the ingredient is light: it then tips in half a second, and vanishes with a pop when it is empty. A heavy one returns to
    /// where it came from.
    /// </summary>
    public bool IsLight { get; init; }

    /// <summary>The way from the ingredient's middle to where the helping hand takes it.</summary>
    public Vector2 Grip { get; init; }

    /// <summary>Turns a node with a picture or collider into an ingredient that can be carried.</summary>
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
        AudioLauncher.PlaySound(MoveSound);
        await MoveTo(ShowPosition);
        AudioLauncher.PlaySound(MoveSound);
    }

    /// <param name="empty">Runs while the ingredient is tipped.</param>
    public async Task PourAt(Vector2 place, Func<Task> empty)
    {
        await MoveOver(place);
        await TipOut(empty);
    }

    /// <summary>Moves the ingredient to where it can tip out into that place.</summary>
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
