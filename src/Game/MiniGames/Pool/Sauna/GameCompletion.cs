/*
 * Winds the scene down in one call of CompleteGame. Wishes, hints and the fan are stopped first,
 * then the happy doll is shown with hearts and a camera move towards her, and the
 * MiniGameController takes over with the reward.
 */
using Game.MiniGames.Pool.Sauna.Tools;
using Game.MiniGames.Pool.Sauna.Wishes;

namespace Game.MiniGames.Pool.Sauna;

/// <summary>Ends the game when the child has had enough: a last look at the happy doll, and the reward.</summary>
sealed class GameCompletion(Avatar avatar, TaskManager wishes, ActionCamera camera, MiniGameController game) : Component
{
    const float LastLook = 1.8f;

    bool isOver;

    public void CompleteGame()
    {
        // Lets only the first call through, so the reward is not requested twice.
        if (isOver) return;
        isOver = true;
        wishes.Finish();
        Node.GetBelow<SaunaHelper>()?.Enabled = false;
        // Switch flips the state, so calling it on a resting fan would start it.
        if (Node.GetBelow<FanStateToggle>() is { IsActive: true } fan) fan.Switch();
        foreach (var oil in Node.AllBelow<AromaticOil>()) oil.Enabled = false; // ends the hand's hints
        avatar.SkeletalStateController.ActivateState(SaunaAnimationState.SitHappy);
        ExclamationPlayer.Play(ExclamationType.DELIGHT);
        Particles.Show(Effects.Hearts with { Rate = 9, Area = new(2.4f, 1) }, avatar.Face + new Vector2(0, 0.8f),
            order: SaunaScene.Layers.Cloud + 5);
        camera.MoveByPreset(ActionCameraPreset.Around(avatar.Face - new Vector2(0, 1.2f), new(9.6f, 8.2f), duration: 1.4f));
        game.CompleteMiniGame<WellDoneState>(game.RewardCount, celebration: LastLook);
    }
}
