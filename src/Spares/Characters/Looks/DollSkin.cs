namespace Spares.Characters.Looks;

/// <summary>Shows the saved look of one doll. Later changes of that look aren't followed.</summary>
public sealed class DollSkin : Component
{
    public int SkinIndex { get; init; } = -1;
    public bool IsFront { get; init; } = true;

    SkinController Look => field ??= Node.Get<SkinController>() ?? Node.Add<SkinController>();

    protected override void OnCreate() => Load();

    public void Load()
    {
        Look.SkinIndex = SkinIndex;
        Look.SetStanding(IsFront ? StandingPose.Front : StandingPose.ThreeQuarters);
        Look.ApplySkin();
    }

    public void SaveSkin() => SaveManager.SetSkinVariant(new(SkinIndex, Look.Look.Skins));
}
