namespace Ovra;

public partial class SceneLoaderBase
{
    static readonly List<ILoadable> loaddable_list = [];

    /// <summary>Makes the next change of scenes wait for this content.</summary>
    public static void AddLoadable(ILoadable? loadable)
    {
        if (loadable is { isDone: false }) loaddable_list.Add(loadable);
    }

    public static void RemoveLoadable(ILoadable? loadable)
    {
        if (loadable is { isDone: false }) RemoveLoadable(loadable.identifier);
    }

    /// <summary>Removes the content from the queue and disposes it.</summary>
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

    /// <summary>The routine that loads everything in the queue, one after another; null if the queue is empty.</summary>
    internal static IEnumerator? LoadResourcesAction() => IsResourcesAreWaiting() ? new LoadResources(loaddable_list).Run() : null;
}
