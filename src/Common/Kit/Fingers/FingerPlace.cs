namespace Common.Kit.Fingers;

/// <summary>Where a hand points: a point of the world, or a thing in the world or in the interface, which it follows.</summary>
/// <param name="Offset">The distance from the thing, in units of the world, or in pixels of the layout for a thing of the
/// interface.</param>
public readonly record struct FingerPlace(Node? Thing, Vector2 Offset)
{
    public Vector2 OnScreen
    {
        get
        {
            if (Thing is { IsAlive: true }) return Interface.PlaceOnScreen(Thing, Offset);
            return Camera.Main?.ToScreen(Offset) ?? default;
        }
    }

    public static implicit operator FingerPlace(Vector2 world) => new(null, world);
    public static implicit operator FingerPlace(Node thing) => new(thing, default);
}
