using Game.MiniGames.Garden.Bonsai.Tree;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>The child chooses a tree from three cards. It is already in the pot then, but nothing of it can be seen.</summary>
sealed class BonsaiChoseState(BonsaiStage stage) : BonsaiState(stage)
{
    protected override async Task Play()
    {
        await Until(Stage.Cards.ShowSelectionCanvas());
        BonsaiData? chosen = null;
        void Choose(BonsaiData data)
        {
            chosen = data;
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
        Stage.Tree = BonsaiAnimator.AddTo(Stage.Pot.Node, chosen!);
        await Until(Stage.Cards.HideSelectionCanvas());
        await Until(Stage.Camera.ReturnToDefaultParams());
    }
}
