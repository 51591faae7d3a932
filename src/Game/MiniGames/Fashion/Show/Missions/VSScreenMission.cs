/*
 * Switches to the screen's state, puts both dolls into its containers and starts the animation,
 * all in one pass. End is called at once, without waiting for the animation, so the time on screen
 * depends on the delay of the mission's end and not on this code.
 */
using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Missions;

/// <summary>Shows against whom the doll competes, for as long as the mission's end is delayed.</summary>
sealed class VSScreenMission(FashionShowPlayer fashionShowPlayer, FashionShowEnemy fashionShowEnemy) : MissionBase
{
    FashionShowStateController states = null!;
    VSScreenState screen = null!;

    [Quack]
    public void Construct(FashionShowStateController stateController) =>
        (states, screen) = (stateController, stateController.GetState<VSScreenState>());

    protected override void Mission()
    {
        states.SetState(FashionState.VSScreen);
        fashionShowPlayer.SetToPosContainer(screen.playerPosContainer);
        fashionShowEnemy.SetToPosContainer(screen.enemyPosContainer);
        screen.PlayVSAnimation();
        End();
    }
}
