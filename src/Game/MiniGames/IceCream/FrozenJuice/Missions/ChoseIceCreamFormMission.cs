/*
 * Moves the jug beside the place of the mould, then lets the child choose one. Put replaces the
 * mould on the table, so a second choice leaves no old one behind.
 */
namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

sealed class ChoseIceCreamFormMission(SelectableItemsPanel forms, FrozenJuiceBlender blender, FrozenJuiceForms place,
    DefaultCameraService camera) : ChoiceMission(forms)
{
    static readonly Vector2 nearForm = StageArt.At(1190, 640);

    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.chose_ice_cream_form;

    protected override async Task Prepare()
    {
        // Camera and blender move together, but not until the jug is off.
        await blender.Blender.TakeJugOff();
        await Task.WhenAll(camera.Show(FrozenJuiceRecipe.FormSelect), blender.Node.MoveTo(nearForm, 1).With(Ease.InOutSine).AsTask());
    }

    protected override void Put(int id) => place.CreateJuiceIceCream(id);
}
