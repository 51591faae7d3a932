using Game.MiniGames.Workshops.Perfume.Customer;
using Game.MiniGames.Workshops.Perfume.Instruments;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child grind the petals to a colourful mash.</summary>
sealed class PetalsMixInBowlState(PerfumeBoard board, PerfumeBowl bowl, PerfumeCharacter customer, PerfumeCameraService camera)
    : GuidedMission
{
    PlayingSound? pushing;

    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.petals_mix_in_bowl;

    protected override async Task Play()
    {
        customer.MoveToMixPoint();
        await board.Hide();
        await Task.WhenAll(camera.Show(PerfumeCameraService.BowlMixingPreview), bowl.MoveTo(PerfumeInstrumentsPositions.BowlMixPosition));
        await bowl.ShowSpoon();
        bowl.Mixing.OnStartedMix += StartSound;
        bowl.Mixing.OnEndedMix += StopSound;
        await Fill(bowl.Mixing, PerfumeStageType.BowlMix, bowl.MixPetalsIntoMash, bowl.PetalsZone.Node);
        bowl.Mixing.OnStartedMix -= StartSound;
        bowl.Mixing.OnEndedMix -= StopSound;
        StopSound();
        await Task.WhenAll(bowl.HideSpoon(), camera.ReturnToDefaultParams());
    }

    void StartSound() => pushing ??= AudioLauncher.PlaySound(PerfumeSounds.PushingPetals);

    void StopSound()
    {
        pushing?.Stop(0.25f);
        pushing = null;
    }

    protected override void OnDisable() => StopSound();

    public override Task Skip()
    {
        bowl.MixPetalsIntoMash(1);
        return board.Hide();
    }
}
