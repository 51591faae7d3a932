namespace Ovra;

public partial class SceneLoaderBase
{
    static readonly List<ILoadable> loaddable_list = [];

    /// <summary>The next switch waits for it.</summary>
    public static void AddLoadable(ILoadable? loadable)
    {
        if (loadable is { isDone: false }) loaddable_list.Add(loadable);
    }

    public static void RemoveLoadable(ILoadable? loadable)
    {
        if (loadable is { isDone: false }) RemoveLoadable(loadable.identifier);
    }

    /// <summary>Also tells it to give up.</summary>
    public static void RemoveLoadable(string identifier)
    {
        if (identifier == "") return;
        foreach (var loadable in loaddable_list.Where(loadable => loadable.identifier == identifier).ToList())
        {
            Utils.Try(loadable.Dispose, "Loadable");
            loaddable_list.Remove(loadable);
        }
    }

    public static T? FindLoadable<T>() => loaddable_list.OfType<T>().FirstOrDefault();

    public static bool IsResourcesAreWaiting()
    {
        if (loaddable_list.Exists(loadable => !loadable.isDone)) return true;
        loaddable_list.Clear();
        return false;
    }

    /// <summary>Loads everything that waits, one after another. None when nothing does.</summary>
    internal static IEnumerator? LoadResourcesAction() => IsResourcesAreWaiting() ? new LoadResources(loaddable_list).Run() : null;
}
