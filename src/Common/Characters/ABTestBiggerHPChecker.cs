namespace Common.Characters;

/// <summary>Makes the signs above a doll larger if the switch says so, and moves the upper one out of the way of the lower.</summary>
public sealed class ABTestBiggerHPChecker : Component
{
    public required Node LifeIndicator { get; init; }
    public required Node ProcessIndicator { get; init; }
    public Vector2 TestScale { get; init; } = new(1.35f);

    protected override void OnStart()
    {
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_bigger_HP)) return;
        LifeIndicator.Scale *= TestScale;
        ProcessIndicator.Scale *= TestScale;
        ProcessIndicator.Y += (ProcessIndicator.Y - LifeIndicator.Y) * (TestScale.Y - 1);
    }
}
