/*
 * Checks in each update whether its machine is in place in the scroller, and turns the cards one
 * after another when that changes.
 */
namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>Turns the cards of the machine in use to their faces, and those of all others to their backs.</summary>
sealed class ItemsViewFlipper : Component
{
    const float Delay = 0.1f;

    bool isFace;
    Sequence? flip;

    protected override void OnUpdate()
    {
        var isInPlace = Node.GetInParents<ScrollSnapping>()!.IsInPlace(Node.Require<Banner>());
        if (isInPlace && !isFace) FlipToFace();
        else if (!isInPlace && isFace) FlipToBack();
    }

    public void FlipToFace() => Flip(true);

    public void FlipToBack() => Flip(false);

    void Flip(bool toFace)
    {
        // Set at once, before any card has turned, so that the next update doesn't start the same
        // flip again.
        isFace = toFace;
        flip?.Kill();
        flip = new Sequence().BoundTo(Node);
        var cards = Node.Require<Banner>().ItemViews.ToArray();
        for (var i = 0; i < cards.Length; i++)
        {
            var card = cards[i];
            flip.Call(Delay * i, () =>
            {
                // The banner may have destroyed this card during the delay, as it does after a
                // shuffle.
                if (!card.IsAlive) return;
                if (toFace) card.FlipToFace();
                else card.FlipToBack();
            });
        }
        if (toFace) AudioController.PlaySound("sfx_plates_appearance");
    }
}
