using Game.Kit.Fingers;
using Game.Kit.Hints;
using Game.Kit.Panels;
using Game.MiniGames.Garden.RockGarden.Tools;

namespace Game.MiniGames.Garden.RockGarden;

/// <summary>After a pause, shows how to pull the tool over the sand, or where to confirm.</summary>
sealed class RockGardenHelper(ApplyButton applyButton, IReadOnlyList<GardenInstrument> gardenInstruments) : GameHelperBase
{
    const float Speed = 3;

    static readonly Vector2[] helpDragPoints = [new(4.2f, 0), new(0.4f, 0.8f), new(-3.9f, 0.4f), new(-4.3f, -2.9f), new(1.6f, -2.6f)];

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

    void HintDrag(GardenInstrument instrument) => Ask(
        () => FingerTutorial.Repeat(Gesture.Drag(1, [instrument.Node.WorldPosition, .. helpDragPoints.Select(point => (FingerPlace)point)]) with { Speed = Speed }).Stop,
        isReady: () => instrument.DragNDrop2D is { IsInteractable: true, IsDragged: false });
}
