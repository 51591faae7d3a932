using Game.Reception.Lessons;

namespace Game.Reception.Hub.Challenge;

/// <summary>
/// Leads from any floor to a fashion show. It pulses while a rival waits: once in a run of the game, after the first finished game.
/// </summary>
public sealed class ChallengeButton : Component
{
    /// <summary>The key that is 1 once the popup has opened by itself. Players' files have it without the "n" of "fashion".</summary>
    public const string FIRSTSHOW_KEY = "first_show_buttonFashioBattle";

    const int CanvasOrder = 26;
    const float _scaleStrength = 1.1f, _animDuration = 0.6f, UntilFirstShow = 2, Look = 0.25f;

    static readonly Vector2 size = new(132, 140);

    /// <summary>The keys of the first lessons. They exist from the moment when a lesson has begun.</summary>
    static readonly string[] lessons = [NewFingerTutorial.TutorialKey, TutorialForFittingRoom.TutorialKey];

    Tween? pulse;

    public required Button _button { get; init; }
    public required Image _targetImage { get; init; }
    public required Node _visualRoot { get; init; }

    /// <summary>The shine behind the button.</summary>
    public required Node _alertRoot { get; init; }
    public required Node _particlesObject { get; init; }
    public required Node _exclamationMark { get; init; }
    public required ChallengePopupDollsPresenter _popupDollsPresenter { get; init; }

    static string PictureOf(bool isActive) => ChallengePopupDollsPresenter.Art[isActive ? "challenge-on" : "challenge-off"];

    public static ChallengeButton AddTo(Node root)
    {
        var canvas = root.AddCanvas("Duel", CanvasOrder).Node;
        var holder = canvas.AddFrame("Duel button", CornerPlace.Right(0.12f, 2.3f), size, At.TopRight).Node;
        var alert = holder.AddImage("ui/buttons/selected-glow-round", size: new(190), name: "Alert");
        (alert.TakesTouches, alert.Node.Active) = (false, false);
        var visual = holder.AddFrame("Visual", size: size).Node;
        var button = visual.AddButton(PictureOf(false), size: size, name: "Challenge");
        var mark = visual.AddImage(ChallengePopupDollsPresenter.Art["exclamation"], new(48, 50), new(58), name: "Exclamation");
        var sparks = holder.AddStage("Sparks");
        mark.TakesTouches = mark.Node.Active = sparks.Active = false;
        sparks.Add(new Particles(Effects.Sparkles with { Area = new(0.9f), Rate = 4, Source = ParticleSource.Rim, Size = (0.3f, 0.7f) }));
        return holder.Add(new ChallengeButton
        {
            _button = button, _targetImage = button.Image!, _visualRoot = visual, _alertRoot = alert.Node, _particlesObject = sparks,
            _exclamationMark = mark.Node,
            _popupDollsPresenter = ChallengePopupDollsPresenter.AddTo(root),
        });
    }

    public static bool IsAllTutorialsCompleted_AB_Fashion_Challenge() =>
        FBRemoteConfig.IsOn(ConfigKey.AB_Fashion_Challenge) && Array.TrueForAll(lessons, Preferences.HasKey)
        && (!FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance) || Preferences.HasKey(TutorialForElevator.TutorialKey));

    public static bool IsFirsShow() => Preferences.GetInt(FIRSTSHOW_KEY) == 1;

    public static void SaveFirshShow()
    {
        Preferences.SetInt(FIRSTSHOW_KEY, 1);
        Preferences.Save();
    }

    protected override void OnCreate() => _button.Clicked += OnBtnClick;

    protected override void OnDestroy()
    {
        pulse?.Kill();
        _button.Clicked -= OnBtnClick;
    }

    protected override void OnEnable()
    {
        _popupDollsPresenter.OnClosePopup += UpdateVisualState;
        Run(TryFirstShowPanel());
    }

    protected override void OnDisable()
    {
        _popupDollsPresenter.OnClosePopup -= UpdateVisualState;
        StopRoutines();
    }

    protected override void OnStart() => UpdateVisualState();

    public void UpdateVisualState()
    {
        Node.Active = IsAllTutorialsCompleted_AB_Fashion_Challenge();
        if (!Node.Active) return;
        var isPending = ChallengeSessionData.IsChallengeActive;
        _targetImage.Picture = Picture.Load(PictureOf(isPending));
        _particlesObject.Active = _exclamationMark.Active = isPending;
        if (isPending) StartPulseAnimation_Alert();
        else StopPulseAnimation_Alert();
    }

    public void OnBtnClick()
    {
        if (ChallengeSessionData.IsChallengeActive) _popupDollsPresenter.ShowAcceptChallenge();
        else _popupDollsPresenter.ShowThrowChallenge();
    }

    /// <summary>
    /// Opens the popup by itself once for each player, as soon as the child has done nothing for a while and nothing is open. A child that
    /// has just left the daily presents or a show has seen enough of windows, and one that comes back from a game or another floor has its
    /// own plans: they meet it on a later visit.
    /// </summary>
    public IEnumerator TryFirstShowPanel()
    {
        if (IsFirsShow() || World.Scene!.Name != nameof(Scenes.ReceptionFloor_1)
            || SceneLoaderBase.GetPreviousSceneName() is nameof(Scenes.DailyReward) or nameof(Scenes.FashionShow)
            || MainGameController.Instance is { currentLocation: not CabinetType.NONE }
            || Preferences.GetInt(TutorialForElevator.TutorialKey) != 1) yield break;
        for (var quiet = 0f; quiet < UntilFirstShow; quiet = IsBusy() ? 0 : quiet + Look) yield return Wait.Seconds(Look);
        OnBtnClick();
        SaveFirshShow();
    }

    static bool IsBusy() => Pointer.IsDown || ScriptsController.Instance?.hitChecker?.isActive == false
        || World.Scene!.Root.AllBelow<ClosesOnBack>(inactiveToo: false).Any();

    public void StartPulseAnimation_Alert()
    {
        if (pulse is { IsOver: false }) return;
        _alertRoot.Active = true;
        pulse = Pulse(_alertRoot);
    }

    public void StopPulseAnimation_Alert()
    {
        StopPulse(_alertRoot);
        _alertRoot.Active = false;
    }

    public void StartPulseAnimation_Button()
    {
        if (pulse is not { IsOver: false }) pulse = Pulse(_visualRoot);
    }

    public void StopPulseAnimation_Button() => StopPulse(_visualRoot);

    static Tween Pulse(Node root) => root.ScaleTo(_scaleStrength, _animDuration).BackAndForth();

    void StopPulse(Node root)
    {
        pulse?.Kill();
        root.Scale = Vector2.One;
    }
}
