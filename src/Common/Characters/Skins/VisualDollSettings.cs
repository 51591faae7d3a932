namespace Common.Characters.Skins;

/// <summary>
/// A doll that is shown to be bought: it can be given any look, which waits for the player until it is saved as a new doll.
/// </summary>
public sealed class VisualDollSettings : Component
{
    string[] skins = [];

    /// <summary>The number under which the look waits. The row and the floors know no numbers below 0.</summary>
    public required int WaitingId { get; init; }

    /// <summary>Whether there is a look that the player has seen here and not bought yet.</summary>
    public bool IsWaiting => SaveManager.SaveHaveDollbyIndex(WaitingId);

    ISkinSetter SkinSetter => field ??= AvatarSkinFactory.Create(Node.Require<Skeleton>());

    public void SetSettings(string[] skinNames)
    {
        ArgumentOutOfRangeException.ThrowIfZero(skinNames.Length);
        skins = [.. skinNames];
        SaveManager.SetSkinVariant(new(WaitingId, [.. skins]));
        Show();
    }

    /// <summary>Shows the look that waits.</summary>
    public void ShowWaiting()
    {
        var saved = SaveManager.GetSkinVariant(WaitingId).Skins;
        skins = [.. saved, .. SkinVariant.Default.Skins.Skip(saved.Length)];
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

    /// <summary>Saves the look as a new doll each time. Nothing waits here any more.</summary>
    /// <returns>The new doll's number.</returns>
    public int Save()
    {
        var id = SaveManager.GetFreeId();
        OvraDebug.Game.Log($"Save ==== {id}");
        SaveManager.SetSkinVariant(new(id, [.. skins]));
        SaveManager.DeleteSkinVariant(WaitingId);
        return id;
    }
}
