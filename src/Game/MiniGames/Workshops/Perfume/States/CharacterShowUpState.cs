/*
 * Opens the game with the camera's return to its default framing and the customer's greeting at
 * once, and ends when both are done.
 */
using Game.MiniGames.Workshops.Perfume.Customer;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Shows the customer, who greets.</summary>
sealed class CharacterShowUpState(PerfumeCharacter customer, PerfumeCameraService camera) : GuidedMission
{
    protected override Task Play() => Task.WhenAll(camera.ReturnToDefaultParams(), customer.PlayHiAnimation());
}
