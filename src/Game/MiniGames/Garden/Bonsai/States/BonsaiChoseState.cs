/*
 * Shows the cards, waits until one is selected, and turns its data into Stage.Tree. Later steps
 * use Stage.Tree without a null check, so it must be set before this step ends.
 */
using Game.MiniGames.Garden.Bonsai.Tree;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>Lets the child choose a tree from three cards. The tree then stands in the pot, still invisible.</summary>
sealed class BonsaiChoseState(BonsaiStage stage) : BonsaiState(stage)
{
    protected override async Task Play()
    {
        await Until(Stage.Cards.ShowSelectionCanvas());
        BonsaiData? chosen = null;
        void Choose(BonsaiData data)
        {
            chosen = data;
            // The first choice disables and unsubscribes all the cards, so a second tap can't
            // replace it.
            foreach (var card in Stage.Cards.Cards)
            {
                card.Disable();
                card.OnSelected -= Choose;
            }
        }
        foreach (var card in Stage.Cards.Cards)
        {
            card.OnSelected += Choose;
            card.Enable();
        }
        Stage.Hints.StartTapHint(Chance.Pick(Stage.Cards.Cards).Node);
        await Until(Delay.Until(() => chosen != null));
        Stage.Hints.CancelHint();
        // The wait above ends only when Choose has set the data, so it isn't null here.
        Stage.Tree = BonsaiAnimator.AddTo(Stage.Pot.Node, chosen!);
        await Until(Stage.Cards.HideSelectionCanvas());
        await Until(Stage.Camera.ReturnToDefaultParams());
    }
}
