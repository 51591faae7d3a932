/*
 * Shows one tree as a picture card with a button, and raises OnSelected with that tree's data when
 * the button is clicked.
 */
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Panels;

/// <summary>A card that offers a tree. It ignores touches until it is enabled.</summary>
sealed class BonsaiCard(BonsaiData data) : Component
{
    public event Action<BonsaiData>? OnSelected;

    public static BonsaiCard AddTo(Node parent, BonsaiData data, Vector2 position, Vector2 size)
    {
        var card = parent.AddImage("ui/panels/card", position, size, name: "Card-" + data.Name).Node;
        // Takes no touches itself, so that they reach the card beneath, which has the button.
        var picture = card.AddImage(Art["card-" + data.Name], new(0, 4), size - new Vector2(46, 56));
        (picture.KeepsShape, picture.TakesTouches) = (true, false);
        card.Add<Button>();
        return card.Add(new BonsaiCard(data));
    }

    /// <summary>
    /// Pair each call with one of Disable: enabling twice would subscribe Select twice, and a
    /// single click would then report the tree twice.
    /// </summary>
    public void Enable() => Node.Require<Button>().Clicked += Select;

    public void Disable() => Node.Require<Button>().Clicked -= Select;

    void Select() => OnSelected?.Invoke(data);
}
