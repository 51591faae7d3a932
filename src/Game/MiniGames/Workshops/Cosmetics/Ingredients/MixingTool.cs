namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>
/// The spoon or the honey stick. It takes something out of its pack, is carried to the bowl and then stirs there. Its node is at its lower
/// tip.
/// </summary>
sealed class MixingTool : Component
{
    const float ShowTime = 0.45f, MoveTime = 0.4f, Above = 1.2f, Sunk = 0.55f;

    static readonly StageArt art = CosmeticsCreationScene.Art;

    /// <summary>The way from the honey stick's lower tip to the anchor of its pictures.</summary>
    public static readonly Vector2 HoneyOffset = -KitchenEffects.Art.Point("dipper", "tip");

    SortingGroup group = null!;
    Node surface = null!;
    Mask below = null!;

    public DragToZone DragToZone { get; private set; } = null!;

    /// <summary>The picture of the tool's load.</summary>
    public Sprite Load { get; private init; } = null!;

    /// <summary>The way from the tool's tip to where a hand takes it.</summary>
    public Vector2 Grip { get; private init; }

    /// <summary>The way from the finger to the tool's tip while it stirs.</summary>
    public Vector2 FromFinger => new(0, -0.5f);

    public static MixingTool AddSpoon(Node parent)
    {
        var spoon = Prepare(parent, "Spoon");
        art.Put(spoon, "spoon-back");
        var load = art.Put(spoon, "load-butter", art.Point("spoon-back", "load"), 1);
        art.Put(spoon, "spoon-front", order: 2);
        return Finish(spoon, load, art.Point("spoon-back", "grip"));
    }

    public static MixingTool AddHoneyStick(Node parent)
    {
        var (stick, kitchen) = (Prepare(parent, "HoneyStick"), KitchenEffects.Art);
        kitchen.Put(stick, "dipper", HoneyOffset);
        return Finish(stick, kitchen.Put(stick, "dipper-honey", HoneyOffset, 1), new(0, 2.2f));
    }

    static Node Prepare(Node parent, string name)
    {
        var node = parent.Add(name);
        node.Add(new SortingGroup { SortingOrder = CosmeticsDepth.Tools });
        node.Add(new BoxCollider(1.5f, 3.6f) { Offset = new(0, 1.7f) });
        return node;
    }

    static MixingTool Finish(Node node, Sprite load, Vector2 grip)
    {
        var drag = DragToZone.AddTo(node);
        drag.DragNDrop.KeepsGrip = true;
        var tool = node.Add(new MixingTool { Load = load, Grip = grip });
        tool.DragToZone = drag;
        return tool;
    }

    protected override void OnCreate()
    {
        group = Node.Require<SortingGroup>();
        surface = Node.Add("Surface", new(0, 3));
        below = surface.Add(Mask.Rectangle(new(2, 6), 0.45f));
        Node.Scale = default;
        Load.Node.Active = false;
    }

    /// <summary>Shows the full tool at once.</summary>
    public void Appear(Vector2 place)
    {
        (Node.WorldPosition, Node.Scale) = (place, Vector2.One);
        SetLoadAlpha(1);
        Load.Node.Active = true;
        Load.Node.PunchScale(0.25f, 0.4f, vibrato: 3);
    }

    public void SetLoadAlpha(float alpha) => Load.Tint = Load.Tint.WithAlpha(alpha);

    /// <summary>Shows the tool over the pack, into which it dips and from which it comes up full.</summary>
    /// <param name="pack">The place in the world where the tool dips in.</param>
    /// <param name="taken">Called while the tool is in the pack.</param>
    public async Task PickFrom(Vector2 pack, Action taken)
    {
        Node.WorldPosition = pack + new Vector2(0, Above);
        await Node.ScaleTo(1, ShowTime).With(Ease.OutBack);
        await Node.MoveTo(pack - new Vector2(0, 0.1f), MoveTime).With(Ease.InOutSine);
        SetLoadAlpha(1);
        Load.Node.Active = true;
        taken();
        Load.Node.PunchScale(0.25f, 0.4f, vibrato: 3);
        await Node.MoveTo(pack + new Vector2(0, Above), MoveTime).With(Ease.OutBack);
    }

    /// <summary>Moves the tool over the bowl and into the mixture, which hides its lower part.</summary>
    /// <param name="arrives">Called when the tool touches the mixture.</param>
    public async Task DipInto(BowlCosmetics bowl, Action arrives)
    {
        var place = bowl.InMixture(default);
        await Node.MoveTo(place + new Vector2(0, Above), MoveTime).With(Ease.InOutSine);
        (group.SortingOrder, group.Mask) = (CosmeticsDepth.InBowl, below);
        await Node.MoveTo(place, MoveTime / 2).With(Ease.InSine);
        arrives();
        surface.MoveLocalTo(new(0, 3 + Sunk), MoveTime / 2);
        await Node.MoveTo(place - new Vector2(0, Sunk), MoveTime / 2);
    }

    /// <summary>Puts the tool to a place of the world, where it stands in the mixture.</summary>
    public void StandAt(Vector2 place) => Node.WorldPosition = place - new Vector2(0, Sunk);

    /// <summary>Lifts the tool out of the bowl, and hides it.</summary>
    public async Task Hide()
    {
        surface.MoveLocalTo(new(0, 3), MoveTime);
        await Node.MoveTo(Node.WorldPosition + new Vector2(0, Above), MoveTime).With(Ease.InOutSine);
        group.Mask = null;
        await Node.ScaleTo(0, ShowTime).With(Ease.InBack);
        Load.Node.Active = false;
    }
}
