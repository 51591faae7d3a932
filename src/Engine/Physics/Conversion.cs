using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using AetherVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine.Physics;

static class Conversion
{
    public static AetherVector ToAether(this Vector2 vector) => new(vector.X, vector.Y);

    public static Vector2 ToEngine(this AetherVector vector) => new(vector.X, vector.Y);

    /// <summary>Puts a body somewhere else at once, without pushing anything on the way.</summary>
    public static void MoveTo(this AetherBody body, Vector2 place, float radians)
    {
        var position = place.ToAether();
        body.SetTransformIgnoreContacts(ref position, radians);
    }
}
