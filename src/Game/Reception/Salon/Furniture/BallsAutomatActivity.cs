using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Salon.Furniture;

/// <summary>
/// The machine with the surprise balls: it leads to its own game. During the first lessons, which leaving would break off, it only turns
/// its knob.
/// </summary>
public sealed class BallsAutomatActivity : StationaryActivity
{
    const float Turning = 0.5f;

    public Node? Knob { get; init; }

    public override void Action(ActivityTaker? taker)
    {
        isActive = false;
        AudioController.PlaySound("stir");
        Node.PunchScale(new Vector2(0.05f), 0.4f);
        Knob?.TurnBy(-180, Turning);
        if (MainGameController.Instance?.IsTutorialFinidhed() != false) Run(Enter());
    }

    IEnumerator Enter()
    {
        yield return Wait.Seconds(Turning);
        ScriptsController.Instance?.floorController.SetNextCabinet(CabinetType.SIDEKICK);
    }
}
