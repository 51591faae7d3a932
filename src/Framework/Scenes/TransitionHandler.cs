namespace Ovra;

/// <summary>
/// One change of scenes. Its settings can be chained onto the call that started it, before the next frame:
/// <c>SceneLoaderBase.SwitchToScene("MainMenu")?.AnimationDuration(2).FadeColor(Color.White)</c>.
/// </summary>
public abstract class TransitionHandler(string target_scene, float duration, FadeType fade_type)
{
    /// <summary>The most seconds of real time for which a scene that is already there can keep the cover closed.</summary>
    const float LongestHold = 10;

    float fade_in_duration = DurationOrDefault(duration), fade_out_duration = DurationOrDefault(duration);
    float animation_duration;
    double startOfLoading;
    bool handle_loadables = true, allow_screen_obscured_event = true;
    readonly HashSet<object> holders = [];
    bool isUsed;
    Routine? loadAction;
    ISceneOffer? completedOffer;

    /// <summary>The scene to which the transition leads. Offers may change it on the way.</summary>
    public string target_scene { get; internal set; } = target_scene;

    protected bool visible_loading_ui { get; set; } = true;
    protected bool allow_done_transition => holders.Count == 0;

    /// <summary>The colour of the cover; fully transparent stands for the usual one.</summary>
    protected Color fade_color { get; set; }

    public TransitionHandler VisibleLoading(bool visible) => With(() => visible_loading_ui = visible);

    public TransitionHandler FadeColor(Color color) => With(() => fade_color = color);

    public TransitionHandler HandleILoadable(bool handle) => With(() => handle_loadables = handle);

    public TransitionHandler FadeInDuration(float seconds) => With(() => fade_in_duration = DurationOrDefault(seconds));

    public TransitionHandler FadeOutDuration(float seconds) => With(() => fade_out_duration = DurationOrDefault(seconds));

    public TransitionHandler AllowScreenObscuredEvent(bool allow) => With(() => allow_screen_obscured_event = allow);

    /// <summary>Keeps the screen covered for at least this long, in real seconds from the start of loading.</summary>
    public TransitionHandler AnimationDuration(float seconds) => With(() => animation_duration = seconds);

    /// <summary>If false, the loaded scene waits under the cover until this is called with true.</summary>
    /// <param name="holder">The caller, if several may hold the same scene back. The scene then waits until each has allowed it.</param>
    public TransitionHandler AllowSceneActivation(bool allow = true, object? holder = null)
    {
        OvraDebug.SceneLoader.Log("Allow scene activation state changed to " + allow);
        if (allow) holders.Remove(holder ?? this);
        else holders.Add(holder ?? this);
        return this;
    }

    public bool IsSceneActivationAllowed() => allow_done_transition;

    TransitionHandler With(Action set)
    {
        set();
        return this;
    }

    static float DurationOrDefault(float seconds) => seconds < 0 ? OvraSettings.settings.transition_duration : seconds;

    internal bool IsValid()
    {
        if (target_scene is "" or SceneLoaderBase.none_scene) OvraDebug.SceneLoader.Error("Switch to Null scene is impossible!");
        else if (isUsed) OvraDebug.SceneLoader.Error("The current transition is considered completed and cannot be reused.");
        else
        {
            isUsed = true;
            NextFrameCall.Add(Begin);
            return true;
        }
        return false;
    }

    void Begin()
    {
        if (!IsRunning) return;
        loadAction = CoroutineHandler.Start(Steps());
        CoroutineHandler.Start(loadAction, Finish, bindOnScene: false);
    }

    /// <summary>The steps of the transition. When they end, for whatever reason, the screen is uncovered.</summary>
    protected abstract IEnumerator Steps();

    /// <summary>Ends the transition, so that another one can start. The screen is uncovered unless one starts at once.</summary>
    protected void Finish()
    {
        if (!IsRunning) return;
        SceneLoaderBase.CompleteTransition();
        completedOffer?.CompleteOffer();
        NextFrameCall.Add(() => CoroutineHandler.Start(UncoverWhenAllowed(), bindOnScene: false));
    }

