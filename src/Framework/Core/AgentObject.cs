namespace Ovra;

/// <summary>
/// A service that exists at most once, comes to life when somebody first needs it and outlives every scene. One that stands in a scene
/// holds the role until that scene ends.
/// </summary>
public abstract class AgentObject<T> : Component where T : AgentObject<T>, new()
{
    static T? agent;

    /// <summary>None until somebody has needed it.</summary>
    public static T? Instance => agent;

    protected static T CheckAgent() => agent ?? ServiceContainer.AddComponent<T>();

    /// <summary>Makes the agent from the template of that name. False, with a warning, if there is none.</summary>
    protected static bool CheckAgent(string prefab_path) => CheckAgent(prefab_path, ServiceContainer.Instantiate);

    /// <summary>The same on the canvas above all scenes, behind everything that is there when <paramref name="add_beginning"/>.</summary>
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
