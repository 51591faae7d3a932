namespace Common.Kit.Extensions;

public static class PhysicsExtensions
{
    const int Layers = 32;

    /// <summary>Switches the collisions of a layer with all layers, itself included, off or on, apart from the given ones.</summary>
    public static void IgnoreAllCollision2DExcept(bool enable, int layer, params int[] layers)
    {
        for (var other = 0; other < Layers; other++)
            if (!layers.Contains(other)) Physics.IgnoreLayers(layer, other, enable);
    }

    extension(Body body)
    {
        /// <summary>Throws the body so that it comes down on a target. If the angle is too flat for that, a steeper one is used.</summary>
        /// <param name="angle">The angle above the horizon, in degrees.</param>
        public void JumpTo(Vector2 target, float angle)
        {
            var way = target - body.Node.WorldPosition;
            var gravity = Physics.Gravity.Length() * Math.Abs(body.GravityScale);
            var distance = Math.Max(Math.Abs(way.X), 0.01f + 0.05f * Math.Abs(way.Y));
            var steepest = MathF.Atan2(way.Y, distance) * (180 / MathF.PI);
            angle = Math.Clamp(angle, steepest + 0.1f * (90 - steepest), 89);
            var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
            var speed = MathF.Sqrt(gravity * distance * distance / (2 * cos * (distance * sin - way.Y * cos)));
            body.Velocity = new Vector2(way.X < 0 ? -cos : cos, sin) * speed;
        }

        /// <summary>
        /// Pushes the body away from a place in the next physics step. The force falls with the distance and ends at the radius.
        /// </summary>
        public void AddExplosionForce(float force, Vector2 position, float radius)
        {
            var way = body.Node.WorldPosition - position;
            var strength = Math.Max(0, 1 - way.Length() / radius);
            if (way.Length() > 1e-5f) body.AddForce(Vector2.Normalize(way) * force * strength);
        }
    }
}
