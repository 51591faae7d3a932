/*
 * Opens and closes the entrance by holding its leaves, from Open until Close.
 */
using Game.Reception.Salon.Furniture;

namespace Game.Reception.Visits;

/// <summary>The way into the house.</summary>
public sealed class Door : Component
{
    public required DoorsTaker Leaves { get; init; }

    public void Open() => Leaves.IsHeld = true;

    public void Close() => Leaves.IsHeld = false;
}
