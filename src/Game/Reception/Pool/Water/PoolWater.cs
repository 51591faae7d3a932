using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Pool.Water;

/// <summary>The water of the great pool. It is never still, and answers to fingers and to whoever jumps in.</summary>
sealed class PoolWater : StationaryActivity, IQuickTaps
{
    const float Trail = 0.7f, Calming = 0.8f, Roughest = 1;

    static readonly ParticleEffect drops = Effects.Splash with { Burst = 26, Speed = (2.5f, 6), Fan = 110 };
    static readonly ParticleEffect ring =
        Effects.Tap with { Pictures = ["floor3/ripple-wide-front"], Life = 0.9f, Size = 0.8f, SizeOverLife = [0.15f, 0.7f, 1] };
    static readonly ParticleEffect glitter =
        Effects.Sparkles with { Area = new(17, 0.7f), Rate = 9, Size = (0.2f, 0.55f), Colors = [Color.White] };

    float roughness;
    Vector2 rest, touched;

    public required Node Waves { get; init; }

    /// <summary>The part of the world in which the water is seen from above.</summary>
    public required Box Surface { get; init; }

    /// <summary>The surface together with the water that is seen through the glass.</summary>
    public required Box Whole { get; init; }

    /// <summary>The sorting order of what is in front of the dolls in the water.</summary>
    public required int Above { get; init; }

    SwimPlace[] Places => field ??= [.. Node.Parent!.AllBelow<SwimPlace>().Where(place => place.TakerType == TakerType.POOL)];

    protected override void OnCreate()
    {
        Node.Add(new BoxCollider(Whole.Width, Whole.Height) { Offset = Whole.Center - Node.WorldPosition, IsTrigger = true });
        Node.Add(new PoolTaker
        {
            TakerType = TakerType.POOL, IsForAvatarUsed = false, CabinetType = CabinetType,
            HitIndexDrop = -4, Water = this
        });
        Node.Add("Glitter", Surface.Center - Node.WorldPosition).Add(new Particles(glitter, Above - 10));
        rest = Waves.Position;
    }

    /// <summary>Finds the free place in the water that is nearest to the given point; null if all are taken.</summary>
    public SwimPlace? FindRoom(Vector2 near) =>
        Places.Where(place => !place.isOccuped).MinBy(place => Vector2.Distance(place.Node.WorldPosition, near));

    /// <summary>True for a doll that the player takes from the water and holds with its feet over the floor before the pool.</summary>
    public bool IsLiftedOut(Activity guest) => guest is PersonageActivity { TakenFrom: SwimPlace, PersonageController.IsOnDraging: true }
        && guest.Node.WorldPosition.Y < Whole.Min.Y;

    /// <param name="size">The size of the splash, 1 for a doll that jumps in.</param>
    public void Splash(Vector2 at, float size = 1)
    {
        roughness = MathF.Min(Roughest, roughness + size);
        AudioController.PlaySound(size > 0.6f ? "sfx_jump_water" : "small-splash");
        Particles.Show(drops with { Burst = 26 * size }, at, order: Above + 2);
        Particles.Show(ring, at, order: Above);
        if (size > 0.6f) Run(Rise(at, size));
    }

    public void Ripple(Vector2 at)
    {
        roughness = MathF.Min(Roughest, roughness + 0.1f);
        Particles.Show(ring with { Size = 0.5f }, at, order: Above);
    }

    /// <summary>Lets the water rise around the place and fall back.</summary>
    IEnumerator Rise(Vector2 at, float size)
    {
        var crown = Node.Scene!.Root.Add("Splash", at);
        crown.Scale = new(size);
        var sprite = crown.Add(new Sprite("floor3/splash-1", Above + 1));
        for (var i = 1; i <= 3; i++)
        {
            (sprite.Picture, sprite.Pivot) = (Picture.Load($"floor3/splash-{i}"), ArtPoints.Anchor($"floor3/splash-{i}"));
            yield return Wait.Seconds(0.1f);
        }
        yield return sprite.FadeTo(0, 0.2f);
        crown.Destroy();
    }

    public override void Action(ActivityTaker? taker) => Splash(HitChecker.Finger, 0.5f);

    public override void BreakAction(ActivityTaker? taker) => Splash(HitChecker.Finger, 0.5f);

    protected override void OnUpdate()
    {
        roughness = MathF.Max(0, roughness - Calming * Time.Delta);
        var time = (float)(Time.Now % 1000);
        Waves.Position = rest + new Vector2(MathF.Sin(time * 0.7f) * 0.22f + MathF.Sin(time * 5) * 0.1f * roughness,
            MathF.Sin(time * 1.3f) * 0.02f + MathF.Sin(time * 9) * 0.05f * roughness);
        if (!Pointer.IsDown || Pointer.IsOnInterface) return;
        var finger = HitChecker.Finger;
        if (!Surface.Contains(finger) || Vector2.Distance(finger, touched) < Trail) return;
        touched = finger;
        Ripple(finger);
    }
}

/// <summary>Dolls that are dropped anywhere over the water come to the nearest place in it.</summary>
sealed class PoolTaker : ActivityTaker
{
    public required PoolWater Water { get; init; }

    /// <summary>Null, so that only the finger counts: the body of a doll that stands before the pool covers the water, too.</summary>
    public override Vector2? HeartFor(Activity guest) => null;

    public override bool IsCanBeStanded(Activity target) =>
        base.IsCanBeStanded(target) && !Water.IsLiftedOut(target) && Water.FindRoom(default) != null;

    public override void SetActivity(Activity target) => Water.FindRoom(HitChecker.Finger)?.SetActivity(target);
}
