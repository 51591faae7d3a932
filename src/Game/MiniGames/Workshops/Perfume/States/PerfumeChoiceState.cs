using Game.MiniGames.Workshops.Perfume.Customer;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>
/// The base of the steps in which the customer wishes for one of several things, and the child tries them on the bottle and confirms one.
/// </summary>
abstract class PerfumeChoiceState(PerfumeItemKind kind, SelectableItemsPanel panel, RecipeHandleService recipe) : GuidedMission
{
    /// <summary>Does what has to happen before the wish.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    protected abstract Task Put(int id);

    /// <summary>Runs while the customer shows what it thinks of the choice.</summary>
    protected virtual Task Finish() => Task.CompletedTask;

    protected sealed override async Task Play()
    {
        await Prepare();
        var open = panel.SelectButtons.Where(button => button.IsAvailable);
        recipe.ChoseRecipe(kind, open.ToDictionary(button => button.Id, button => button.Node));
        await panel.Choose(id =>
        {
            recipe.SetChosen(kind, id);
            if (recipe.IsAccordToRecipe(kind)) Hints.StartTapHint(panel.Apply!.Node);
            return Put(id);
        });
        await Task.WhenAll(Finish(), recipe.Apply(kind));
    }

    public sealed override async Task Skip()
    {
        await Prepare();
        await Put(0);
        await Finish();
    }
}
