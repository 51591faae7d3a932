using Common.Kit.Lessons;
using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;
using Game.Reception.Hub.QuickEntry;

namespace Game.Reception.Lessons;

public enum FittingStep : byte { OpenBall = 0, StandAvatarToPodium = 1, Finish = 2, ABTest_TapPlayButton = 3, ABTest_TapAvatarButton = 4 }

/// <summary>
/// The second lesson: the fitting room's ball is opened, and a doll is brought onto its podium. When it is over, the house is the child's
/// own: dolls walk about and wish, and the view can be moved.
/// </summary>
public sealed class TutorialForFittingRoom : Component
{
    /// <summary>Players' files have this key without its "g".</summary>
    public const string TutorialKey = "TutorialFittinStep";

    const float BeforeStart = 1, BeforeHand = 0.4f, UntilDoll = 6;

    /// <summary>The place to which the doll is brought. The floor limits it to where a doll may stand.</summary>
    static readonly Vector2 dollPlace = new(-40, 16);

    bool hasBegun;

    public required LessonHand tutorialFinger { get; init; }

    /// <summary>The stage on which the ball is to be opened.</summary>
    public required LessonStage BallStage { get; init; }

    /// <summary>The stage on which the doll is to be brought to the podium.</summary>
    public required LessonStage PodiumStage { get; init; }

    /// <summary>The place on the ball at which the hand points.</summary>
    public required FingerPlace _fittingScenePosition { get; init; }
    public required ResourceBilling ballResourceBilling { get; init; }
    public required ActivityTaker podium { get; init; }
    public required Button backButton { get; init; }

    /// <summary>The quick way into the game; null where there is none.</summary>
    public QuickEntryGameController? QuickEntry { get; init; }

    public FittingStep CurrentStep { get; private set; }

    public static bool IsFinished => Preferences.HasKey(TutorialKey);

    protected override void OnEnable()
    {
        PersonageController.takerTaken += FinishIfOnPodium;
        World.Paused += PutAside;
    }

    protected override void OnDisable()
    {
        PersonageController.takerTaken -= FinishIfOnPodium;
        World.Paused -= PutAside;
        tutorialFinger.Hide();
    }

    protected override void OnStart()
    {
        BallStage.Enabled = PodiumStage.Enabled = false;
        if (IsFinished) return;
        if (NewFingerTutorial.Saved != TutorialSteps.Finish) backButton.Interactable = false;
        else Run(Begin());
    }

    IEnumerator Begin()
    {
        backButton.Interactable = false;
        yield return Wait.Seconds(BeforeStart);
        if (IsFinished) yield break;
        hasBegun = true;
        ballResourceBilling.OnPurchaseSuccess += BallOpen;
        ballResourceBilling.Price = Math.Min(ballResourceBilling.Price, ResourceSystem.GetResource(ballResourceBilling.ResourceType).Count);
        Next(FittingStep.OpenBall);
    }

    void BallOpen()
    {
        OvraDebug.Game.Log("<color=red>Tutorial_2 = открыли шарик </color>");
        Next(FBRemoteConfig.IsOn(ConfigKey.AB_QuickEntryGames) ? FittingStep.ABTest_TapPlayButton : FittingStep.StandAvatarToPodium);
    }

    public void Next(FittingStep step)
    {
        tutorialFinger.Hide();
        BallStage.Enabled = PodiumStage.Enabled = false;
        CurrentStep = step;
        StopRoutines();
        OvraDebug.Game.Log($"<color=cyan>Tutorial_2: step = {(int)step} = {step}</color>");
        switch (step)
        {
            case FittingStep.OpenBall: ShowBall(); break;
            case FittingStep.StandAvatarToPodium: Run(BringDoll(ShowPodium)); break;
            case FittingStep.ABTest_TapPlayButton: Run(BringDoll(ShowPlayButton)); break;
            case FittingStep.ABTest_TapAvatarButton: ShowAvatarButton(); break;
            case FittingStep.Finish: Finish(); break;
        }
    }

    void ShowBall()
    {
        BallStage.Enabled = true;
        tutorialFinger.Show(() => BallStage.IsSet ? new(TutorialAnimations.Tap_Up, _fittingScenePosition) : null, BeforeHand);
    }

    IEnumerator BringDoll(Action then)
    {
        yield return Wait.Seconds(UntilDoll);
        ScriptsController.Instance!.dollListController.SetDollToWorldTutorial(dollPlace);
        then();
    }

    void ShowPodium()
    {
        if (!hasBegun) return; // the lesson was ended meanwhile
        PodiumStage.Enabled = true;
        tutorialFinger.Show(() => PodiumStage.IsSet ? LessonSteps.BringOutDoll() ?? LessonSteps.DragDollTo(podium) : null, BeforeHand);
    }

    void ShowPlayButton()
    {
        if (!hasBegun) return;
        podium.Node.Require<Collider>().Enabled = false; // the button is the only way in
        QuickEntry!.personsAvatarButtonsController.quickSceneLoader.nextCabinetType = CabinetType.FITTING;
        var play = QuickEntry.playButton;
        play.Node.Active = true;
        play.OnClicked += GoOn;
        tutorialFinger.Show(() => LessonSteps.BringOutDoll() ?? new(TutorialAnimations.Tap_Up, play.Node), BeforeHand);

        void GoOn()
        {
            play.OnClicked -= GoOn;
            Next(FittingStep.ABTest_TapAvatarButton);
        }
    }

    void ShowAvatarButton()
    {
        var (play, avatar) = (QuickEntry!.playButton, QuickEntry.personsAvatarButtonsController.personAvatarButtons[0]);
        avatar.OnClicked += _ => Next(FittingStep.Finish);
        tutorialFinger.Show(() => new(TutorialAnimations.Tap_Up, avatar.Node.IsLive ? avatar.Node : play.Node), BeforeHand);
    }

    void FinishIfOnPodium(ActivityTaker taker)
    {
        if (taker == podium && !IsFinished) FinishStep();
    }

    /// <summary>Ends the lesson, whichever doll has got onto the podium.</summary>
    public void FinishStep() => Next(FittingStep.Finish);

    void Finish()
    {
        hasBegun = false;
        ballResourceBilling.OnPurchaseSuccess -= BallOpen;
        SaveFinished();
        OpenWayHome();
    }

    /// <summary>Unlocks the home button, unless the elevator's lesson follows, which does so at its end.</summary>
    void OpenWayHome()
    {
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance)) backButton.Interactable = true;
    }

    /// <summary>Saves that the lessons are over and the house is the child's own.</summary>
    public static void SaveFinished()
    {
        MainGameController.Instance!.SaveTutorial();
        Preferences.SetInt(TutorialKey, 1);
        Preferences.Save();
    }

    /// <summary>Ends the lesson for a child that leaves after the ball was opened, as it has learned enough.</summary>
    void Completed()
    {
        if (!hasBegun || CurrentStep is FittingStep.OpenBall or FittingStep.Finish) return;
        OvraDebug.Game.Log("<color=cyan>Tutorial = Save_Tutorial_Fitting_Step </color>");
        hasBegun = false;
        SaveFinished();
        OpenWayHome();
        tutorialFinger.Hide();
        PodiumStage.Enabled = false;
    }

    /// <summary>Ends the lesson when the window is minimised, because the child may not come back.</summary>
    void PutAside(bool isPaused)
    {
        if (isPaused) Completed();
    }

    protected override void OnDestroy() => Completed();
}
