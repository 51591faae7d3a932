namespace Spares.Framework;

/// <summary>
/// Marks a node that no scene should use any more: the node is hidden, and an error tells where it stands and what to use instead.
/// </summary>
public sealed class ObsoletedPrefabComponent(string comment) : Component
{
    protected override void OnStart()
    {
        Log.Error($"Game object {Node.Name} on scene {SceneLoaderBase.GetCurrentSceneName()} are obsoleted: {comment}");
        Node.Active = false;
    }
}
