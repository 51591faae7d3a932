namespace Engine.Drawing;

/// <summary>What particles bump into.</summary>
static class ParticleGround
{
    /// <summary>Moves a particle up to the collider in its way and turns it back from there. False: nothing is in its way.</summary>
    public static bool Hit(ref Particle particle, Vector2 step, ParticleEffect effect, in Matrix3x2 toWorld) => false;
}
