using System.Reflection;

namespace Engine.Nodes;

/// <summary>Sets a scene's name where it differs from the name of its class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SceneNameAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>All scenes that can be loaded, by name.</summary>
public static class SceneList
{
    static readonly Dictionary<string, Type> scenes = [];

    public static IEnumerable<string> Names => scenes.Keys.Order();

    public static bool Has(string name) => scenes.ContainsKey(name);

    /// <summary>Adds a scene class; it replaces an earlier one of that name.</summary>
    public static void Add(string name, Type scene) => scenes[name] = scene;

    internal static void Clear() => scenes.Clear();

    /// <summary>
    /// Adds every scene class of a program. Without a name of its own, the class "SodaScene" is the scene "Soda". Two classes of one name
    /// are an error. From now on, each run of the game finds the program's static fields as they were before the first one.
    /// </summary>
    public static void AddAll(Assembly program)
    {
        StaticState.LookAfter(program);
        foreach (var type in program.GetTypes())
            if (type.IsSubclassOf(typeof(Scene)) && !type.IsAbstract && type.GetConstructor([]) != null
                && !scenes.TryAdd(NameOf(type), type) && scenes[NameOf(type)] != type)
                throw new InvalidOperationException($"Both {scenes[NameOf(type)]} and {type} are the scene \"{NameOf(type)}\".");
    }

    public static string NameOf(Type scene)
    {
        if (scene.GetCustomAttribute<SceneNameAttribute>() is { } given) return given.Name;
        return scene.Name.EndsWith("Scene") && scene.Name.Length > 5 ? scene.Name[..^5] : scene.Name;
    }

    internal static Scene Create(string name)
    {
        if (!scenes.TryGetValue(name, out var type)) throw new ArgumentException($"There is no scene \"{name}\".");
        var scene = (Scene)Activator.CreateInstance(type)!;
        scene.Name = name;
        return scene;
    }
}
