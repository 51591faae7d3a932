/*
 * Shows a card that is built once, hidden, and used again for each gift. BallsAccrual calls Show
 * with the old number, ApplyNumber when the sparkle lands, and Hide at the end.
 */
namespace Game.MiniGames.Rewards.Daily;

/// <summary>A card with a ball, and the number of such balls that the player has.</summary>
sealed class ItemContainer : Component
{
    const float ScaleMultiplier = 1.1f, PulseSeconds = 0.15f, ShowSeconds = 0.3f;

    Label count = null!;

    public required RewardType RewardType { get; init; }

    public static ItemContainer AddTo(Node canvas, RewardType type, Vector2 place)
    {
        var card = canvas.AddImage("ui/panels/card", place, new(214), name: type + "Card");
        card.TakesTouches = false;
        // This reward serves only to look up the picture of the kind; its number isn't used.
        card.Node.AddImage(new Reward(type, 1).Picture, new(0, 26), new(138)).TakesTouches = false;
        var text = card.Node.AddLabel("", new(0, -58), 50, box: new(150, 60), name: "Count");
        card.Node.Active = false;
        return card.Node.Add(new ItemContainer { RewardType = type, count = text });
    }

    public void Show(int ballNumber)
    {
        SetNumber(ballNumber);
        Node.Active = true;
        // A Hide that is still running would shrink the card again and switch it off at its end.
        Node.KillTweens();
        Node.ScaleTo(1, ShowSeconds).From(default).With(Ease.OutBack);
        AudioController.PlaySound("sfx_plates_appearance");
    }

    /// <summary>
    /// The node is switched off only after it has shrunk, or the movement wouldn't be seen.
    /// </summary>
    public void Hide() => Node.ScaleTo(0, ShowSeconds).With(Ease.InBack).OnDone(() => Node.Active = false);

    void SetNumber(int number) => count.Text = $"x{number}";

    /// <summary>Changes the number with a small pulse.</summary>
    public void ApplyNumber(int number) => new Sequence().BoundTo(Node)
        .Append(count.Node.ScaleTo(ScaleMultiplier, PulseSeconds))
        .Call(() => SetNumber(number))
        .Append(count.Node.ScaleTo(1, PulseSeconds));
}
