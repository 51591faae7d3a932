namespace Game.Kit.Fingers;

/// <summary>Where a hand points: a point of the world, or a thing in the world or in the interface, which it follows.</summary>
public readonly record struct FingerPlace(Node? Thing, Vector2 Offset)
{
    public Vector2 OnScreen
    {
        get
        {
            if (Thing is { IsAlive: true } && Offset == default) return Interface.PlaceOnScreen(Thing);
            return Camera.Main?.ToScreen(Thing is { IsAlive: true } ? Thing.WorldPosition + Offset : Offset) ?? default;
        }
    }

    public static implicit operator FingerPlace(Vector2 world) => new(null, world);
    public static implicit operator FingerPlace(Node thing) => new(thing, default);
}
