namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// Lets the machines roll in one after the other, meet in the middle and spread to their places. Then the one for which the player has a
/// ball, or else the first, can be used.
/// </summary>
sealed class BannersPreviewAnimation : Component
{
    const float DelayToCenterMovement = 0.05f, TweenDuration = 0.7f, SpawnPoint = 1900;

    public required ScrollSnapping Scroll { get; init; }

    protected override void OnStart()
    {
        var banners = Scroll.Banners;
        var active = banners.FirstOrDefault(banner => BannersStash.GetFromStashNumber(banner.Rarity) > 0) ?? banners[0];
        var middle = active.Node.Position;
        Scroll.Content.X = Scroll.RestOf(active);
        Scroll.Node.Require<Image>().TakesTouches = false;
        var sequence = new Sequence().BoundTo(Node);
        for (var i = 0; i < banners.Count; i++)
        {
            var node = banners[i].Node;
            var rest = node.Position;
            node.Position = middle + new Vector2(SpawnPoint, 0);
            sequence.Insert(i * DelayToCenterMovement, node.MoveLocalTo(middle, TweenDuration));
            sequence.Insert(TweenDuration + banners.Count * DelayToCenterMovement, node.MoveLocalTo(rest, TweenDuration));
        }
        active.Node.SiblingIndex = banners.Count - 1; // in front of the others while they stand together
        AudioController.PlaySound("sfx_whoosh");
        sequence.OnDone(() =>
        {
            Scroll.Node.Require<Image>().TakesTouches = true;
            Scroll.Use(active);
        });
    }
}
