namespace Ovra;

/// <summary>Loads everything in the queue while the screen is covered, and shows the progress without jumps.</summary>
sealed class LoadResources(List<ILoadable> queue)
{
    static string loading_message => LocalizationManager.GetLanguage() == Languages.Language.Russian
        ? " Пожалуйста, подождите, скачивается обновление."
        : " Please wait, the update is downloading.";

    float load_percent;

    public IEnumerator Run()
    {
        OvraDebug.SceneLoader.Log("Load resources for scene count: " + queue.Count);
        var tried = new HashSet<ILoadable>(); // the queue may change meanwhile
        while (queue.Find(loadable => !loadable.isDone && tried.Add(loadable)) is { } next) yield return Load(next, queue.IndexOf(next));
        queue.Clear();
        ServiceMessage.Hide();
        OvraDebug.SceneLoader.Log("Load resources for scene done!");
    }

    /// <summary>
    /// Loads one entry. If it still isn't done at the end, it has failed and is disposed, so that no later transition waits for it.
    /// </summary>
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
