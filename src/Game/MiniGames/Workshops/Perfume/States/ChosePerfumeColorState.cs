/*
 * Fills in the shared choice step for the colour of the perfume. It needs a bottle that is already
 * chosen and holds the essence, since its end puts the cap on.
 */
using Game.MiniGames.Workshops.Perfume.Customer;
using Game.MiniGames.Workshops.Perfume.Instruments;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child choose the perfume's colour and pattern; then the bottle is closed.</summary>
sealed class ChosePerfumeColorState(SelectableItemsPanel colors, PerfumeInstrumentsProvider instruments, PerfumeCharacter customer,
    RecipeHandleService recipe, PerfumeCameraService camera) : PerfumeChoiceState(PerfumeItemKind.Color, colors, recipe)
{
    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.chose_perfume_color;

    protected override Task Prepare()
    {
        customer.MoveToColorSelectPoint();
        return Task.WhenAll(camera.Show(PerfumeCameraService.BottleDecorPreview), instruments.Bottle.MoveToPreview(Instrument.MoveTime));
    }

    protected override Task Put(int id)
    {
        // The colour changes at once, so there is nothing to wait for and the child can go on
        // trying.
        instruments.Bottle.SetPerfumeColor(id);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Runs beside the customer's reaction, and also when the step is skipped, so the bottle is
    /// closed either way.
    /// </summary>
    protected override Task Finish() => instruments.Bottle.AnimateCapOnBottlePlace(Instrument.MoveTime);
}
