using Common.Kit.Lessons;
using Game.Reception.Hub.QuickEntry;

namespace Game.Reception.Lessons;

/// <summary>
/// The first lesson: a hand leads from the first doll to the first game. The lesson is never resumed: a child that leaves it begins anew,
/// see <see cref="ResetSaves"/>. What the child has reached is saved at once.
/// </summary>
public sealed class NewFingerTutorial : Component
{
    public const string TutorialKey = "TutorialStep";

    const float BeforeStart = 0.1f, Hole = 130;

    TutorialSteps currentStep;
    Button? currentButton;
    Routine? showing;
    bool firstStep = true, hasBegun;

    public required IReadOnlyList<Step> Steps { get; init; }
    public required TutorialMask tutorialMask { get; init; }
    public required LessonHand finger { get; init; }

    /// <summary>The door beside the lesson; null if there is none.</summary>
    public DoorMaskView? doorMaskView { get; init; }

    /// <summary>The flight past the rooms before the first step.</summary>
    public TutorialReceptionLook? _tutorialReceptionLook { get; set; }

    /// <summary>True when the child has done all steps.</summary>
    public bool IsFinished { get; private set; }

    public TutorialSteps CurrentStep => currentStep;

    /// <summary>The saved step. Only the low 8 bits count.</summary>
    public static TutorialSteps Saved => (TutorialSteps)(byte)Preferences.GetInt(TutorialKey);

    Step Current => Steps[(int)currentStep];

    protected override void OnEnable() => TutorialAction.finishStep += CheckAction;

    protected override void OnDisable()
    {
        TutorialAction.finishStep -= CheckAction;
        EndHint();
    }

    protected override void OnStart()
    {
        Load();
        foreach (var step in Steps) step.Stage?.Enabled = false;
        if (!IsFinished) showing = this.Invoke(ShowTutorial, BeforeStart);
    }

    void Load()
    {
        if (!Preferences.HasKey(TutorialKey)) Save();
        IsFinished = Saved == TutorialSteps.Finish;
    }

    void Save()
    {
        Preferences.SetInt(TutorialKey, (int)currentStep);
        Preferences.Save();
    }

    void ShowTutorial()
    {
        if (firstStep && _tutorialReceptionLook != null && FBRemoteConfig.IsOn(ConfigKey.AB_look)) _tutorialReceptionLook.ShowMinigames();
        else NextStep();
    }

    /// <summary>Shows the present step.</summary>
    public void NextStep()
    {
        if (IsFinished || hasBegun) return;
        Begin();
        finger.Show(() => Current.Pointing, Current.timeForStart);
        OvraDebug.Game.Log($"<color=cyan>Tutorial_1: step = {(int)currentStep} = {currentStep}</color>");
    }

    void Begin()
    {
        if (firstStep) Current.Prepare();
        (firstStep, hasBegun) = (false, true);
        currentButton?.Interactable = true;
        currentButton = null;
        Current.Stage?.Enabled = true;
        Current.Begin();
    }

    /// <summary>Lets a press of this button end the present step.</summary>
    public void BindNextState(Button button)
    {
        currentButton?.Clicked -= SetNextState;
        currentButton = button;
        button.Clicked += SetNextState;
    }

    /// <summary>Ends the present step if the action belongs to it. Actions of other steps are the child's own affair.</summary>
    void CheckAction(TutorialSteps step)
    {
        if (step == currentStep) SetNextState();
    }

    /// <summary>Ends the present step and begins the next one.</summary>
    public void SetNextState()
    {
        if (IsFinished) return;
        showing?.Stop();
        if (!hasBegun) Begin(); // the child was quicker than the lesson
        var done = Current;
        currentButton?.Clicked -= SetNextState;
        currentButton?.Interactable = false; // a second press would undo the first
        (currentStep, hasBegun) = (Next(), false);
        Save();
        IsFinished = currentStep == TutorialSteps.Finish;
        done.Stage?.Enabled = false;
        done.End();
        EndHint();
        if (!IsFinished) showing = this.Invoke(NextStep, done.timeForNextState);
    }

    /// <summary>The step after the present one. The first game is entered either by bringing the doll or by the quick way in.</summary>
    TutorialSteps Next() => currentStep switch
    {
        TutorialSteps.TapToIndicatorFirstZone when QuickEntryGameController.IsEnableFBR() =>
            TutorialSteps.ABTest_QuickEntryGame_PlayButton_InFirstZone,
        TutorialSteps.SwipeAvatarToPositionInFirstZone => TutorialSteps.Finish,
        _ => currentStep + 1,
    };

    void EndHint()
    {
        finger.Hide();
        tutorialMask.Hide();
    }

    protected override void OnUpdate()
    {
        if (IsFinished || !hasBegun) return;
        if (Current.IsDone?.Invoke() == true) SetNextState();
        else if (!Current.NeedFade || finger.Shown is not { } shown) tutorialMask.Hide();
        else if (!tutorialMask.Enabled) Darken(shown.From);
    }

    void Darken(FingerPlace allBut)
    {
        tutorialMask.Init(allBut, Hole);
        if (Current.isHideDoorMask) doorMaskView?.HideMask();
        else doorMaskView?.ShowMask();
    }
}
