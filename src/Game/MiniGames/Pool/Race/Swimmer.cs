namespace Game.MiniGames.Pool.Race;

/// <summary>A doll with the body that carries it along its lane. Its place is that of the feet of who stands there.</summary>
sealed class Swimmer(AvatarSkeletalStateController doll, int guest) : Component
{
    /// <summary>How fast the water eats a stroke.</summary>
    public const float Drag = 0.6f;

    const float MinTimeScale = 0.2f, Multiplier = 2, Turning = 0.35f, Lunge = -7, LungeTime = 0.4f;

    /// <summary>It has pulled its arm through the water.</summary>
    public event Action? Stroked;

    public Body Body => field ??= Node.Require<Body>();
    public AvatarSkeletalStateController Doll => doll;
    public Skeleton Skeleton => field ??= doll.Node.Require<Skeleton>();

    /// <summary>0 is the child's own doll.</summary>
    public int Guest => guest;

    public bool IsInWater { get; set; } = guest != 0;

    public bool IsSwimming { get; private set; }

    /// <summary>It swims as fast by itself.</summary>
    public float SlowestSpeed { get; set; }

    /// <summary>Shoots ahead.</summary>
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
        var lift = IsSwimming ? PoolDoll.Standing - PoolDoll.Swimming : 0;
        doll.Node.MoveLocalTo(new(0, lift * doll.Node.Scale.Y), Turning).With(Ease.OutSine);
        if (!IsSwimming && Skeleton.Playing() is { } track) track.Speed = 1;
    }

    /// <summary>Strokes are as quick as the doll is.</summary>
    protected override void OnPhysicsStep()
    {
        if (!IsSwimming) return;
        if (Body.Velocity.X < SlowestSpeed) SetVelocity(new(SlowestSpeed, 0));
        doll.CurrentState!.TimeScale = MathF.Max(Body.Velocity.X * Multiplier, MinTimeScale);
    }
}

/// <param name="player">The child's doll, in the nearest lane.</param>
sealed class SwimmersContainer(Swimmer player, Swimmer[] enemies)
{
    public Swimmer Player => player;
    public Swimmer[] Enemies => enemies;

    /// <summary>The enemies first, then the player.</summary>
    public IReadOnlyList<Swimmer> Swimmers { get; } = [.. enemies, player];
}
