namespace Common.Kit.Kitchen;

/// <summary>
/// A spoon, a dipper or a scoop for ice cream. It takes something at a source, carries it, lets it go over its place, and can go again. Its
/// load is a picture of its own.
/// </summary>
public sealed class Scoop(Sprite load) : Component
{
    const float TakeSeconds = 0.3f, DropSeconds = 0.5f, Dip = 0.35f;

    readonly Vector2 loadSize = load.Node.Scale, loadPlace = load.Node.Position;

    /// <summary>The way from the node to the lip over which the load runs off.</summary>
    public Vector2 Lip { get; init; }

    /// <summary>The particles that run off the lip when the scoop is emptied; null if its load falls as a whole.</summary>
    public ParticleEffect? Grains { get; init; } = KitchenEffects.Grains;

    public string TakeSound { get; init; } = "kitchen-scoop";
    public string DropSound { get; init; } = "kitchen-sugar";

    public bool IsFull => load.Node.Active;

    /// <summary>The sprite of the load. Change its tint or its picture.</summary>
    public Sprite Load => load;

    protected override void OnCreate() => Lie();

    /// <summary>Adds a full spoon of sugar as an ingredient, which comes, is carried to its place and leaves.</summary>
    /// <param name="show">Where the spoon waits for the child.</param>
    /// <param name="hide">Where the spoon comes from and leaves to.</param>
    public static Scoop AddSugar(Node parent, Vector2 show, Vector2 hide, int order)
    {
        var scoop = AddTo(parent, KitchenEffects.Art, "spoon", "spoon-heap", order, new(3, 1.6f), handle: 1);
        KitchenEffects.Art.Put(scoop.Node, "spoon-shadow", order: -1);
        Ingredient.AddTo(scoop.Node, new()
        {
            ShowPosition = show, HidePosition = hide, Mouth = scoop.Lip, PourOffset = new(0, 0.4f), PourAngle = 62, IsLight = true,
        });
        scoop.Node.Add(new DraggableShadow(scoop.Node.Find("spoon-shadow")!.Require<Sprite>()));
        return scoop;
    }

    /// <summary>Adds a honey dipper. It is empty until <see cref="Take"/>.</summary>
    public static Scoop AddDipper(Node parent, Vector2 at, int order)
    {
        var dipper = AddTo(parent, KitchenEffects.Art, "dipper", "dipper-honey", order, new(1.2f, 3), isLoadInFront: true);
        dipper.Node.WorldPosition = at;
        dipper.Load.Node.Active = false;
        return dipper;
    }

    /// <param name="picture">The scoop's picture. Its notes need the point "tip".</param>
    /// <param name="load">The picture of the load.</param>
    /// <param name="touch">The size of the touch area.</param>
    /// <param name="isLoadInFront">Whether the load is drawn in front of the scoop and falls off as a whole.</param>
    /// <param name="handle">How much further the touch area reaches at the right, so that a child can also take the handle.</param>
    public static Scoop AddTo(Node parent, StageArt art, string picture, string load, int order, Vector2 touch, bool isLoadInFront = false,
        float handle = 0)
    {
        var node = parent.Add(picture);
        node.Add(new SortingGroup { SortingOrder = order });
        var heap = art.Put(node, load, order: isLoadInFront ? 2 : 0);
        art.Put(node, picture, order: 1);
        node.Add(new BoxCollider(touch.X + handle, touch.Y) { Offset = new(handle / 2, 0) });
        return node.Add(new Scoop(heap) { Lip = art.Point(picture, "tip"), Grains = isLoadInFront ? null : KitchenEffects.Grains });
    }

    /// <summary>Dips the scoop into its source, from which it comes up full.</summary>
    /// <param name="color">The colour of the load; null keeps the last one.</param>
    public async Task Take(Color? color = null)
    {
        if (color != null) load.Tint = color.Value;
        AudioController.PlaySound(TakeSound);
        await Node.MoveTo(Node.WorldPosition - new Vector2(0, Dip), TakeSeconds).With(Ease.InOutSine);
        load.Node.Active = true;
        Lie();
        load.Node.PunchScale(0.2f, 0.4f, vibrato: 3);
        await Node.MoveTo(Node.WorldPosition + new Vector2(0, Dip), TakeSeconds).With(Ease.OutBack);
    }

    /// <summary>Empties the scoop: the load runs off over the lip, or falls as a whole. Tip the scoop first.</summary>
    public async Task Drop()
    {
        var sound = AudioController.PlaySound(DropSound);
        if (Grains != null)
        {
            var grains = Node.Add("Grains", Lip).Add(new Particles(Grains, 4) { StartsByItself = false, Tint = load.Tint });
            grains.Ended += grains.Node.Destroy;
            grains.Play();
        }
        load.Node.MoveYTo(loadPlace.Y - 0.5f * loadSize.Y, DropSeconds).With(Ease.Linear);
        await load.Node.ScaleTo(0, DropSeconds).With(Ease.Linear);
        load.Node.Active = false;
        sound?.Stop(0.25f);
    }

    void Lie() => (load.Node.Scale, load.Node.Position) = (loadSize, loadPlace);
}
