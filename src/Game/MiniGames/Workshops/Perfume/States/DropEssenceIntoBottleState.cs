/*
 * Carries the essence from the beaker into the chosen bottle by way of the beaker's own pipette.
 * The pipette is filled, dragged to the bottle and emptied; then pipette and beaker leave.
 */
namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child bring the pipette to the bottle, where one shining drop makes the perfume.</summary>
sealed class DropEssenceIntoBottleState(PerfumeInstrumentsProvider instruments) : GuidedMission
{
    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.drop_essence_into_bottle;

    protected override async Task Play()
    {
        var (beaker, pipette, bottle) = (instruments.Beaker, instruments.Beaker.Pipette, instruments.Bottle);
        await beaker.TakeEssenceWithPipette();
        await Drag(pipette.DragToZone, bottle.PipetteDragZone, grip: pipette.Grip);
        // Lowers the beaker to order 1, under the pipette's 14, so that the pipette passes in
        // front of it.
        beaker.SetSortingOrder(PerfumeDepth.ItemsInteract);
        await pipette.MoveNDropEssenceToPos(bottle.DropEssencePosition, bottle.Surface);
        await Task.WhenAll(bottle.AnimateEssenceAppear(), pipette.Hide());
        await beaker.Hide();
    }

    /// <summary>
    /// Leaves the pipette out, but the bottle still gets its essence, on which the colour step
    /// builds.
    /// </summary>
    public override Task Skip() => Task.WhenAll(instruments.Bottle.AnimateEssenceAppear(), instruments.Beaker.Hide());
}
