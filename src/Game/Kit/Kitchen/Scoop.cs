using Game.Kit.Dragging;
using Game.Kit.Recipes;

namespace Game.Kit.Kitchen;

/// <summary>
/// A spoon, a dipper, a scoop for balls: it takes something at a source, carries it, lets it go over its place, and can go again. What it
/// carries is a picture of its own on it.
/// </summary>
public sealed class Scoop(Sprite load) : Component
{
    const float TakeSeconds = 0.3f, DropSeconds = 0.5f, Dip = 0.35f;

    readonly Vector2 loadSize = load.Node.Scale, loadPlace = load.Node.Position;

    /// <summary>Where things leave it, from its node.</summary>
    public Vector2 Lip { get; init; }

    /// <summary>What runs off its lip when it is emptied; none for things that fall as a whole.</summary>
    public ParticleEffect? Grains { get; init; } = KitchenEffects.Grains;

    public string TakeSound { get; init; } = "kitchen-scoop";
    public string DropSound { get; init; } = "kitchen-sugar";

    public bool IsFull => load.Node.Active;

    /// <summary>What lies on it: its colour, or another picture.</summary>
    public Sprite Load => load;

    protected override void OnCreate() => Lie();

    /// <summary>A full spoon of sugar that is an ingredient: it comes, is carried to its place and leaves.</summary>
    /// <param name="show">Where it waits for the child.</param>
    /// <param name="hide">Where it comes from.</param>
    public static Scoop AddSugar(Node parent, Vector2 show, Vector2 hide, int order)
    {
        var scoop = AddTo(parent, KitchenEffects.Art, "spoon", "spoon-heap", order, new(3, 1.6f));
        KitchenEffects.Art.Put(scoop.Node, "spoon-shadow", order: -1);
        Ingredient.AddTo(scoop.Node, new()
        {
            ShowPosition = show, HidePosition = hide, Mouth = scoop.Lip, PourOffset = new(0, 0.4f), PourAngle = 62, IsLight = true,
        });
        scoop.Node.Add(new DraggableShadow(scoop.Node.Find("spoon-shadow")!.Require<Sprite>()));
        return scoop;
    }

    /// <summary>A honey dipper. It waits empty until it <see cref="Take"/>s some.</summary>
    public static Scoop AddDipper(Node parent, Vector2 at, int order)
    {
        var dipper = AddTo(parent, KitchenEffects.Art, "dipper", "dipper-honey", order, new(1.2f, 3), isLoadInFront: true);
        dipper.Node.WorldPosition = at;
        dipper.Load.Node.Active = false;
        return dipper;
    }

    /// <param name="picture">Notes its "tip".</param>
    /// <param name="load">The picture of what lies on it.</param>
    /// <param name="touch">How large it is for a finger.</param>
    /// <param name="isLoadInFront">True for what sticks to it from outside: it falls as a whole.</param>
    public static Scoop AddTo(Node parent, StageArt art, string picture, string load, int order, Vector2 touch, bool isLoadInFront = false)
    {
        var node = parent.Add(picture);
        node.Add(new SortingGroup { SortingOrder = order });
        var heap = art.Put(node, load, order: isLoadInFront ? 2 : 0);
        art.Put(node, picture, order: 1);
        node.Add(new BoxCollider(touch.X, touch.Y));
        return node.Add(new Scoop(heap) { Lip = art.Point(picture, "tip"), Grains = isLoadInFront ? null : KitchenEffects.Grains });
    }

    /// <summary>It dips into its source and comes up full.</summary>
    /// <param name="color">Of what it takes; as before if there is none.</param>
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

    /// <summary>What lies on it runs off over its lip, or falls as a whole. Tip it first.</summary>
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
