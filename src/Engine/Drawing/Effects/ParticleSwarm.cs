namespace Engine.Drawing.Effects;

struct Particle
{
    public Vector2 Position, Velocity;
    public float Age, Life, Size, Rotation, Spin;
    public Color Color;
    public int Kind;

    public readonly float Share => Age / Life;
}

/// <summary>The living particles of one effect, packed together.</summary>
sealed class ParticleSwarm
{
    /// <summary>Steps of the golden ratio around a circle spread any number of particles evenly.</summary>
    const float Golden = 0.618034f;

    Particle[] all = [];
    float turn;

    public int Count { get; private set; }

    public ReadOnlySpan<Particle> Living => all.AsSpan(0, Count);

    public void Clear() => Count = 0;

    /// <param name="place">The matrix from the source to the space in which the particles move.</param>
    /// <param name="kinds">How many different pictures there are.</param>
    public void Add(ParticleEffect effect, in Matrix3x2 place, int kinds)
    {
        if (Count >= effect.Most) return;
        if (Count == all.Length) Array.Resize(ref all, Math.Clamp(Count * 2, 16, effect.Most));
        turn = Count == 0 ? Chance.Value : (turn + Golden) % 1;
        var from = PickPlace(effect, turn, out var angle);
        var scale = MathF.Sqrt(MathF.Abs(place.GetDeterminant()));
        all[Count++] = new()
        {
            Position = Vector2.Transform(from, place),
            Velocity = Vector2.TransformNormal(new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * effect.Speed.Pick(), place),
            Life = MathF.Max(0.01f, effect.Life.Pick()), Size = effect.Size.Pick() * scale,
            Rotation = effect.Rotation.Pick(), Spin = effect.Spin.Pick(), Color = Chance.Pick(effect.Colors),
            Kind = effect.Frame ?? Chance.Range(0, kinds),
        };
    }

    /// <summary>Picks where a particle begins. On the rim of an ellipse, particles fly outwards, whatever the effect's direction.</summary>
    static Vector2 PickPlace(ParticleEffect effect, float turn, out float angle)
    {
        angle = (effect.Direction + (turn - 0.5f) * effect.Fan) * (MathF.PI / 180);
        if (effect.Source == ParticleSource.Point) return default;
        if (effect.Source == ParticleSource.Rectangle) return new Vector2(Chance.Value - 0.5f, Chance.Value - 0.5f) * effect.Area;
        var isOnRim = effect.Source == ParticleSource.Rim;
        var around = (isOnRim ? turn : Chance.Value) * MathF.Tau;
        var far = isOnRim ? 0.5f : MathF.Sqrt(Chance.Value) / 2;
        if (isOnRim) angle = around;
        return new Vector2(MathF.Cos(around), MathF.Sin(around)) * far * effect.Area;
    }

    public void Advance(ParticleEffect effect, float seconds, in Matrix3x2 toWorld, ICollection<Collider>? met = null)
    {
        var slowing = MathF.Max(0, 1 - effect.Drag * seconds);
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref all[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                particle = all[--Count];
                i--;
                continue;
            }
            particle.Velocity = (particle.Velocity + effect.Gravity * seconds) * slowing;
            particle.Rotation += particle.Spin * seconds;
            var step = particle.Velocity * seconds;
            if (effect.CollidesWith == 0 || !ParticleGround.Hit(ref particle, step, effect, toWorld, met)) particle.Position += step;
        }
    }

    /// <param name="radius">The radius of the largest picture at size 1, in units.</param>
    public Box Bounds(float radius)
    {
        var bounds = Box.Nothing;
        var largest = 0f;
        foreach (ref readonly var particle in Living)
        {
            bounds = new(Vector2.Min(bounds.Min, particle.Position), Vector2.Max(bounds.Max, particle.Position));
            largest = MathF.Max(largest, particle.Size);
        }
        var rim = new Vector2(largest * radius);
        return new(bounds.Min - rim, bounds.Max + rim);
    }
}
