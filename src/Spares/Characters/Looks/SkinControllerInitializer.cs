namespace Spares.Characters.Looks;

public enum InitializationParts { EquipItemTypes = 1, Flip = 2, FrontStanding = 4, ApplySkin = 16 }

/// <summary>Calls the steps of a <see cref="SkinController"/> in the order that its scene needs.</summary>
public sealed class SkinControllerInitializer : Component
{
    public IReadOnlyList<InitializationParts> Parts { get; init; } = [InitializationParts.EquipItemTypes, InitializationParts.ApplySkin,
        InitializationParts.Flip];

    /// <summary>Whether <see cref="Initialization"/> is called at the start. Otherwise the scene has to call it.</summary>
    public bool StartsByItself { get; init; } = true;

    protected override void OnStart()
    {
        if (StartsByItself) Initialization();
    }

    public void Initialization()
    {
        var look = Node.Require<SkinController>();
        foreach (var part in Parts)
        {
            Action step = part switch
            {
                InitializationParts.EquipItemTypes => look.EquipItemTypes,
                InitializationParts.Flip => look.Flip,
                InitializationParts.FrontStanding => () => look.SetStanding(StandingPose.Front),
                InitializationParts.ApplySkin => look.ApplySkin,
                _ => throw new ArgumentOutOfRangeException(nameof(Parts), part, "There is no such step."),
            };
            step();
        }
    }
}
