/*
 * Answers the binder's OnPaired event with a half-second animation of both toys and raises its own
 * events when that is over. During the flight the toys are marked as binding and are out of the
 * physics. Only at the end are they switched off, the listeners told and the neighbours pushed.
 */
namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Lets twins fly together and vanish with a burst that pushes the other toys away.</summary>
sealed class BindEffect : Component
{
    const float MoveTime = 0.25f, VanishTime = 0.25f;
    const float OverlapRadius = 5, ExplosionForce = 1000, ExplosionRadius = 10;

    static readonly ParticleEffect boom = Effects.Confetti with { Burst = 34, Fan = 360, Speed = (3, 8), Life = (0.6f, 1.2f) };

    public event Action? OnCompleted;

    /// <summary>The twins have met at this place.</summary>
    public event Action<Vector2>? OnCompletedAtPosition;

    public required PairItemsBinder Binder { get; init; }

    protected override void OnEnable() => Binder.OnPaired += Play;

    protected override void OnDisable() => Binder.OnPaired -= Play;

    void Play(PairItem one, PairItem other)
    {
        var center = (one.Node.WorldPosition + other.Node.WorldPosition) / 2;
        AudioController.PlaySound("sfx_connect_pair");
        var sequence = new Sequence();
        foreach (var item in new[] { one, other })
        {
            // Also stops a pop-up that is still running, which would otherwise fight with the
            // scaling below.
            item.SetBinding(true);
            Particles.Show(Effects.Stars, item.Node.WorldPosition);
            sequence.Join(item.Node.MoveTo(center, MoveTime).With(Ease.InQuad)).Join(item.Node.TurnTo(0, MoveTime));
            // Begins when the flight ends, at 0.25 s, so the whole sequence takes 0.5 s.
            sequence.Insert(MoveTime, item.Node.ScaleTo(0, VanishTime).With(Ease.InBack));
        }
        sequence.BoundTo(Node).OnDone(() =>
        {
            Particles.Show(boom, center);
            foreach (var item in new[] { one, other })
            {
                // Goes inactive before its body is enabled again. Its scale stays 0 until Spawn
                // sets it.
                item.Node.Active = false;
                item.SetBinding(false);
            }
            OnCompleted?.Invoke();
            OnCompletedAtPosition?.Invoke(center);
            // Colliders without a body, such as the chamber's wall, are passed over.
            foreach (var near in Physics.InCircle(center, OverlapRadius))
                near.Body?.AddExplosionForce(ExplosionForce, center, ExplosionRadius);
        });
    }
}
