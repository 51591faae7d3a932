/*
 * Builds a sidekick's card with a face and a back, and shows, hides or turns these. Make creates
 * both sides without choosing one, so its caller follows with SetFace or SetBack. These switch at
 * once, whereas FlipToFace and FlipToBack animate the turn. Both ways share the running tween, and
 * each kills it before it changes the card.
 */
namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// The card of one sidekick. Its face shows the thing that it opens, and the sign of the game to which that belongs. A tick tells that the
/// player had it before, won or bought.
/// </summary>
sealed class ItemView : Component
{
    public static readonly Vector2 Size = new(112, 138);

    const float HalfTurn = 0.14f;

    static readonly Color silhouette = Color.Hex("#3B1D63");

    Node turner = null!, face = null!, back = null!;
    Image thing = null!;
    Tween? turn;

    public required int ID { get; init; }

    public bool IsFace => face.Active;

    public static ItemView Make(Node parent, int id, Vector2 place, float scale)
    {
        // The id must be known to SidekickSystem, and the item's game to GameRecords, since
        // neither lookup is checked for null.
        var item = SidekickSystem.GetItemInfo(id)!;
        var node = parent.AddFrame("Card" + id, place, Size).Node;
        node.Scale = new(scale);
        // A node of its own for the turn, so that flips don't disturb the scale that other classes
        // animate on the card itself.
        var turner = node.AddFrame("Turner", size: Size).Node;
        var rarity = item.Rarity.ToString().ToLowerInvariant();
        var back = turner.AddImage(SidekickScene.Art["back-" + rarity], size: Size, name: "Back");
        var face = turner.AddImage("ui/roster/card-" + rarity, size: Size, name: "Face");
        var thing = face.Node.AddImage(item.Card ?? item.Thing, new(0, 8), new(86), name: "Thing");
        thing.KeepsShape = true;
        var sign = face.Node.AddImage("ui/panels/card", new(32, -42), new(42), name: "Game");
        sign.Node.AddImage(GameRecords.Find(item.Game)!.Picture, new(0, 1), new(25)).TakesTouches = false;
        var owned = face.Node.AddImage("ui/progress/badge-done", new(-38, 48), new(34), name: "Owned");
        // Decided once, at creation. A card already in the dome when its ball is bought therefore
        // gets no tick, although the purchase unlocks it before the reveal.
        owned.Node.Active = SidekickSystem.IsUnlocked(id) || ContentItem.IsItemBought(item.Thing);
        foreach (var image in (Image[])[back, face, thing, sign, owned]) image.TakesTouches = false;
        return node.Add(new ItemView { ID = id, turner = turner, face = face.Node, back = back.Node, thing = thing });
    }

    /// <summary>Sets whether only the thing's outline shows.</summary>
    public void SetHidden(bool hidden) => thing.Tint = hidden ? silhouette : Color.White;

    public void SetFace() => Show(isFace: true);

    public void SetBack() => Show(isFace: false);

    public void FlipToFace() => Flip(isFace: true);

    public void FlipToBack() => Flip(isFace: false);

    void Show(bool isFace)
    {
        turn?.Kill();
        // A turn that was killed halfway may have left the card narrow.
        turner.Scale = Vector2.One;
        (face.Active, back.Active) = (isFace, !isFace);
    }

    void Flip(bool isFace)
    {
        // Without a change of side there is nothing to turn. Otherwise the card narrows to no
        // width in 0.14 seconds, swaps its sides while neither can be seen, and widens again in
        // another 0.14.
        if (IsFace == isFace) return;
        turn?.Kill();
        turn = new Sequence().BoundTo(Node)
            .Append(turner.ScaleTo(new Vector2(0, 1.08f), HalfTurn).With(Ease.InSine))
            .Call(() => (face.Active, back.Active) = (isFace, !isFace))
            .Append(turner.ScaleTo(Vector2.One, HalfTurn).With(Ease.OutSine));
    }
}
