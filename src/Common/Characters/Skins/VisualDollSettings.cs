namespace Common.Characters.Skins;

/// <summary>A doll that is shown to be bought: it can be given any look, and becomes a new doll of the player when it is saved.</summary>
public sealed class VisualDollSettings : Component
{
    string[] skins = [];

    ISkinSetter SkinSetter => field ??= AvatarSkinFactory.Create(Node.Require<Skeleton>());

    public void SetSettings(string[] skinNames)
    {
        ArgumentOutOfRangeException.ThrowIfZero(skinNames.Length);
        skins = [.. skinNames];
        Show();
    }

    void Show()
    {
        SkinSetter.ReleaseAllSkins();
        foreach (var skin in skins) SkinSetter.SetSkin(skin);
        SkinSetter.ApplySkin();
    }

    protected override void OnEnable()
    {
        if (skins.Length > 0) Show();
    }

    /// <summary>Releases the doll's clothes while it is hidden.</summary>
    protected override void OnDisable()
    {
        if (skins.Length > 0) SkinSetter.ReleaseAllSkins();
    }

    /// <summary>Shows a cloud of stars that hides the change of the look.</summary>
    public void ActiveParticle()
    {
        var cloud = Node.Parent!.Add("Refresh", Node.Position + new Vector2(0, 1.3f));
        cloud.Add(new Particles(Effects.Puff with { Area = new(1.2f, 1.6f), Burst = 22, Size = (0.7f, 1.2f) }));
        cloud.Add(new Particles(Effects.Stars)).Ended += cloud.Destroy;
    }

    /// <summary>Saves the look as a new doll each time.</summary>
    /// <returns>The new doll's number.</returns>
    public int Save()
    {
        var id = SaveManager.GetFreeId();
        OvraDebug.Game.Log($"Save ==== {id}");
        SaveManager.SetSkinVariant(new(id, [.. skins]));
        return id;
    }
}
