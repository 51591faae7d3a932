/*
 * Runs a bug as a chain of routines, of which one is active at a time. Appear starts it, then it
 * walks until TakeDamage makes it flinch and walk on, or die. Every change goes through Live,
 * which ends the old routine and its tween first. OnUpdate swings the legs while isWalking is set,
 * and OnKilled lets the pot take the bug off its list.
 */
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Pot;

/// <summary>A little bug that walks about its place, shakes itself when it is sprayed, and vanishes after enough spray.</summary>
sealed class PotBug : Component
{
    const float Health = 2, WalkRadius = 0.5f, Flatness = 0.45f, MoveSpeed = 0.45f, RotateSeconds = 0.35f, NextWalkSeconds = 1.2f,
        ShortestShow = 0.4f;
    const float Size = 0.5f, LegSwing = 16, LegSpeed = 17;

    readonly HealthModel health = new(Health);
    Node[] legs = [];
    Vector2 home;
    Routine? life;
    /// <summary>
    /// The tween that the routine is waiting for, kept so that Live can end it too.
    /// </summary>
    Tween? step;
    bool isWalking;

    public event Action<PotBug>? OnKilled;

    public bool IsDead => health.IsDead;

    public static PotBug AddTo(Node pot, string picture, Vector2 place)
    {
        var node = pot.Add(picture, place);
        node.Add(new SortingGroup { SortingOrder = 45 });
        node.Scale = Vector2.Zero;
        var legs = new Node[6];
        for (var i = 0; i < legs.Length; i++)
        {
            // Even legs are on the right, odd ones on the left and mirrored, and i / 2 gives the
            // row. Leg 3 is at x -0.32, y 0.12 - 0.26 = -0.14.
            var side = i % 2 == 0 ? 1 : -1;
            legs[i] = Art.Put(node, "leg", new(side * 0.32f, 0.12f - 0.26f * (i / 2)), order: -1).Node;
            legs[i].Scale = new(side, 1);
        }
        Art.Put(node, picture, order: 0);
        // Off until the bug first walks, so it can't be hit while it is hidden or still appearing.
        node.Add(new CircleCollider(0.62f) { IsTrigger = true, Enabled = false });
        node.Add<SpriteTintFlicker>();
        return node.Add(new PotBug { legs = legs, home = place });
    }

    public void Appear() => Live(Appearing());

    IEnumerator Appearing()
    {
        yield return step = Node.ScaleTo(Size, Chance.Range(ShortestShow, 1f)).With(Ease.InOutBounce);
        Live(Walking());
    }

    /// <summary>Reduces the bug's health. Damage to a dead bug is ignored.</summary>
    public void TakeDamage(float damage)
    {
        if (IsDead) return;
        health.GetDamage(damage);
        if (IsDead)
        {
            Node.Require<Collider>().Enabled = false; // lets the spray reach the next bug
            // Raised before the dying animation, so the pot's count of bugs falls at once.
            OnKilled?.Invoke(this);
        }
        Live(IsDead ? Dying() : Flinching());
    }

    /// <summary>Replaces what the bug is doing.</summary>
    void Live(IEnumerator next)
    {
        // Stopping the routine alone could leave its tween running against the next one. The flag
        // is cleared because the bug may be interrupted in mid-walk.
        life?.Stop();
        step?.Kill();
        isWalking = false;
        life = Run(next);
    }

    IEnumerator Walking()
    {
        Node.Require<Collider>().Enabled = true;
        while (true)
        {
            var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
            // The square root spreads the goals evenly over the area; without it they would crowd
            // around home. Flatness makes the area an ellipse, 0.5 to each side but 0.225 up and
            // down.
            var goal = home + new Vector2(cos, sin * Flatness) * (WalkRadius * MathF.Sqrt(Chance.Value));
            var way = goal - Node.Position;
            isWalking = true;
            // The picture faces up at rotation 0, hence the -90. The remainder picks the shorter
            // way round: heading 180 from rotation -170 gives 260, which becomes -100.
            var turn = MathF.IEEERemainder(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90 - Node.Rotation, 360);
            yield return step = Node.TurnBy(turn, RotateSeconds).With(Ease.InSine);
            yield return step = Node.MoveLocalTo(goal, way.Length() / MoveSpeed);
            isWalking = false;
            yield return Wait.Seconds(Chance.Range(0, NextWalkSeconds));
        }
    }

    IEnumerator Flinching()
    {
        Node.Require<SpriteTintFlicker>().Flick();
        // The interrupted tween may have left the bug at any size, and the punch starts from the
        // current one.
        Node.Scale = new(Size);
        yield return step = Node.PunchScale(0.25f, 1, 10);
        Live(Walking());
    }

    IEnumerator Dying()
    {
        Particles.Show(Effects.Puff, Node.WorldPosition);
        // Not awaited, so the bug spins while it shrinks.
        Node.TurnBy(540, 0.7f);
        yield return Node.ScaleTo(0, Chance.Range(ShortestShow, 1f)).With(Ease.OutBounce);
        Node.Active = false;
    }

    protected override void OnUpdate()
    {
        if (!isWalking) return;
        // The i * 2 shifts each leg's phase, so they don't swing in step. A speed of 17 radians a
        // second makes about 2.7 swings.
        for (var i = 0; i < legs.Length; i++) legs[i].Rotation = LegSwing * MathF.Sin((float)Time.Now * LegSpeed + i * 2);
    }
}
