/*
 * Closes the game with a near look at the bottle. The sparkle starts before the camera moves and
 * the customer's joy after it; the step waits only for the camera.
 */
using Game.MiniGames.Workshops.Perfume.Customer;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Shows the perfume from near, and a happy customer.</summary>
sealed class FinalPerfumeState(PerfumeInstrumentsProvider instruments, PerfumeCharacter customer, PerfumeCameraService camera)
    : GuidedMission
{
    public override bool IsLastLook => true;

    protected override async Task Play()
    {
        instruments.Bottle.Sparkle();
        await camera.Show(PerfumeCameraService.FinalPreview);
        customer.PlayWinAnimation();
    }
}
