using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Arcade.Games;

/// <summary>A mallet of the air hockey table. It is where the hand is of whoever plays with it.</summary>
sealed class Mallet(ActivityTaker player) : Component
{
    static readonly Vector2 grip = new(4, 27), knob = new(0, 0.16f);

    public bool IsHeld => player.CurrentActivity is PersonageActivity { isStandedOnTaker: true };

    protected override void OnLateUpdate()
    {
        if (IsHeld && player.CurrentActivity is PersonageActivity guest)
            Node.WorldPosition = guest.PersonageController.SkinsController.Doll.BoneToWorld("hand_far", grip) - knob;
    }
}
