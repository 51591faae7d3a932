/*
 * Turns events from the hands' trigger, the movement component and the skeleton into the states of
 * a doll. It listens to them only while enabled, and begins in the idle state. The handlers share
 * isPushingBall: while it is set, a start or stop of movement doesn't replace the hit.
 * WaterVolleyballController calls Feel after a point, and LeaveNet when the game is won.
 */
namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Plays a doll's movements: she wades, hits the ball that reaches her, and is glad or sad about a point.</summary>
sealed class VolleyballPlayer(AvatarSkeletalStateController doll, WaterSheet water, Node rings) : Component
{
    const float HitChance = 0.5f, BesideNet = 3.7f, LeavingSeconds = 1;

    /// <summary>
    /// Set by Push, cleared by EndPush or Feel. While it is true, Wade and Stand leave the doll's
    /// state alone.
    /// </summary>
    bool isPushingBall;

    public required BallInTriggerChecker Hands { get; init; }
    public required MovementComponent Movement { get; init; }

    Skeleton Skeleton => field ??= doll.Node.Require<Skeleton>();

    protected override void OnEnable()
    {
        Hands.OnTriggerEnter += Push;
        Movement.OnMovementStart += Wade;
        Movement.OnMovementCompleted += Stand;
        Skeleton.Moment += Hear;
        foreach (var state in doll.GetAllStates(AvatarState.PoolBall1, AvatarState.PoolBall2)) state.OnAllTracksComplete += EndPush;
        foreach (var state in doll.GetAllStates(AvatarState.PoolHappy, AvatarState.PoolSad)) state.OnAllTracksComplete += Idle;
        Idle();
    }

    protected override void OnDisable()
    {
        Hands.OnTriggerEnter -= Push;
        Movement.OnMovementStart -= Wade;
        Movement.OnMovementCompleted -= Stand;
        Skeleton.Moment -= Hear;
        foreach (var state in doll.GetAllStates(AvatarState.PoolBall1, AvatarState.PoolBall2)) state.OnAllTracksComplete -= EndPush;
        foreach (var state in doll.GetAllStates(AvatarState.PoolHappy, AvatarState.PoolSad)) state.OnAllTracksComplete -= Idle;
    }

    public void Feel(bool isGlad)
    {
        // A point can break off a hit before its tracks are complete. A flag left set would keep
        // Wade and Stand blocked.
        isPushingBall = false;
        doll.ActivateState(isGlad ? AvatarState.PoolHappy : AvatarState.PoolSad);
    }

    /// <summary>Brings the doll to where no part of the net is before or behind her, and returns that place.</summary>
    public Vector2 LeaveNet()
    {
        Movement.SetVelocity(0);
        // The sign of X keeps her on her side, and Max moves her only outwards: -2.9 becomes -3.7,
        // while -5 stays.
        var place = Node.Position with { X = MathF.CopySign(MathF.Max(MathF.Abs(Node.X), BesideNet), Node.X) };
        Node.MoveLocalTo(place, LeavingSeconds).With(Ease.InOutSine);
        // The place is returned at once, though the move still takes LeavingSeconds.
        return place;
    }

    protected override void OnUpdate() => rings.X = Node.X;

    void Push()
    {
        isPushingBall = true;
        doll.ActivateState(Chance.Range(0, 1f) < HitChance ? AvatarState.PoolBall1 : AvatarState.PoolBall2);
    }

    void EndPush()
    {
        isPushingBall = false;
        Idle();
    }

    void Idle() => doll.ActivateState(AvatarState.IdlePool);

    void Wade(bool forward)
    {
        if (!isPushingBall) doll.ActivateState(forward ? AvatarState.PoolForwardMovement : AvatarState.PoolBackMovement);
    }

    void Stand()
    {
        if (!isPushingBall) Idle();
    }

    void Hear(string moment)
    {
        if (moment != "splash") return;
        water.Stir(Node.X, 0.14f);
        WaterSplash.Show(water.Node, new(Node.X + Chance.Range(-0.4f, 0.4f), 0), water.SortingOrder + 3, 0.45f);
    }
}
