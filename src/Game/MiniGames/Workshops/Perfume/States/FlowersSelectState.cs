/*
 * Fills the board's free places with flowers from the panel. Each round waits for one flower,
 * takes its button away, puts a flower of that kind on the board and tells the recipe, until no
 * place is left. The petals of these flowers are what the next step works with.
 */
using Game.MiniGames.Workshops.Perfume.Customer;
using Game.MiniGames.Workshops.Perfume.Instruments;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child fill the board with flowers, by taps or by pulling them there. Each flower can be taken once.</summary>
sealed class FlowersSelectState(PullPanel flowers, PerfumeBoard board, PerfumeCharacter customer, RecipeHandleService recipe,
    PerfumeCameraService camera) : GuidedMission
{
    const float ButtonShrinks = 0.5f;

    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.flowers_select;

    protected override async Task Play()
    {
        await Task.WhenAll(camera.Show(PerfumeCameraService.FlowerSelectPreview), board.Show());
        flowers.Show();
        // Locked flowers are left out, so that the customer can't wish for one that the child
        // can't take.
        var open = flowers.Buttons.Where(button => !button.Value.IsLocked);
        recipe.ChoseRecipe(PerfumeItemKind.Flower, open.ToDictionary(button => button.Key, button => button.Value.Node));
        while (board.HasFreeFlowerPoints)
        {
            var pulled = await flowers.Bring([board.NextPlace]);
            // What was pulled belongs to the panel; it is hidden because AddFlower puts the
            // board's own flower there.
            pulled.Node.Active = false;
            TakeFromPanel(pulled.Id);
            board.AddFlower(pulled.Id);
            recipe.SetChosen(PerfumeItemKind.Flower, pulled.Id);
            // With the wish met and places still free, the hint shows that more flowers can be
            // pulled. Once the board is full there is no next place to point at.
            if (board.HasFreeFlowerPoints && recipe.IsAccordToRecipe(PerfumeItemKind.Flower)) Hints.StartPullHint(flowers, board.NextPlace);
        }
        Hints.CancelHint();
        customer.HideWishCloud();
        flowers.Hide();
    }

    /// <summary>Removes a flower's button from the panel. It can't be touched while it shrinks.</summary>
    void TakeFromPanel(int id)
    {
        var button = flowers.Buttons[id];
        // Disabled at once, while the node stays active for the half second of shrinking.
        button.Enabled = false;
        button.Node.ScaleTo(0, ButtonShrinks).With(Ease.InBack).OnDone(() => button.Node.Active = false);
    }

    public override Task Skip()
    {
        // Takes kinds from 0 upwards, so three free places would get the flowers 0, 1 and 2, with
        // none twice.
        for (var id = 0; board.HasFreeFlowerPoints; id++) board.AddFlower(id);
        return board.Show();
    }
}
