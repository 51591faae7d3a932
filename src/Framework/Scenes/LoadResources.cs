namespace Ovra;

/// <summary>Works off the queue of loadables under the cover, with a bar that never jumps.</summary>
sealed class LoadResources(List<ILoadable> queue)
{
    static string loading_message => LocalizationManager.GetLanguage() == Languages.Language.Russian
        ? " Пожалуйста, подождите, скачивается обновление."
        : " Please wait, the update is downloading.";

    float load_percent;

    public IEnumerator Run()
    {
        OvraDebug.SceneLoader.Log("Load resources for scene count: " + queue.Count);
        var tried = new HashSet<ILoadable>(); // the queue may lose some meanwhile, or get more
        while (queue.Find(loadable => !loadable.isDone && tried.Add(loadable)) is { } next) yield return Load(next, queue.IndexOf(next));
        queue.Clear();
        ServiceMessage.Hide();
        OvraDebug.SceneLoader.Log("Load resources for scene done!");
    }

    /// <summary>One that still isn't done at the end has failed, and is told to give up: nobody waits for it again.</summary>
    IEnumerator Load(ILoadable loadable, int index)
    {
        OvraDebug.SceneLoader.Log("Load resources for scene: " + loadable.identifier);
        var steps = new SafeSteps(loadable.GetEnumerator, loadable.identifier);
        while (steps.MoveNext())
        {
            ShowProgress((index + loadable.progress) / Math.Max(index + 1, queue.Count));
            yield return steps.Current;
            ShowSize(loadable.GetProgressBytesString());
        }
        if (!loadable.isDone) Utils.Try(loadable.Dispose, "Loadable");
        yield return Wait.EndOfFrame;
    }

    void ShowProgress(float goal)
    {
        load_percent += Math.Clamp(goal - load_percent, -Time.RealDelta, Time.RealDelta);
        SceneLoaderBase.ChangeLoadProgress(load_percent);
    }

    static void ShowSize(string size)
    {
        if (size == "") ServiceMessage.Hide();
        else ServiceMessage.Show(size + loading_message)?.SetPosition(At.Bottom);
    }
}
