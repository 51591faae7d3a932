/*
 * Darkens its lamps at once when it starts, then passes each request for the whole floor on to
 * every lamp in turn.
 */
namespace Game.Reception.Roof.Lights;

/// <summary>All lamps of a floor. They start dark.</summary>
public sealed class LightsController(params IReadOnlyList<LightLamp> lamps) : Component
{
    protected override void OnStart()
    {
        foreach (var lamp in lamps) lamp.TurnOffImmediately();
    }

    public void TurnOnAllLights()
    {
        foreach (var lamp in lamps) lamp.TurnOn();
    }

    public void TurnOffAllLights()
    {
        foreach (var lamp in lamps) lamp.TurnOff();
    }
}