    /// <summary>Uncovers the screen. The new scene has started by now, and may have asked to wait for its content.</summary>
    IEnumerator UncoverWhenAllowed()
    {
        for (var end = Time.RealNow + LongestHold; !allow_done_transition && Time.RealNow < end;) yield return null;
        if (!SceneLoaderBase.IsLoadingLevel()) Uncover();
    }

    protected void Uncover()
    {
        if (visible_loading_ui) ServiceFade.HideLoadingUI();
        Fade(0, fade_out_duration, null);
    }

    /// <summary>
    /// Notes that an offer's scene is complete. If this happens before the transition to that scene has ended, the player goes on from
    /// there as soon as it has.
    /// </summary>
    public virtual void CompleteOffer(ISceneOffer offer)
    {
        if (offer.OfferScene == target_scene) completedOffer = offer;
    }

    bool IsRunning => SceneLoaderBase.GetTransitionHandler() == this;

    /// <summary>Cancels a running transition and uncovers the screen at once.</summary>
    public static void Stop()
    {
        if (SceneLoaderBase.GetTransitionHandler() is not { } running) return;
        OvraDebug.SceneLoader.Log("Stop transition action");
        running.loadAction?.Stop();
        World.CancelLoad();
        World.EndVisit();
        SceneLoaderBase.CompleteTransition();
        running.Fade(0, 0, null);
    }

    void Fade(float target, float seconds, Action? callback)
    {
        if (fade_type == FadeType.Standard) ServiceFade.FadeScreen(target, seconds, callback, fade_color);
        else ServiceFade.FadeScreenFillAmount(target, seconds, callback, visible_loading_ui);
    }

    protected IEnumerator Cover()
    {
        var isCovered = false;
        Fade(1, fade_in_duration, () => isCovered = true);
        while (!isCovered) yield return null;
        startOfLoading = Time.RealNow;
        if (allow_screen_obscured_event) SceneLoaderBase.ScreenObscured();
    }

    /// <summary>Asks the offers on the way from this scene, and waits while an advert is shown.</summary>
    /// <param name="to">The scene to which the offers are told that the way leads; by default, the target scene.</param>
    /// <param name="whileShown">Called when an advert is shown.</param>
    protected IEnumerator AskOffers(string from, string? to = null, Action? whileShown = null)
    {
        if (SceneLoaderBase.CheckAllOffers(from, to ?? target_scene) != OfferReply.ShowWithAds) yield break;
        whileShown?.Invoke();
        yield return AdvertClosed();
    }

    /// <summary>Waits until a full-screen advert closes, also if it hasn't opened yet.</summary>
    protected static object AdvertClosed()
    {
        var isClosed = false;
        AdsInterop.OnFullscreenAdVisibilityChanged += Changed;
        return Wait.Until(() => isClosed);

        void Changed(bool visible)
        {
            if (visible) return;
            isClosed = true;
            AdsInterop.OnFullscreenAdVisibilityChanged -= Changed;
        }
    }

    protected IEnumerator LoadLoadables()
    {
        startOfLoading = Time.RealNow;
        if (handle_loadables && SceneLoaderBase.LoadResourcesAction() is { } loading) yield return loading;
    }

    protected bool IsAnimationOver => Time.RealNow >= startOfLoading + animation_duration;

    /// <summary>The last steps of a transition that keeps its scene. The callback runs while the screen is still dark.</summary>
    protected IEnumerator ChangeBehindCover(Action? screen_changed)
    {
        if (visible_loading_ui && SceneLoaderBase.IsResourcesAreWaiting()) ServiceFade.ShowLoadingUI();
        yield return LoadLoadables();
        while (!IsAnimationOver || !allow_done_transition) yield return null;
        Finish();
        OvraDebug.SceneLoader.Log("Simulation call Screen Changed event");
        if (screen_changed != null) Utils.Try(screen_changed, "On Screen Changed");
    }
}
