/*
 * Builds an essence bottle with a draggable pipette, and plays the steps that bring one tinted
 * drop to the bowl. ShowPipetteFromBottle fills the pipette and lifts it out, PipetteDropEssence
 * empties it over the bowl, and HidePipette shrinks it away. Build must run before these, since it
 * makes the nodes they move. Once lifted, the pipette hangs on the parent of the bottle's node, as
 * the drop does, so neither is a child of the bottle then.
 */
using static Game.MiniGames.Workshops.Cosmetics.CosmeticsCreationCoreIndents;

namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>A bottle of essence with its pipette, which lets one drop fall.</summary>
sealed class EssenceIngredient() : CosmeticIngredient(CosmeticIngredientType.EssentialOil)
{
    const float MoveTime = 0.5f, TurnTime = 0.3f, Up = 2.4f, OverBowl = 1.9f;

    static readonly Vector2 inBottle = art.Point("essence-back", "stick");

    /// <summary>
    /// Index 0 is the liquid in the bottle and 1 that in the pipette. Other methods hide and show 1
    /// by its index, so Build must add them in this order.
    /// </summary>
    readonly List<Sprite> essences = [];
    Particles change = null!;
    LiquidDrop drop = null!;

    public DragToZone PipetteDragToZone { get; private set; } = null!;

    public Node Pipette { get; private set; } = null!;

    protected override void Build()
    {
        art.Put(Node, "essence-back");
        essences.Add(art.Put(Node, "essence-liquid", order: CosmeticsDepth.Tools + 1));
        art.Put(Node, "essence-front", order: CosmeticsDepth.Tools + 2);
        change = Node.Add("Change", new(0, 0.6f)).Add(new Particles(Effects.Puff, CosmeticsDepth.Effects) { StartsByItself = false });
        Pipette = Node.Add("Pipette", inBottle);
        Pipette.Add(new SortingGroup { SortingOrder = CosmeticsDepth.Tools });
        Pipette.Add(new BoxCollider(1.4f, 2.8f) { Offset = new(0, 1.3f) });
        essences.Add(art.Put(Pipette, "pipette-liquid"));
        art.Put(Pipette, "pipette", order: 1);
        PipetteDragToZone = DragToZone.AddTo(Pipette);
        PipetteDragToZone.DragNDrop.KeepsGrip = true;
        var falling = Node.Parent!.Add("Drop");
        falling.Scale = new(0.8f);
        falling.Add(new Sprite("effects/drop", CosmeticsDepth.InBowl));
        drop = falling.Add<LiquidDrop>();
        essences[1].Node.Active = false;
    }

    public void SetEssenceColor(Color color)
    {
        // Keeps each picture's own alpha: a liquid at 0.6 stays at 0.6 in the new colour.
        foreach (var essence in essences) essence.Tint = color.WithAlpha(essence.Tint.A);
        drop.SetColor(color);
        change.Tint = color;
        change.Play();
    }

    /// <summary>Moves the full pipette out of the bottle.</summary>
    public async Task ShowPipetteFromBottle()
    {
        // Undoes the last use, which left the pipette under the parent node and, after
        // HidePipette, at scale 0. The place inBottle is local to the bottle, so the parent must
        // be set first.
        Pipette.SetParent(Node);
        (Pipette.Position, Pipette.Rotation, Pipette.Scale) = (inBottle, 0, Vector2.One);
        AudioController.PlaySound("cosmetics-pipette");
        essences[1].Node.Active = true;
        await Pipette.MoveLocalTo(new(0, Up), MoveTime).With(Ease.InOutSine);
        Pipette.SetParent(Node.Parent);
    }

    public async Task PipetteDropEssence(BowlCosmetics bowl)
    {
        await Pipette.MoveTo(bowl.InMixture(default) + new Vector2(0, OverBowl), MoveTime).With(Ease.InOutSine);
        await Pipette.PunchScale(new Vector2(0.15f, -0.12f), TurnTime, vibrato: 1);
        essences[1].Node.Active = false;
        drop.Node.WorldPosition = Pipette.WorldPosition - new Vector2(0, 0.15f);
        await drop.AppearAndMoveDown(DropsYEndPosition);
    }

    public Tween HidePipette() => Pipette.ScaleTo(0, TurnTime);
}
