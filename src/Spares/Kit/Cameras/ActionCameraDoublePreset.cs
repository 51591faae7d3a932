namespace Spares.Kit.Cameras;

/// <summary>Two framings for one view: the close one if it stays inside the playing area, otherwise the wide one.</summary>
public sealed record ActionCameraDoublePreset(Box MainZone, ActionCameraPreset MinPreset, ActionCameraPreset MaxPreset)
    : ActionCameraPreset(MaxPreset)
{
    public override ActionCameraPreset For(ActionCamera camera)
    {
        var view = camera.ViewOf(MinPreset);
        return MainZone.Contains(view.Min) && MainZone.Contains(view.Max) ? MinPreset : MaxPreset;
    }
}
