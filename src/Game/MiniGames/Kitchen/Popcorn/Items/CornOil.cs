/*
 * Carries the oil bottle through its step: it starts hidden to the right, slides in by its
 * Retractable, is dragged by DragToZone and emptied by Pour. Pour moves the bottle, runs the spout
 * and tells the pot when to show oil.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Items;

/// <summary>The bottle of oil. Its node is at its middle.</summary>
sealed class CornOil : Component
{
    const float AnglePour = 118, RotateDuration = 0.5f, Above = 0.5f;

    static readonly StageArt art = CookingPopCornScene.Art;

    Spout spout = null!;

    public required RetractableGameObject Retractable { get; init; }
    public required DragToZone DragToZone { get; init; }

    public static CornOil AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("CornOil", at);
        node.Add(new SortingGroup { SortingOrder = PopcornDepth.Carried });
        node.Add(new BoxCollider(1.8f, 4.2f));
        art.Put(node, "oil", order: 1);
        var drag = DragToZone.AddTo(node);
        node.Add(new DraggableShadow(art.Put(node, "oil-shadow")));
        return node.Add(new CornOil { Retractable = node.WaitOutside(new(10, 0), 0.6f), DragToZone = drag });
    }

    protected override void OnCreate() =>
        spout = Node.Add("Spout", art.Point("oil", "spout")).Add(new Spout { Color = Color.Hex("#FFC93C"), Width = 0.17f });

    /// <summary>Tips the bottle over the pot, pours and puts it upright again.</summary>
    public async Task Pour(CornPot pot)
    {
        // The node turns about its middle, so the mouth's offset is turned first; subtracting it
        // below brings the tipped mouth, not the node, over the pour point.
        var mouth = art.Point("oil", "spout").Turned(AnglePour);
        Run(async () =>
        {
            // Equals the 0.3 s move plus the 0.5 s turn awaited below, so the stream starts once
            // the bottle is fully tipped. Change these times together.
            await Delay.Seconds(0.8f);
            spout.Open(pot.Node, PopcornDepth.Grains, () => pot.Node.WorldPosition.Y + 1.8f);
            pot.AddOil(1.5f);
        });
        await Node.MoveTo(pot.TargetToPour.Node.WorldPosition + new Vector2(0, Above) - mouth, 0.3f);
        await Node.TurnTo(AnglePour, RotateDuration).With(Ease.InOutSine);
        await Delay.Seconds(2);
        spout.Close();
        await Delay.Seconds(0.3f);
        // Not awaited, so the caller can slide the bottle out while it still turns upright.
        Node.TurnTo(0, RotateDuration).With(Ease.InOutSine);
    }
}
