using Game.Reception.Activities;

namespace Game.Reception.Roof.Lights;

/// <summary>A tap turns the lamp on its node on or off, at any time of the day.</summary>
sealed class LampSwitch : StationaryActivity
{
    public override void Action(ActivityTaker? taker) => Turn();

    public override void BreakAction(ActivityTaker? taker) => Turn();

    void Turn()
    {
        AudioController.PlaySound("tap");
        var lamp = Node.Require<LightLamp>();
        if (lamp.IsOn) lamp.TurnOff();
        else lamp.TurnOn();
    }
}
