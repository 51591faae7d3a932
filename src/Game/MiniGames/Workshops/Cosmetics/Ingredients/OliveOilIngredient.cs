/*
 * Builds a draggable bottle of olive oil and pours from it into the bowl. The pictures of bottle
 * and cork and the spout hang on an inner node at the bottle's middle, so only that node tilts,
 * while the outer one with shadow and collider stays upright. PourIntoMainBowl plays the whole
 * pour in sequence and ends with the bottle upright and corked, still over the bowl.
 */
using static Game.MiniGames.Workshops.Cosmetics.CosmeticsCreationCoreIndents;

namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>A bottle of olive oil. Its cork comes out, it tips, and the oil runs in a stream that ends with a drop.</summary>
sealed class OliveOilIngredient() : CosmeticIngredient(CosmeticIngredientType.OliveOil)
{
    const float MoveTime = 0.6f, TurnTime = 0.5f, CapTime = 0.3f, RunTime = 0.9f, Tilt = 118;

    /// <summary>The way from the bottle's foot to its middle, around which it turns, and where a hand takes it.</summary>
    public static readonly Vector2 Grip = art.Point("oil", "middle");

    /// <summary>
    /// Both are measured from the bottle's middle. Grip must stay declared above them, since static
    /// fields are initialised in the order of the text.
    /// </summary>
    static readonly Vector2 capOriginLocalPosition = art.Point("oil", "cap") - Grip, mouth = art.Point("oil", "mouth") - Grip;

    public static readonly Color Oil = Color.Hex("#E9BE2F");

    Node bottle = null!, cap = null!;
    Spout spout = null!;
    LiquidDrop drop = null!;

    public DragToZone DragToZone { get; private set; } = null!;

    protected override void Build()
    {
        art.Put(Node, "oil-shadow");
        bottle = Node.Add("Graphics", Grip);
        art.Put(bottle, "oil", -Grip, 1);
        cap = art.Put(bottle, "oil-cap", capOriginLocalPosition, 2).Node;
        spout = bottle.Add("Mouth", mouth).Add(new Spout { Width = 0.2f, Color = Oil, Sound = CosmeticsSounds.Oil });
        Node.Add(new BoxCollider(1.8f, 3.2f) { Offset = Grip });
        Node.Add(new DraggableShadow(Node.Find("oil-shadow")!.Require<Sprite>()));
        DragToZone = DragToZone.AddTo(Node);
        DragToZone.DragNDrop.KeepsGrip = true;
        var falling = Node.Parent!.Add("OilDrop");
        falling.Scale = new(0.7f);
        falling.Add(new Sprite("effects/drop", CosmeticsDepth.InBowl) { Tint = Oil });
        drop = falling.Add<LiquidDrop>();
    }

    /// <param name="landed">Called when the oil reaches the mixture.</param>
    public async Task PourIntoMainBowl(BowlCosmetics bowl, Action landed)
    {
        // The way from the middle to the mouth once the bottle is tilted. Taking this and Grip off
        // the target puts the tilted mouth, not the foot, 1.7 above the mixture.
        var lip = mouth.Turned(Tilt);
        await Node.MoveTo(bowl.InMixture(default) + new Vector2(0, 1.7f) - Grip - lip, MoveTime).With(Ease.InOutSine);
        AudioController.PlaySound("cosmetics-cork");
        // The cork is off after 0.3 s and the tilt takes 0.5 s; waiting for both keeps the stream
        // from starting early.
        await Task.WhenAll(MoveCap(capOriginLocalPosition + new Vector2(0.9f, 0.5f), -70),
            bottle.TurnTo(Tilt, TurnTime).With(Ease.InOutSine).AsTask());
        spout.Open(bowl.Node, CosmeticsDepth.InBowl, () => bowl.InMixture(default).Y);
        await Delay.Seconds(RunTime / 3);
        // Comes 0.3 s into the 0.9 s stream, so the caller can react while oil still runs.
        landed();
        await Delay.Seconds(RunTime * 2 / 3);
        spout.Close();
        // Must be read before the bottle turns back, because the spout moves with it.
        drop.Node.WorldPosition = spout.Node.WorldPosition;
        await drop.AppearAndMoveDown(OilDropYEndPosition);
        await Task.WhenAll(MoveCap(capOriginLocalPosition, 0), bottle.TurnTo(0, TurnTime).With(Ease.InOutSine).AsTask());
    }

    Task MoveCap(Vector2 to, float angle) => Task.WhenAll(cap.MoveLocalTo(to, CapTime).AsTask(), cap.TurnTo(angle, CapTime).AsTask());
}
