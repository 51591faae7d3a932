/*
 * Compares the points of both dolls and places each on its step with a looping animation.
 * Everything happens in one pass of Mission, which reads the points only once, so both evaluations
 * must be finished before it starts.
 */
using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Missions;

/// <summary>
/// Shows both dolls on their steps: one rejoices, and the other claps for her. After a tie the player's doll stands higher.
/// </summary>
sealed class ShowWinnerMission(ActionCamera actionCamera, FashionShowPlayer fashionShowPlayer, FashionShowEnemy fashionShowEnemy,
    FashionShowViewers viewers)
    : MissionBase
{
    FashionShowStateController states = null!;
    FashionShowPodiumState podium = null!;

    [Quack]
    public void Construct(FashionShowStateController stateController) =>
        (states, podium) = (stateController, stateController.GetState<FashionShowPodiumState>());

    protected override void Mission()
    {
        states.SetState(FashionState.Podium);
        viewers.ReactOnWinner();
        actionCamera.MoveByPreset(podium.showPodiumsCameraPreset);
        podium.ShowPodiums();
        FashionShowParticipant winner = fashionShowPlayer, other = fashionShowEnemy;
        // The player is the winner by default, and only a strictly lower score swaps the two. With
        // 10 against 12 the rival wins; with 12 against 12 nothing is swapped. The right side is
        // read in full before either variable changes, so no temporary is needed.
        if (fashionShowPlayer.FashionPoints < fashionShowEnemy.FashionPoints) (winner, other) = (other, winner);
        Place(winner, podium.winnerPodiumCharacterPosContainer, "show_win");
        Place(other, podium.defaultPodiumCharacterPosContainer, "show_clap");
        podium.PlayReactionsToWinner();
        End();
    }

    static void Place(FashionShowParticipant doll, Node step, string joy)
    {
        doll.SetToPosContainer(step);
        doll.animationController.SetAnimation(joy, loop: true);
    }
}
