using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Roof.Lights;

namespace Game.Reception.Roof.Places;

/// <summary>The stage of the fashion show. Its lights go on for whoever steps onto it, at any time of the day.</summary>
public sealed class FashionPodium(PodiumLightController lights) : Place
{
    bool wereOn;

    public override void Action(Activity target)
    {
        base.Action(target);
        wereOn = lights.IsOn;
        if (!wereOn) lights.TurnOnLights();
        RoofSoundService.Instance?.PodiumWorkSoundPlay(true);
    }

    protected override void Left(Activity target)
    {
        base.Left(target);
        if (!wereOn) lights.TurnOffLights();
        RoofSoundService.Instance?.PodiumWorkSoundPlay(false);
    }
}
