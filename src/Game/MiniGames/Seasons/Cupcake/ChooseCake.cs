/*
 * Shows the cards, waits for a pick, and drops that cake once the cards have had time to leave.
 */
namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>Lets the child choose one of several cakes.</summary>
sealed class ChooseCake(Cupcake cupcake, CardSelect cards) : SceneState
{
    protected override async Task Play()
    {
        var chosen = new TaskCompletionSource<int>(TaskCreationOptions.RunContinuationsAsynchronously);
        // The first pick counts; TrySetResult ignores a second one, where SetResult would throw.
        cards.SelectedCard += id => chosen.TrySetResult(id);
        cards.Show();
        var cake = await chosen.Task;
        cards.Hide();
        await Delay.Seconds(CardSelect.Seconds);
        await cupcake.Init(cake);
    }
}
