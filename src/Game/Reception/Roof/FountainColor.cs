using Game.Reception.Roof.Lights;

namespace Game.Reception.Roof;

/// <summary>A state of the fountain: the colour of its water, drops and light.</summary>
sealed class FountainColor(Color color, Sprite water, Particles drops, LightLamp light) : StateBase
{
    protected override void OnStateEntered()
    {
        var start = water.Tint;
        Tween.Value(0, 1, 0.8f, share =>
        {
            water.Tint = drops.Tint = Color.Lerp(start, color, share);
            light.Show(new(water.Tint));
        }).BoundTo(water.Node);
    }
}
