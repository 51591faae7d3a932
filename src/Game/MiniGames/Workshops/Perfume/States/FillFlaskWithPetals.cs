/*
 * Brings the mash from the bowl into the flask. Prepare sets both vessels up and Empty tips the
 * bowl and hides it; Play puts the child's drag between the two, and Skip runs them back to back,
 * so both ways end with a filled flask and no bowl.
 */
using static Game.MiniGames.Workshops.Perfume.PerfumeInstrumentsPositions;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child bring the bowl to the flask, into which it tips its mash.</summary>
sealed class FillFlaskWithPetals(PerfumeInstrumentsProvider instruments, PerfumeCameraService camera) : GuidedMission
{
    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.fill_flask_with_petals;

    protected override async Task Play()
    {
        var (bowl, flask) = (instruments.Bowl, instruments.Flask);
        await Task.WhenAll(camera.Show(PerfumeCameraService.DropPiecesIntoFlaskPreview), Prepare());
        await Drag(bowl.DragToZone, flask.BowlDragZone, PerfumeStageType.FlaskFill, bowl.Grip);
        bowl.SetSortingOrder(PerfumeDepth.ItemsInteract);
        await Empty();
    }

    async Task Prepare()
    {
        // The bowl makes room at x 600 before the flask appears at 1130.
        await instruments.Bowl.MoveTo(BowlCanDragPosition);
        await instruments.Flask.Show(FlaskShowPosition);
    }

    async Task Empty()
    {
        // The bowl is held over the flask at y 423, far above the bench at 955, so it must not
        // land there.
        await instruments.Bowl.MoveTo(BowlDropPosition, lands: false);
        await instruments.Bowl.DropPieces(instruments.Flask);
        await instruments.Bowl.Hide();
    }

    public override async Task Skip()
    {
        await Prepare();
        await Empty();
    }
}
