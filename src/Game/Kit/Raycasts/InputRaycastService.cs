namespace Game.Kit.Raycasts;

/// <summary>Finds what lies under the player's finger.</summary>
public sealed class InputRaycastService(IInputService inputService)
{
    /// <summary>Bits of the node layers that are looked at.</summary>
    public int Layers { get; set; } = RaycastService.DefaultLayers;

    /// <summary>All things of that kind, the top-most first; empty when there are none.</summary>
    /// <param name="reach">Small hands miss: if nothing lies under the finger itself, whatever is this near counts.</param>
    public T[] RaycastAll<T>(float reach = 0) where T : class
    {
        var place = inputService.GetWorldTouchPosition();
        var found = Physics.At(place, Layers).Owners<T>();
        return found.Length == 0 && reach > 0 ? Physics.InCircle(place, reach, Layers).Owners<T>() : found;
    }
}
