/*
 * Runs two performances in a row, the player's and then the rival's, with events carrying control
 * from step to step. Mission has the photographs taken, starts the player and opens the pose
 * panel, where a chosen pose locks the buttons until it is complete. When a performance ends, its
 * handler calls Evaluate, which hands the doll to the judges, and their completion event leads to
 * GoOn. GoOn starts the rival after the player's marks and ends the mission after the rival's.
 */
using Game.MiniGames.Fashion.Show.Panels;
using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Missions;

/// <summary>Lets the player's doll pose and be marked, and then the rival.</summary>
sealed class FashionShowPodiumMission(
    FashionShowMusicController musicController, FashionShowPlayer fashionShowPlayer, FashionShowEnemy fashionShowEnemy,
    FashionShowViewers viewers,
    PosePhotographer photographer) : MissionBase
{
    const float ShortestEvaluation = 6, LongestEvaluation = 9;

    FashionShowStateController states = null!;
    FashionShowJudgesState judges = null!;
    FashionShowPodiumState podium = null!;
    FashionCharacterPosesPanel poses = null!;

    [Quack]
    public void Construct(FashionShowStateController stateController, FashionShowPanelsController panelsController)
    {
        (states, poses) = (stateController, panelsController.FashionCharacterPosesPanel);
        (judges, podium) = (stateController.GetState<FashionShowJudgesState>(), stateController.GetState<FashionShowPodiumState>());
    }

    /// <summary>
    /// The rival's last pose goes straight to the viewers, while the player's passes through
    /// EndPoses, which also has the panel to close. UnlockPoses isn't in this list because Mission
    /// adds it.
    /// </summary>
    protected override void OnEnable()
    {
        poses.OnSelectCharacterPose += LockPoses;
        fashionShowPlayer.OnCompletePerformance += EvaluatePlayer;
        fashionShowPlayer.OnCompleteAllFashionPose += EndPoses;
        fashionShowPlayer.OnSetToFashionPose += Admire;
        fashionShowEnemy.OnCompleteAllFashionPose += viewers.ReactOnParticipantCompletePerformance;
        fashionShowEnemy.OnSetToFashionPose += Admire;
        fashionShowEnemy.OnCompletePerformance += EvaluateEnemy;
        judges.OnCompleteEvaluateParticipant += GoOn;
    }

    protected override void OnDisable()
    {
        poses.OnSelectCharacterPose -= LockPoses;
        fashionShowPlayer.OnCompletePerformance -= EvaluatePlayer;
        fashionShowPlayer.OnCompleteAllFashionPose -= EndPoses;
        fashionShowPlayer.OnSetToFashionPose -= Admire;
        // Mission adds this one. If Mission never ran, removing it does nothing.
        fashionShowPlayer.OnCompleteFashionPose -= UnlockPoses;
        fashionShowEnemy.OnCompleteAllFashionPose -= viewers.ReactOnParticipantCompletePerformance;
        fashionShowEnemy.OnSetToFashionPose -= Admire;
        fashionShowEnemy.OnCompletePerformance -= EvaluateEnemy;
        judges.OnCompleteEvaluateParticipant -= GoOn;
    }

    protected override void Mission() => Run(async () =>
    {
        musicController.PlayPerformanceMusic();
        states.SetState(FashionState.Podium);
        fashionShowPlayer.SetToPosContainer(podium.performanceCharacterPosContainer);
        fashionShowPlayer.OnCompleteFashionPose += UnlockPoses;
        // The skins are read before the wait, and neither the performance nor the panel starts
        // until the photographs are taken.
        await photographer.TakeAll(fashionShowPlayer.dollsSkinController.GetSkinVariant());
        fashionShowPlayer.StartPerformance();
        poses.PanelMover.ShowPanel();
    });

    void LockPoses(FashionCharacterPoseData pose) => poses.DeactivateButtons();

    void UnlockPoses(FashionCharacterPoseData pose)
    {
        // Once EndPoses has hidden the panel, a completion that arrives late must not make its
        // buttons active again.
        if (poses.PanelMover.IsShown) poses.ActivateButtons();
    }

    void Admire(FashionCharacterPoseData pose) => viewers.ReactOnParticipant();

    void EndPoses()
    {
        poses.DeactivateButtons();
        viewers.ReactOnParticipantCompletePerformance();
        poses.PanelMover.HidePanel();
    }

    void EvaluatePlayer()
    {
        fashionShowPlayer.Node.Active = false;
        CustomAnalyticsService.SendMinigameStepByCurrentScene(FashionShowAnalyticGameStep.PlayerPerformanceComplete);
        Evaluate(fashionShowPlayer);
    }

    void EvaluateEnemy()
    {
        // Undoes the hiding in EvaluatePlayer, which lasts through the player's marks and the
        // rival's whole performance.
        fashionShowPlayer.Node.Active = true;
        CustomAnalyticsService.SendMinigameStepByCurrentScene(FashionShowAnalyticGameStep.EnemyPerformanceComplete);
        Evaluate(fashionShowEnemy);
    }

    void Evaluate(FashionShowParticipant participant)
    {
        musicController.PlayDefaultMusic();
        states.SetState(FashionState.Judges);
        // One random duration between 6 and 9 goes to both calls below, so the viewers' reaction
        // is matched to the judges' time.
        var duration = Chance.Range(ShortestEvaluation, LongestEvaluation);
        judges.EvaluateCharacter(participant, duration);
        viewers.ReactOnJudges(3, duration);
    }

    void GoOn(FashionShowParticipant participant)
    {
        // The judges raise the same event for both dolls, so the participant alone decides between
        // the second half and the end.
        if (participant == fashionShowPlayer) StartEnemy();
        else End();
    }

    void StartEnemy()
    {
        musicController.PlayPerformanceMusic();
        states.SetState(FashionState.Podium);
        fashionShowEnemy.SetToPosContainer(podium.performanceCharacterPosContainer);
        // The player's doll moves to the podium while its node is still inactive. EvaluateEnemy
        // activates it there later.
        fashionShowPlayer.Node.SetParent(podium.performanceCharacterPosContainer);
        fashionShowEnemy.StartPerformance();
    }
}
