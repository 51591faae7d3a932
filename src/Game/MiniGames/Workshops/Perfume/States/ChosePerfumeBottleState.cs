/*
 * Fills in the shared choice step for the shape of the bottle. The base class awaits Prepare,
 * calls Put for what the child tries, and then lets the recipe judge the choice.
 */
using Game.MiniGames.Workshops.Perfume.Customer;

namespace Game.MiniGames.Workshops.Perfume.States;

sealed class ChosePerfumeBottleState(SelectableItemsPanel bottles, PerfumeInstrumentsProvider instruments, PerfumeCharacter customer,
    RecipeHandleService recipe, PerfumeCameraService camera) : PerfumeChoiceState(PerfumeItemKind.Bottle, bottles, recipe)
{
    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.chose_perfume_bottle;

    protected override Task Prepare()
    {
        customer.MoveToBottleSelectPoint();
        // The beaker moves from x 1378 to 1196, closer to where the bottle will stand, while the
        // camera turns.
        return Task.WhenAll(camera.Show(PerfumeCameraService.BottleFormChosePreview),
            instruments.Beaker.MoveTo(PerfumeInstrumentsPositions.BreakerDropPosition));
    }

    /// <summary>
    /// Each call replaces the bottle, so a reference taken before the choice is final may point to
    /// a destroyed one.
    /// </summary>
    protected override Task Put(int id) => instruments.PutBottle(id);
}
