namespace Common.Characters.Creation;

/// <summary>Dresses the two dolls in the shop by lot. Whom a player saves up for stays until she is bought or diced anew.</summary>
public sealed class VisualSkinController : Component
{
    const float CloudSeconds = 0.5f;

    static readonly (DollPartType, bool)[] overrideSkins = [(DollPartType.glasses, false), (DollPartType.hats, false),
        (DollPartType.beads, false)];
    static readonly (DollPartType, bool)[] overriderareSkins = [(DollPartType.hats, false), (DollPartType.beads, false)];

    public required VisualDollSettings Rare { get; init; }
    public required VisualDollSettings Uncommon { get; init; }

    protected override void OnStart() => SetRandomSkin();

    /// <summary>Draws a look for each place in which nobody waits.</summary>
    public void SetRandomSkin()
    {
        if (Rare.IsWaiting) Rare.ShowWaiting();
        else ResetRare();
        if (Uncommon.IsWaiting) Uncommon.ShowWaiting();
        else ResetUnCommon();
    }

    public void ResetRare() => Rare.SetSettings(DollDataAsset.Rare.GetRandomSkin(overriderareSkins, isFront: true));

    public void ResetUnCommon() => Uncommon.SetSettings(DollDataAsset.Uncommon.GetRandomSkin(overrideSkins, isFront: true));

    public void RefreshRareSkin() => Refresh(Rare, ResetRare);

    public void RefreshUnCommonSkin() => Refresh(Uncommon, ResetUnCommon);

    static void Refresh(VisualDollSettings doll, Action reset)
    {
        doll.ActiveParticle();
        doll.Invoke(reset, CloudSeconds);
    }
}
