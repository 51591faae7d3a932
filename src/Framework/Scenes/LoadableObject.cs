using System.Globalization;

namespace Ovra;

/// <summary>
/// Content that a scene may need. It is loaded at once in the background, or while the screen is covered: at the next change of scenes, or
/// at the first one that leads to a scene which needs it. A load that fails counts as done, so that no transition waits for it.
/// </summary>
public abstract class LoadableObject(string identifier) : ILoadable, ISceneOffer
{
    bool loadPrepared;
    IReadOnlyCollection<string>? dependent_scenes;

    public string identifier { get; protected set; } = identifier;
    public bool isDone { get; protected set; }
    public abstract float progress { get; }

    /// <summary>The size in bytes; 0 if it isn't known.</summary>
    protected long content_length { get; set; }

    /// <summary>The steps that do the loading.</summary>
    protected abstract IEnumerator GetInstruction();

    public LoadableObject LoadForNextScene()
    {
        if (isDone) OvraDebug.SceneLoader.Error("LoadableObject already loaded, but you try call LoadForNextScene().");
        else SceneLoaderBase.AddLoadable(this);
        return this;
    }

    public LoadableObject LoadAsync()
    {
        if (!isDone && !loadPrepared) CoroutineHandler.Start(Load());
        return this;
    }

    /// <summary>
    /// Loads the content at the next change of scenes if the program is still in its first, empty scene; otherwise at once.
    /// </summary>
    public LoadableObject LoadOnZeroScene()
    {
        if (isDone)
        {
            OvraDebug.SceneLoader.Error("LoadableObject already loaded, but you try call LoadOnZeroScene().");
            return this;
        }
        if (!SceneLoaderBase.IsSceneActive(SceneLoaderBase.zero_scene)) LoadAsync();
        return isDone ? this : LoadForNextScene();
    }

    /// <summary>Loads the content on the way to one of these scenes; an empty list stands for every scene.</summary>
    public LoadableObject SetNecessaryFor(IReadOnlyCollection<string> necessary_for_scenes)
    {
        if (isDone) return this;
        var isOnTheWay = SceneLoaderBase.IsLoadingLevel() && IsFor(necessary_for_scenes, SceneLoaderBase.GetTargetSceneName());
        dependent_scenes = necessary_for_scenes;
        if (isOnTheWay)
        {
            SceneLoaderBase.AddLoadable(this);
            SceneLoaderBase.RemoveOffer(this);
        }
        else SceneLoaderBase.AddOffer(this);
        return this;
    }

    public LoadableObject ClearNecessaryAll()
    {
        if (isDone) return this;
        SceneLoaderBase.RemoveOffer(this);
        SceneLoaderBase.RemoveLoadable(identifier);
        dependent_scenes = null;
        return this;
    }

    /// <summary>Gives up the load, which then counts as done.</summary>
    public virtual void Dispose() => isDone = true;

    public IEnumerator GetEnumerator() => loadPrepared ? WaitUntilDone() : Load();

    IEnumerator WaitUntilDone()
    {
        while (!isDone) yield return null;
    }

    IEnumerator Load()
    {
        (isDone, loadPrepared) = (false, true);
        var steps = new SafeSteps(GetInstruction, identifier);
        while (steps.MoveNext()) yield return steps.Current;
        isDone = true;
    }

    public string GetProgressBytesString() => content_length == 0 ? "" : BytesToString((long)(progress * content_length), content_length);

    /// <summary>The loaded and the whole size, such as "1.5/3.25 Mb", in the unit that suits the whole.</summary>
    public static string BytesToString(long current, long total)
    {
        var unit = Math.Clamp((int)Math.Log(Math.Max(total, 1), 1024), 0, 3);
        var size = Math.Pow(1024, unit);
        string[] units = ["b", "Kb", "Mb", "Gb"];
        return string.Create(CultureInfo.InvariantCulture, $"{Math.Round(current / size, 2)}/{Math.Round(total / size, 2)} {units[unit]}");
    }

    static bool IsFor(IReadOnlyCollection<string>? scenes, string scene) => scenes != null && (scenes.Count == 0 || scenes.Contains(scene));

    int ISceneOffer.priority => 40;
    bool ISceneOffer.type => false;
    bool ISceneOffer.IsEmpty => false;
    bool ISceneOffer.IsValid => !isDone && dependent_scenes != null;
    IReadOnlyCollection<string>? ISceneOffer.ScenesList => dependent_scenes;
    string? ISceneOffer.OfferScene => null;

    OfferReply ISceneOffer.TryShow(string current_scene, string target_scene)
    {
        if (current_scene != target_scene && IsFor(dependent_scenes, target_scene)) SceneLoaderBase.AddLoadable(this);
        return OfferReply.Skipped;
    }

    bool ISceneOffer.CanBeShown(string current_scene, string target_scene) => false;
}
