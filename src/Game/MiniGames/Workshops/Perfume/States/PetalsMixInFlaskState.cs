using Game.MiniGames.Workshops.Perfume.Instruments;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child stir mash and water in the flask.</summary>
sealed class PetalsMixInFlaskState(PerfumeFlask flask, PerfumeCameraService camera) : GuidedMission
{
    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.petals_mix_in_flask;

    protected override async Task Play()
    {
        await Task.WhenAll(camera.ReturnToDefaultParams(), flask.ShowSpoon());
        await Fill(flask.SpoonMixModel, PerfumeStageType.FlaskMixPetals, flask.Mix, flask.Pieces.Middle);
        await flask.HideSpoon();
    }

    public override Task Skip()
    {
        flask.Mix(1);
        return Task.CompletedTask;
    }
}
