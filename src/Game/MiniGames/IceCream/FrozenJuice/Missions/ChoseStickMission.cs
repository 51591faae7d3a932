/*
 * Brings the mould back from beside the freezer while the camera moves, then puts the chosen stick
 * into it; forms.Form throws if no mould was made before.
 */
namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

sealed class ChoseStickMission(SelectableItemsPanel sticks, FrozenJuiceForms forms, DefaultCameraService camera) : ChoiceMission(sticks)
{
    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.chose_stick;

    protected override Task Prepare() => Task.WhenAll(camera.Show(FrozenJuiceRecipe.ChoseStick), forms.MoveFormToChoseStickPosition());

    protected override void Put(int id)
    {
        forms.Form.SetStickData(id);
        AudioController.PlaySound("frozen-juice-stick");
    }
}
