namespace Ovra;

/// <summary>An offer that shows a scene of its own between two others, not more often than its interval allows.</summary>
public abstract class SceneOfferBase : ISceneOffer
{
    const float default_interval = 65;

    double last_show_time = double.NegativeInfinity;

    /// <summary>Whether the offer may also act when the scene stays the same.</summary>
    protected bool allowOnSameScene { get; init; }

    protected static string target_scene => SceneLoaderBase.GetTargetSceneName();

    public abstract int priority { get; }
    public abstract bool type { get; }
    public abstract string? OfferScene { get; }

    /// <summary>The names of the scenes after which the offer may come.</summary>
    public abstract IReadOnlyCollection<string>? ScenesList { get; }

    public virtual bool IsValid => true;
    public virtual bool IsEmpty => ScenesList is not { Count: > 0 } || IsInvalidOfferScene(OfferScene);

    bool IsInvalidOfferScene(string? scene)
    {
        if (scene is null or "" or SceneLoaderBase.none_scene) return true;
        if (SceneList.Has(scene)) return false;
        if (Desktop.IsDevelopmentBuild)
            OvraDebug.SceneLoader.Error($"{GetType().Name}: scene {scene} in build not found and offer logic is disabled.");
        return true;
    }

    public virtual bool CanBeShown(string current_scene) =>
        NetworkReachabilityHandler.IsReachable && ScenesList?.Contains(current_scene) == true;

    public virtual bool CanBeShown(string current_scene, string target_scene) => CanBeShown(current_scene);

    /// <summary>The least seconds of game time between the end of one offer and the next.</summary>
    protected virtual float Interval(string current_scene) => default_interval;

    public OfferReply TryShow(string current_scene, string target_scene)
    {
        if (target_scene == OfferScene)
        {
            OvraDebug.SceneLoader.Error(
                $"You can't call transition to {OfferScene}! You must configure offer handler in CustomSettings scripts.");
            return OfferReply.Skipped;
        }
        if (current_scene == OfferScene || (!allowOnSameScene && current_scene == target_scene)) return OfferReply.Skipped;
        if (Time.Now <= last_show_time + Interval(current_scene)) return OfferReply.Skipped;
        var reply = OnShow(current_scene);
        if (reply != OfferReply.Skipped) SceneLoaderBase.SetTargetScene(OfferScene!);
        return reply;
    }

    /// <summary>Called when the offer is about to be shown, and can still decline.</summary>
    protected virtual OfferReply OnShow(string current_scene) => OfferReply.ShownNoAds;

    /// <summary>Must be called when the offer's scene is complete. The player then goes on to the scene to which he was going.</summary>
    public virtual void OnComplete()
    {
        last_show_time = Time.Now;
        this.CompleteOffer();
        OnClose();
    }

    protected virtual void OnClose() { }
}
