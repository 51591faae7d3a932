namespace Engine.Drawing.Effects;

/// <summary>Finds the colliders that particles bump into.</summary>
static class ParticleGround
{
    /// <summary>The distance from a collider at which a particle comes to rest, so that its next step doesn't begin inside.</summary>
    const float Gap = 0.01f;

    /// <summary>Moves a particle up to the collider in its way and turns it back from there. False: nothing is in its way.</summary>
    /// <param name="met">Gets all colliders in the way, also triggers, which stop nothing.</param>
    public static bool Hit(ref Particle particle, Vector2 step, ParticleEffect effect, in Matrix3x2 toWorld, ICollection<Collider>? met)
    {
        var from = Vector2.Transform(particle.Position, toWorld);
        var way = Vector2.TransformNormal(step, toWorld);
        var length = way.Length();
        if (length == 0 || !Matrix3x2.Invert(toWorld, out var fromWorld)) return false;
        RayHit? nearest = null;
        foreach (var hit in Physics.Physics.Ray(from, way, length, effect.CollidesWith))
        {
            if (hit.Collider.IsTrigger) met?.Add(hit.Collider);
            else if (!(nearest?.Distance <= hit.Distance)) nearest = hit;
        }
        if (nearest is not { } wall) return false;
        met?.Add(wall.Collider);
        particle.Position = Vector2.Transform(wall.Point + wall.Normal * Gap, fromWorld);
        var away = Vector2.Reflect(Vector2.TransformNormal(particle.Velocity, toWorld), wall.Normal);
        particle.Velocity = Vector2.TransformNormal(away, fromWorld) * effect.Bounce;
        return true;
    }
}
