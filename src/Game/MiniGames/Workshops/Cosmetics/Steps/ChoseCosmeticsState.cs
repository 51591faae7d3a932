/*
 * Waits for the first tap on a selection button, locks the buttons, and has CosmeticStateFactory
 * append the steps for the chosen recipe. What follows this step therefore depends on the choice
 * and is queued only at the end of Play.
 */
namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets the child choose what to make. Its recipe is the rest of the game.</summary>
sealed class ChoseCosmeticsState(CosmeticsStage stage) : GuidedMission
{
    protected override Enum AnalyticsStep => CosmeticAnalyticsStep.chose_cosmetics;

    protected override async Task Play()
    {
        await stage.UI.ShowSelectionCanvas();
        CosmeticTypeData? chosen = null;
        // Only the first tap counts: ??= ignores a second one that arrives before the wait below
        // has resumed.
        void Choose(CosmeticTypeData data) => chosen ??= data;
        foreach (var button in stage.UI.CosmeticChoseButtons)
        {
            button.OnSelected += Choose;
            button.Enable();
        }
        Hints.StartTapHint(Chance.Pick(stage.UI.CosmeticChoseButtons.ToArray()).Node);
        await Delay.Until(() => chosen != null);
        Hints.CancelHint();
        foreach (var button in stage.UI.CosmeticChoseButtons)
        {
            button.OnSelected -= Choose;
            button.Disable();
            button.SetSelected(button.Data == chosen);
        }
        AudioController.PlaySound("cosmetics-choose");
        CosmeticStateFactory.FillStateMachine(chosen!, stage);
    }
}
