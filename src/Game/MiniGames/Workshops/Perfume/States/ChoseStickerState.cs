/*
 * Fills in the shared choice step for the sticker. It has no Prepare or Finish of its own, so the
 * bottle and the camera stay as the colour step left them.
 */
using Game.MiniGames.Workshops.Perfume.Customer;

namespace Game.MiniGames.Workshops.Perfume.States;

sealed class ChoseStickerState(SelectableItemsPanel stickers, PerfumeInstrumentsProvider instruments, RecipeHandleService recipe)
    : PerfumeChoiceState(PerfumeItemKind.Sticker, stickers, recipe)
{
    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.chose_sticker;

    protected override Task Put(int id)
    {
        instruments.Bottle.SetSticker(id);
        return Task.CompletedTask;
    }
}
