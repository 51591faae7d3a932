namespace Ovra;

/// <summary>
/// The cover over the whole screen. It darkens before a change of scenes and clears afterwards, in real time, so also during a pause. Its
/// node carries the cover, its first child the picture that can fill the screen instead; all other children are shown while a scene loads.
/// </summary>
public sealed class ServiceFade : AgentObject<ServiceFade>
{
    /// <summary>
    /// The most that the fill may grow in a frame, as a share of the screen. The filling can then be seen although a change of scenes makes
    /// some frames long.
    /// </summary>
    const float LargestFillStep = 0.02f;

    static readonly List<IFadeCallbackReceiver> fade_receivers = [];
    static Routine? fadeJob;
    static Action? fadeCallback;

    /// <summary>When the picture began to go, in real time; null while it stays.</summary>
    static double? leaving;

    AlphaGroup fade_group = null!;
    Image background = null!, imageFillAmount = null!;
    Color default_color;

    /// <summary>
    /// Fades the cover to 0 for a clear screen, or to 1 for a covered one. A new fade ends the running one, whose callback is then called
    /// at once.
    /// </summary>
    public static Routine? FadeScreen(float target_alpha, float duration, Action? callback = null, Color background_color = default)
    {
        FinishJob();
        if (!CheckUIAgent("FadeScreen", add_beginning: true)) return Skip(target_alpha, callback);
        var cover = Instance!;
        cover.Show(filling: false);
        cover.background.Tint = background_color == default ? cover.default_color : background_color;
        if (target_alpha > 0.9f) Begin(cover);
        return Run(cover.MoveAlpha(Math.Clamp(target_alpha, 0, 1), duration), callback);
    }

    /// <summary>Covers the screen with a picture that fills it in the first half of the time and stays for the second.</summary>
    public static Routine? FadeScreenFillAmount(float target, float duration, Action? callback = null, bool visible_loading_ui = false)
    {
        FinishJob();
        if (!CheckUIAgent("FadeScreen", add_beginning: true)) return Skip(target, callback);
        var cover = Instance!;
        cover.Show(filling: true);
        if (target > 0.9f)
        {
            cover.imageFillAmount.Fill = 0;
            Begin(cover);
        }
        return Run(cover.MoveFill(Math.Clamp(target, 0, 1), duration, visible_loading_ui), callback);
    }

    /// <summary>Blocks all touches below the cover from now on, although it is still clear.</summary>
    internal static void TakeTouches()
    {
        if (!CheckUIAgent("FadeScreen", add_beginning: true) || Instance!.Node.Active) return;
        Instance.Show(filling: false);
        Instance.Node.Active = true;
    }

    /// <summary>Says that the cover will come soon. Who begins to tap from now on means the picture after it.</summary>
    /// <param name="comes">False: it was announced, but won't come.</param>
    public static void Announce(bool comes = true) => leaving = comes ? leaving ?? Time.RealNow : null;

    /// <summary>Sets the cover at once, without callbacks.</summary>
    public static void SetAlpha(float target_alpha)
    {
        FinishJob();
        if (CheckUIAgent("FadeScreen", add_beginning: true)) Instance!.fade_group.Alpha = target_alpha;
    }

    public static void ShowLoadingUI() => Instance?.SetLoadingUI(true);

    public static void HideLoadingUI() => Instance?.SetLoadingUI(false);

    public static void AddReceiver(IFadeCallbackReceiver receiver)
    {
        if (!fade_receivers.Contains(receiver)) fade_receivers.Add(receiver);
    }

    public static void RemoveReceiver(IFadeCallbackReceiver receiver) => fade_receivers.Remove(receiver);

    public static void RemoveReceiver<T>() => fade_receivers.RemoveAll(receiver => receiver is T);

    public static T? FindReceiver<T>() => fade_receivers.OfType<T>().FirstOrDefault();

    static void Begin(ServiceFade cover)
    {
        Announce();
        Tell(receiver => receiver.OnScreenBeganToGetDark());
        cover.SetLoadingUI(false);
        cover.Node.Active = true;
    }

    static Routine? Run(IEnumerator job, Action? callback)
    {
        fadeCallback = callback;
        var started = CoroutineHandler.Start(job);
        return started.IsOver ? null : fadeJob = started; // a fade that is over may have begun the next one
    }

    static void FinishJob()
    {
        if (fadeJob is not { IsOver: false } running) return;
        OvraDebug.SceneLoader.Warning("ServieFade ► The current dimming operation is interrupted to start a new one.");
        running.Stop();
        Call();
    }

    static void Call()
    {
        var callback = fadeCallback;
        (fadeJob, fadeCallback) = (null, null);
        if (callback != null) Utils.Try(callback, "Service Fade Callback");
    }

    /// <summary>Calls all callbacks at once if there is no cover to show.</summary>
    static Routine? Skip(float target, Action? callback)
    {
        if (target > 0.99f) Tell(receiver => receiver.OnScreenBeganToGetDark());
        if (target < 0.1f) Tell(receiver => receiver.OnScreenBecameFullyVisible());
        callback?.Invoke();
        return null;
    }

    static void Tell(Action<IFadeCallbackReceiver> call)
    {
        foreach (var receiver in fade_receivers.ToArray()) Utils.Try(() => call(receiver), "ServiceFade");
    }

    IEnumerator MoveAlpha(float target, float duration)
    {
        if (duration > 0) yield return Move(fade_group.Alpha, target, duration, value => fade_group.Alpha = value);
        else fade_group.Alpha = target;
        End(target);
    }

    IEnumerator MoveFill(float target, float duration, bool visible_loading_ui)
    {
        var speed = 2 * Utils.CalcMultiplier(imageFillAmount.Fill, target, duration);
        while (duration > 0 && imageFillAmount.Fill != target)
        {
            var step = Math.Min(speed * Time.RealDelta, LargestFillStep);
            imageFillAmount.Fill += Math.Clamp(target - imageFillAmount.Fill, -step, step);
            yield return null;
        }
        imageFillAmount.Fill = target;
        if (visible_loading_ui && target > 0.5f) ShowLoadingUI();
        if (duration > 0 && target > 0) yield return Wait.RealSeconds(duration / 2);
        End(target);
    }

    static IEnumerator Move(float from, float to, float duration, Action<float> set)
    {
        for (var time = Time.RealDelta; time < duration; time += Time.RealDelta)
        {
            set(float.Lerp(from, to, time / duration));
            yield return null;
        }
        set(to);
    }

    void End(float target)
    {
        if (target < 0.01f)
        {
            (Node.Active, fade_group.Alpha) = (false, 0);
            Pointer.SeesAnew(leaving);
            leaving = null;
            Tell(receiver => receiver.OnScreenBecameFullyVisible());
        }
        Call();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (fade_group, background) = (Node.Require<AlphaGroup>(), Node.Require<Image>());
        imageFillAmount = Node.Children[0].Require<Image>();
        (default_color, fade_group.Alpha) = (background.Tint, 0);
        SetLoadingUI(false);
        Node.Active = false;
    }

    void Show(bool filling)
    {
        (background.Enabled, imageFillAmount.Node.Active) = (!filling, filling);
        if (filling) fade_group.Alpha = 1;
    }

    void SetLoadingUI(bool visible)
    {
        foreach (var child in Node.Children.Skip(1)) child.Active = visible;
    }
}
