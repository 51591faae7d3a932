namespace Engine.Interface;

/// <summary>Takes the pointer and keys first; what it does not use goes to the world below.</summary>
static class Interface
{
    public static void Dispatch() { }

    public static Vector2 PlaceOnScreen(Node node) =>
        Camera.Main?.ToScreen(node.WorldPosition) ?? throw new InvalidOperationException("There is no camera.");

    public static void Reset() { }
}
