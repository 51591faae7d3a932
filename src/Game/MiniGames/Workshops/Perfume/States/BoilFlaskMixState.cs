/*
 * Turns the flask's mix into essence: the child drags the flask to the burner and taps the lamp,
 * and the extract runs into the beaker. Played or skipped, the step ends with the flask hidden and
 * the filled beaker at BreakerShowPosition, from where the bottle step moves it on.
 */
using Game.MiniGames.Workshops.Perfume.Customer;
using static Game.MiniGames.Workshops.Perfume.PerfumeInstrumentsPositions;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child put the flask onto the burner and light it. One drop of essence runs into the beaker.</summary>
sealed class BoilFlaskMixState(PerfumeInstrumentsProvider instruments, PerfumeCharacter customer, PerfumeCameraService camera)
    : GuidedMission
{
    const float JumpHeight = 1.5f;

    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.boil_flask_mix;

    protected override async Task Play()
    {
        var (flask, burner) = (instruments.Flask, instruments.Burner);
        customer.MoveToBoilPoint();
        // The flask first goes aside to x 645, which leaves x 1060 free for the burner.
        await flask.MoveTo(FlaskToCanDragBurnerPosition);
        await burner.Show(true);
        await camera.Show(PerfumeCameraService.BoilingMixingPreview);
        await Drag(flask.DragToZone, burner.FlaskDragZone, grip: flask.Grip);
        flask.ShowShadow(false);
        await flask.Node.JumpTo(FlaskInBurnerPosition, JumpHeight, jumps: 1, Instruments.Instrument.MoveTime);
        // The beaker has to stand there before the lamp can be tapped, since the extract runs into
        // it.
        await instruments.Beaker.Show(BreakerShowPosition);
        await Tap(burner.Lamp);
        burner.PlayFire();
        await flask.AnimateEssenceExtract(instruments.Beaker);
        burner.StopFire();
        // The flask rises from 764 to 690 while the burner leaves from under it, and doesn't land
        // because it hides in the air.
        await Task.WhenAll(burner.Show(false), flask.MoveTo(FlaskUpPosition, lands: false));
        await flask.Hide();
    }

    public override async Task Skip()
    {
        // The burner is never shown here; filling the beaker directly takes the place of the
        // extraction.
        await Task.WhenAll(instruments.Flask.Hide(), instruments.Beaker.Show(BreakerShowPosition));
        await instruments.Beaker.AnimateWaterUp(Instruments.Instrument.MoveTime);
    }
}
