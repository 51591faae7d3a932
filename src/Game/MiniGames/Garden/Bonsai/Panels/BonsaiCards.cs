/*
 * Lays out one card for each tree and shows or hides them together. The cards are hidden at the
 * start, come in with ShowSelectionCanvas and go with HideSelectionCanvas, which ends by switching
 * the node off.
 */
namespace Game.MiniGames.Garden.Bonsai.Panels;

/// <summary>The cards from which the child chooses a tree.</summary>
sealed class BonsaiCards : Component
{
    const float FadeSeconds = 0.5f;

    static readonly Vector2 size = new(432, 500);

    ShowHideButtonsController buttons = null!;
    AlphaGroup group = null!;

    public IReadOnlyList<BonsaiCard> Cards { get; private set; } = [];

    public static BonsaiCards AddTo(Node canvas)
    {
        var node = canvas.AddFilling("BonsaiCards").Node;
        node.Add<MakesNothing>();
        // A step is 432 + 14 = 446, so three cards stand at -446, 0 and 446. The i - 1 centres a
        // row of exactly three.
        var cards = BonsaiData.All.Select((data, i) => BonsaiCard.AddTo(node, data, new((i - 1) * (size.X + 14), 0), size)).ToArray();
        return node.Add(new BonsaiCards
        {
            Cards = cards, buttons = new([.. cards.Select(card => card.Node)]),
            group = node.Add(new AlphaGroup { Interactable = false })
        });
    }

    protected override void OnStart() => buttons.HideAllButtonsImmediate();

    public async Task ShowSelectionCanvas()
    {
        (group.Alpha, group.BlocksTouches, group.Interactable) = (1, true, true);
        await buttons.ShowAllButtons();
    }

    public async Task HideSelectionCanvas()
    {
        // The steps are awaited in turn, because switching the node off earlier would cut the
        // animations short.
        await buttons.HideAllButtons();
        await Tween.Value(1, 0, FadeSeconds, alpha => group.Alpha = alpha).BoundTo(Node);
        Node.Active = false;
    }
}
