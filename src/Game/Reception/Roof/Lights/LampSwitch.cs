using Game.Reception.Activities;

namespace Game.Reception.Roof.Lights;

/// <summary>A tap turns a lamp on or off, at any time of the day.</summary>
sealed class LampSwitch(Func<bool> isOn, Action turnOn, Action turnOff) : StationaryActivity
{
    public override void Action(ActivityTaker? taker) => Turn();

    public override void BreakAction(ActivityTaker? taker) => Turn();

    void Turn()
    {
        AudioController.PlaySound("tap");
        if (isOn()) turnOff();
        else turnOn();
    }
}
