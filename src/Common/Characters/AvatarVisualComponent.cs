namespace Common.Characters;

/// <summary>The face of a doll in the interface, seen from the front. It fills its frame.</summary>
public sealed class AvatarVisualComponent : Component
{
    static readonly LookEntry[] shown = [LookEntry.Hair, LookEntry.Head, LookEntry.Iris, LookEntry.Mouth, LookEntry.Brows,
        LookEntry.Earrings, LookEntry.Masks];

    /// <summary>A head with most of its hair, and the height of its middle above the floor, in pixels of the doll's art.</summary>
    const float HeadSize = 390, HeadHeight = 668;

    /// <summary>The same for a head with the tallest hat.</summary>
    const float HatSize = 450, HatHeight = 708;

    Skeleton doll = null!;
    ISkinSetter? skinSetter;

    /// <summary>What else is shown, for a doll that is known by its hat.</summary>
    public LookEntry[] More { get; set; } = [];

    protected override void OnPlaced()
    {
        if (doll != null) return;
        doll = Node.Add("Face").Add(new Skeleton("doll", "front"));
        skinSetter = AvatarSkinFactory.Create(doll);
        Node.Require<Frame>().Resized += Fit;
        DefaultVisual();
    }

    void Fit()
    {
        var (size, height) = More.Contains(LookEntry.Hat) ? (HatSize, HatHeight) : (HeadSize, HeadHeight);
        var area = Node.Require<Frame>().Area;
        var scale = Math.Min(area.Width, area.Height) / size;
        doll.Node.Scale = new(scale * 100);
        doll.Node.Position = area.Center - new Vector2(0, height * scale);
    }

    protected override void OnDestroy() => skinSetter?.ReleaseAllSkins();

    /// <summary>Each face starts at a moment of its own, so that they don't breathe and blink in step.</summary>
    protected override void OnStart() => doll.Play("idle_0").Time = Chance.Range(0f, 3);

    public void SetParams(int id) => SetParams(SaveManager.GetSkinVariant(id));

    public void SetParams(SkinVariant look) => Show(shown.Concat(More).Select(entry => look[entry]));

    /// <summary>Shows a neutral head that belongs to no doll.</summary>
    public void DefaultVisual() => Show(["front_head/front_white_head"]);

    void Show(IEnumerable<string> skins)
    {
        skinSetter!.ReleaseAllSkins();
        foreach (var skin in skins) skinSetter.SetSkin(skin);
        skinSetter.ApplySkin();
        Fit();
    }
}
