using static Game.MiniGames.Workshops.Perfume.PerfumeInstrumentsPositions;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child pour water into the flask.</summary>
sealed class PourWaterIntoFlaskState(PerfumeInstrumentsProvider instruments) : GuidedMission
{
    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.pour_water_into_flask;

    protected override async Task Play()
    {
        var (jug, flask) = (instruments.Glass, instruments.Flask);
        await flask.MoveTo(FlaskShowForGlassPosition);
        await jug.Show(GlassShowPosition);
        await Drag(jug.DragToZone, flask.GlassDragZone, PerfumeStageType.GlassWaterPour, jug.Grip);
        await jug.MoveTo(GlassPourPosition, lands: false);
        jug.SetSortingOrder(PerfumeDepth.ItemsInteract);
        await Task.WhenAll(jug.PourWater(flask.Water), flask.AnimateWaterPour());
        await jug.StopPourWater();
        await jug.Hide();
    }

    public override async Task Skip()
    {
        await instruments.Flask.MoveTo(FlaskShowForGlassPosition);
        await instruments.Flask.AnimateWaterPour();
    }
}
