namespace Ovra;

/// <summary>The node that carries all agents, and the canvas above every scene on which their panels stand.</summary>
public static class ServiceContainer
{
    const int AboveEverything = 32766;

    static Node? container, canvas_container;

    public static Node gameObject => container.Is() ? container : container = World.Persistent.Add("ServiceContainer");

    public static Node canvas =>
        canvas_container.Is() ? canvas_container : canvas_container = gameObject.AddCanvas("ServiceCanvas", AboveEverything).Node;

    public static T AddComponent<T>() where T : Component, new() => gameObject.Add<T>();

    public static T AddComponentUI<T>() where T : Component, new() => canvas.Add<T>();

    public static Node Instantiate(Node prefab) => gameObject.Add(prefab);

    /// <summary>Adds a panel to the canvas above all scenes, in front of the other panels or behind them all.</summary>
    public static Node InstantiateUI(Node prefab, bool add_beginning)
    {
        canvas.Add(prefab);
        if (add_beginning) prefab.SiblingIndex = 0;
        return prefab;
    }

    public static void Destroy(Node node)
    {
        if (node == container) Log.Error("It is impossible to destroy a service container!");
        else node.Destroy();
    }
}
