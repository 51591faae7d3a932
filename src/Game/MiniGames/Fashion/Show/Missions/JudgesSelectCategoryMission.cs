using Game.Kit.Cameras;
using Game.Kit.Missions;
using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Missions;

/// <summary>The judges greet one after the other, and tell the theme and the colour of the show.</summary>
sealed class JudgesSelectCategoryMission(ActionCamera actionCamera, FashionShowViewers viewers) : MissionBase
{
    FashionShowStateController states = null!;
    FashionShowJudgesState judges = null!;

    [Quack]
    public void Construct(FashionShowStateController stateController) => (states, judges) = (stateController, stateController.GetState<FashionShowJudgesState>());

    protected override void OnEnable() => judges.OnCompleteGenerateCategory += End;

    protected override void OnDisable() => judges.OnCompleteGenerateCategory -= End;

    protected override void Mission() => Run(async () =>
    {
        states.SetState(FashionState.Judges);
        viewers.ReactOnJudges(3, judges.cameraPresetLeft.Duration + judges.cameraPresetRight.Duration + judges.cameraPresetDefault.Duration);
        await actionCamera.MoveByPresetAsync(judges.cameraPresetLeft);
        judges.PlayGreetings(judges.cameraPresetRight.Duration);
        await actionCamera.MoveByPresetAsync(judges.cameraPresetRight);
        await actionCamera.MoveByPresetAsync(judges.cameraPresetDefault);
        judges.GenerateFashionCategory();
    });
}
