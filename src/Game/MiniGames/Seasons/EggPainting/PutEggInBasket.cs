/*
 * Lets the basket come, the animals step aside, the stand leave and the egg jump, all at once, and
 * then celebrates for two seconds.
 */
namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>Replaces the stand by the basket, into which the egg jumps.</summary>
sealed class PutEggInBasket(PaintedEgg egg, EggStand stand, EggBasket basket, params Friend[] friends) : SceneState
{
    const float Jump = 1, Celebration = 2, JumpHeight = 2.6f, Away = -16;

    public override bool IsLastLook => true;

    protected override async Task Play()
    {
        AudioController.PlaySound("egg-basket");
        // Takes 0.8 seconds, so the basket stands still before the egg lands after 1.
        basket.Show(Jump * 0.8f);
        foreach (var friend in friends) friend.StepAside(Jump * 0.6f);
        stand.Node.MoveLocalTo(stand.Node.Position + new Vector2(Away, 0), Jump).With(Ease.InCubic);
        // EggPlace is computed from the basket's final place, not from where it is now.
        egg.Node.JumpTo(EggBasket.EggPlace, JumpHeight, 1, Jump);
        await Delay.Seconds(Jump);
        basket.Node.PunchScale(new Vector2(0.04f, -0.06f), 0.5f, 3);
        Particles.Show(Effects.Confetti, basket.Node.WorldPosition + new Vector2(0, 3), order: EggDepth.Effects);
        AudioController.PlaySound("sfx_flash_confetti");
        EventKitchen.Praise();
        await Delay.Seconds(Celebration);
    }
}
