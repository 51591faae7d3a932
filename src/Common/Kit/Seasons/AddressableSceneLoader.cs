using System.Reflection;

namespace Common.Kit.Seasons;

/// <summary>Knows all games of the feasts, and the player's choice that opens each.</summary>
public static class AddressableSceneLoader
{
    static readonly (AddressableSceneProviderAttribute Provider, Type Scene)[] _sceneProviders =
    [
        .. AwakeStatic.Programs.SelectMany(program => program.GetTypes())
            .SelectMany(scene => scene.GetCustomAttributes<AddressableSceneProviderAttribute>(), (scene, provider) => (provider, scene))
            .OrderBy(entry => entry.provider is not AccessorySceneProviderAttribute).ThenBy(entry => entry.scene.Name),
    ];

    /// <summary>Whether there is a game for such a choice.</summary>
    public static bool Has(Func<AddressableSceneProviderAttribute, bool> provider) =>
        Array.Exists(_sceneProviders, entry => provider(entry.Provider));

    /// <summary>Creates the scene of the chosen game; without a choice, that of the first one.</summary>
    internal static Scene? MakeScene()
    {
        var chosen = Array.Find(_sceneProviders, entry => entry.Provider.IsCanProvideScene).Scene ?? _sceneProviders.FirstOrDefault().Scene;
        return chosen == null ? null : (Scene)Activator.CreateInstance(chosen)!;
    }
}
