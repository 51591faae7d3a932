namespace Game.MiniGames.Pool.Race;

/// <summary>A doll with the body that moves it along its lane. The node is at the doll's feet when it stands.</summary>
/// <param name="aside">How far the doll steps to the left when it stands, so that the one in the next lane doesn't hide its face.</param>
sealed class Swimmer(AvatarSkeletalStateController doll, int guest, float aside) : Component
{
    /// <summary>How quickly the water slows the doll down after a stroke.</summary>
    public const float Drag = 0.6f;

    /// <summary>The distance from the middle of a standing doll to its hand, for a size of 1.</summary>
    const float Reach = 2.2f;

    const float MinTimeScale = 0.2f, Multiplier = 2, Turning = 0.35f, Lunge = -7, LungeTime = 0.4f;

    float standing;

    /// <summary>The doll has made a stroke.</summary>
    public event Action? Stroked;

    public Body Body => field ??= Node.Require<Body>();
    public AvatarSkeletalStateController Doll => doll;

    /// <summary>The place of the doll in its lane.</summary>
    public Node Lane => doll.Node.Parent!;

    public Skeleton Skeleton => field ??= doll.Node.Require<Skeleton>();

    /// <summary>The number of the doll's look; 0 is the child's own doll.</summary>
    public int Guest => guest;

    public bool IsInWater { get; set; } = guest != 0;

    public bool IsSwimming { get; private set; }

    /// <summary>The speed with which the doll swims without strokes.</summary>
    public float SlowestSpeed { get; set; }

    protected override void OnCreate() => standing = Lane.X;

    /// <summary>Makes a stroke, which pushes the doll ahead.</summary>
    public void Stroke(Vector2 velocity)
    {
        SetVelocity(velocity);
        doll.Node.PunchRotation(Lunge, LungeTime, 1);
        Stroked?.Invoke();
    }

    public void SetVelocity(Vector2 velocity) => Body.Velocity = velocity;

    public void Activate(AvatarState state)
    {
        doll.ActivateState(state);
        IsSwimming = state == AvatarState.PoolSwim;
        Lane.MoveLocalTo(new(IsSwimming ? standing + aside : standing, 0), Turning).With(Ease.InOutSine);
        var lift = IsSwimming ? PoolDoll.Standing - PoolDoll.Swimming : 0;
        doll.Node.MoveLocalTo(new(0, lift * doll.Node.Scale.Y), Turning).With(Ease.OutSine);
        if (!IsSwimming && Skeleton.Playing() is { } track) track.Speed = 1;
    }

    /// <summary>Lets the doll glide on to the finish line, and stand there so that its hand reaches it.</summary>
    public void StandAtLine()
    {
        standing += SwimmingCompetitionScene.Arm * SwimmingCompetitionScene.Scale - Reach * doll.Node.Scale.Y;
        Activate(AvatarState.IdlePool);
    }

    /// <summary>Keeps the doll's least speed, and fits the pace of its animation to its speed.</summary>
    protected override void OnPhysicsStep()
    {
        if (!IsSwimming) return;
        if (Body.Velocity.X < SlowestSpeed) SetVelocity(new(SlowestSpeed, 0));
        doll.CurrentState!.TimeScale = MathF.Max(Body.Velocity.X * Multiplier, MinTimeScale);
    }
}
