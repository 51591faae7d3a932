using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Arcade.Games;

/// <summary>A mallet of the air hockey table. Whoever plays on its side has a hand on it.</summary>
sealed class Mallet(ActivityTaker player) : Component
{
    const float Reach = 0.6f;

    static readonly Vector2 grip = new(4, 27), knob = new(0, 0.16f);

    Vector2 home;

    public bool IsHeld { get; private set; }

    protected override void OnStart() => home = Node.WorldPosition;

    protected override void OnLateUpdate()
    {
        var wasHeld = IsHeld;
        var hand = player.CurrentActivity is PersonageActivity { Where: Whereabouts.AtPlace } guest
            ? guest.PersonageController.SkinsController.Doll.BoneToWorld("hand_far", grip) - knob : default(Vector2?);
        IsHeld = hand is { } at && Vector2.Distance(at, home) < Reach; // who has just been put there still falls
        if (IsHeld) Node.WorldPosition = hand!.Value;
        else if (wasHeld) Node.MoveTo(home, 0.3f);
    }
}
