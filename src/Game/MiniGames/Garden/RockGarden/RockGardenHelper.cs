/*
 * Turns the events of the apply button and the garden tools into finger hints: a tap hint while
 * the button is shown, a drag hint once a tool is ready. The matching hide and complete events
 * cancel the hint, and both kinds go through the same CancelHint.
 */
using Game.MiniGames.Garden.RockGarden.Tools;

namespace Game.MiniGames.Garden.RockGarden;

/// <summary>Shows after a pause how to pull the tool over the sand, or where to confirm.</summary>
sealed class RockGardenHelper(ApplyButton applyButton, IReadOnlyList<GardenInstrument> gardenInstruments) : GameHelperBase
{
    const float Speed = 3;

    protected override void Subscribes()
    {
        applyButton.OnShow += HintApply;
        applyButton.OnHide += CancelHint;
        foreach (var instrument in gardenInstruments)
        {
            instrument.OnStartGardenFunctional += HintDrag;
            instrument.OnCompleteGardenFunctional += CancelHint;
        }
    }

    protected override void Unsubscribes()
    {
        applyButton.OnShow -= HintApply;
        applyButton.OnHide -= CancelHint;
        foreach (var instrument in gardenInstruments)
        {
            instrument.OnStartGardenFunctional -= HintDrag;
            instrument.OnCompleteGardenFunctional -= CancelHint;
        }
    }

    void HintApply() => StartTapHint(applyButton.Node);

    /// <summary>
    /// The way is read inside the first lambda, so it shows what is left to do when the hint
    /// starts. A tool that is held or can't be dragged isn't ready for one.
    /// </summary>
    void HintDrag(GardenInstrument instrument) => Ask(
        () =>
        {
            var way = instrument.HelpDragPoints.Select(point => (FingerPlace)point);
            // The finger starts at the tool's present place, then follows its help points.
            var drag = HandGesture.Drag(1, [instrument.Node.WorldPosition, .. way]);
            return FingerTutorial.Repeat(drag with { Speed = Speed, Path = PathType.CatmullRom }).Stop;
        },
        isReady: () => instrument.DragNDrop2D is { IsInteractable: true, IsDragged: false });
}
