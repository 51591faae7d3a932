namespace Ovra;

/// <summary>
/// A service that exists at most once, is created when it is first needed, and outlives every scene. If one stands in a scene, it takes the
/// role until that scene ends.
/// </summary>
public abstract class AgentObject<T> : Component where T : AgentObject<T>, new()
{
    static T? agent;

    /// <summary>The service, or null before its first use.</summary>
    public static T? Instance => agent;

    protected static T CheckAgent() => agent ?? ServiceContainer.AddComponent<T>();

    /// <summary>
    /// Creates the agent from the template of that name, unless it exists. Returns false, with a warning, if there is no such template.
    /// </summary>
    protected static bool CheckAgent(string prefab_path) => CheckAgent(prefab_path, ServiceContainer.Instantiate);

    /// <summary>
    /// Like <see cref="CheckAgent(string)"/>, but the agent stands on the canvas above all scenes; with <paramref name="add_beginning"/>,
    /// behind everything that is already there.
    /// </summary>
    protected static bool CheckUIAgent(string prefab_path, bool add_beginning) =>
        CheckAgent(prefab_path, made => ServiceContainer.InstantiateUI(made, add_beginning));

    static bool CheckAgent(string prefab_path, Func<Node, Node> place)
    {
        if (agent != null) return true;
        if (Templates.Make(prefab_path) is { } made)
        {
            place(made);
            return true;
        }
        Log.Warning($"{typeof(T).FullName}: Prefab not found to path {prefab_path}");
        return false;
    }

    protected override void OnCreate()
    {
        if (agent == null) agent = (T)this;
        else if (agent != this) Destroy();
    }

    protected override void OnDestroy()
    {
        if (agent == this) agent = null;
    }
}
