namespace Spares.Characters.Moves;

/// <summary>Turns nodes that belong to a doll, but aren't part of its skeleton, to the side to which the doll faces.</summary>
public sealed class PersonageElementsFlipper : Component
{
    public required Node[] ObjectsToRotate { get; init; }

    public void Rotate(bool toRight)
    {
        foreach (var thing in ObjectsToRotate) thing.Scale = thing.Scale with { X = MathF.Abs(thing.Scale.X) * (toRight ? 1 : -1) };
    }
}
