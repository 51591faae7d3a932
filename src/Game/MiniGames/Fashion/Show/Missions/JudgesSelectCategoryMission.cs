using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Missions;

/// <summary>
/// Lets the judges greet one after the other, and tell the theme and the colour of the show. A tap on the stage makes them hurry.
/// </summary>
sealed class JudgesSelectCategoryMission(ActionCamera actionCamera, FashionShowViewers viewers) : MissionBase
{
    const float QuickLook = 0.7f;

    FashionShowStateController states = null!;
    FashionShowJudgesState judges = null!;
    bool isGreeting;

    [Quack]
    public void Construct(FashionShowStateController stateController) =>
        (states, judges) = (stateController, stateController.GetState<FashionShowJudgesState>());

    protected override void OnEnable() => judges.OnCompleteGenerateCategory += End;

    protected override void OnDisable() => judges.OnCompleteGenerateCategory -= End;

    protected override void Mission() => Run(async () =>
    {
        states.SetState(FashionState.Judges);
        viewers.ReactOnJudges(3, judges.cameraPresetLeft.Duration + judges.cameraPresetRight.Duration
            + judges.cameraPresetDefault.Duration);
        isGreeting = true;
        var isCalm = await actionCamera.MoveByPresetAsync(judges.cameraPresetLeft);
        judges.PlayGreetings(isCalm ? judges.cameraPresetRight.Duration : QuickLook);
        isCalm = isCalm && await actionCamera.MoveByPresetAsync(judges.cameraPresetRight)
            && await actionCamera.MoveByPresetAsync(judges.cameraPresetDefault);
        if (!isCalm) await Delay.Seconds(QuickLook);
        isGreeting = false;
        judges.GenerateFashionCategory();
    });

    protected override void OnUpdate()
    {
        if (!Pointer.WentDown || Pointer.IsOnInterface) return;
        // this move replaces the slow one along the desk
        if (isGreeting) actionCamera.MoveByPreset(judges.cameraPresetDefault with { Duration = QuickLook });
        else judges.Hurry();
    }
}
