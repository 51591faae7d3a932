namespace Common.Kit.Raycasts;

/// <summary>Finds what lies under the player's finger.</summary>
public sealed class InputRaycastService(IInputService inputService)
{
    /// <summary>The mask of node layers that are searched.</summary>
    public int Layers { get; set; } = RaycastService.DefaultLayers;

    /// <summary>Returns all components of this type under the pointer, the top-most first.</summary>
    /// <param name="reach">The distance up to which things are found if nothing lies under the pointer, because small hands miss.</param>
    public T[] RaycastAll<T>(float reach = 0) where T : class
    {
        var place = inputService.GetWorldTouchPosition();
        var found = Physics.At(place, Layers).Owners<T>();
        return found.Length == 0 && reach > 0 ? Physics.InCircle(place, reach, Layers).Owners<T>() : found;
    }
}
