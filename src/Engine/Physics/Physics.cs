namespace Engine.Physics;

public static class Physics
{
    internal static void Step(float seconds) { }

    internal static void Reset() { }
}
