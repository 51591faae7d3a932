using System.Reflection;

namespace Common.Kit.Seasons;

/// <summary>All games of the feasts, each with the choices that open it.</summary>
public static class AddressableSceneLoader
{
    static readonly (AddressableSceneProviderAttribute Provider, Type Scene)[] _sceneProviders =
    [
        .. AwakeStatic.Programs.SelectMany(program => program.GetTypes())
            .SelectMany(scene => scene.GetCustomAttributes<AddressableSceneProviderAttribute>(), (scene, provider) => (provider, scene))
            .OrderBy(entry => entry.provider is not AccessorySceneProviderAttribute).ThenBy(entry => entry.scene.Name),
    ];

    /// <summary>False for a game that is still being built.</summary>
    public static bool Has(Func<AddressableSceneProviderAttribute, bool> provider) =>
        Array.Exists(_sceneProviders, entry => provider(entry.Provider));

    /// <summary>The game that was chosen. Without a choice it is the first one.</summary>
    internal static Scene? MakeScene()
    {
        var chosen = Array.Find(_sceneProviders, entry => entry.Provider.IsCanProvideScene).Scene ?? _sceneProviders.FirstOrDefault().Scene;
        return chosen == null ? null : (Scene)Activator.CreateInstance(chosen)!;
    }
}
