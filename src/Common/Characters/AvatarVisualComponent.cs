namespace Common.Characters;

/// <summary>The face of a doll in the interface, seen from the front. It fills its frame.</summary>
public sealed class AvatarVisualComponent : Component
{
    static readonly LookEntry[] shown = [LookEntry.Hair, LookEntry.Head, LookEntry.Iris, LookEntry.Mouth, LookEntry.Brows,
        LookEntry.Earrings, LookEntry.Masks];

    /// <summary>In pixels of the doll's art: a head with most of its hair, and its middle above the floor.</summary>
    const float HeadSize = 390, HeadHeight = 668;

    Skeleton doll = null!;
    ISkinSetter? skinSetter;

    protected override void OnPlaced()
    {
        if (doll != null) return;
        var frame = Node.Require<Frame>();
        var node = Node.Add("Face");
        doll = node.Add(new Skeleton("doll", "front"));
        skinSetter = AvatarSkinFactory.Create(doll);
        frame.Resized += Fit;
        Fit();
        DefaultVisual();

        void Fit()
        {
            var scale = Math.Min(frame.Area.Width, frame.Area.Height) / HeadSize;
            node.Scale = new(scale * 100);
            node.Position = frame.Area.Center - new Vector2(0, HeadHeight * scale);
        }
    }

    protected override void OnDestroy() => skinSetter?.ReleaseAllSkins();

    /// <summary>All faces breathe and blink, each in its own time.</summary>
    protected override void OnStart() => doll.Play("idle_0").Time = Chance.Range(0f, 3);

    public void SetParams(int id) => SetParams(SaveManager.GetSkinVariant(id));

    public void SetParams(SkinVariant look) =>
        Show(shown.Where(entry => (int)entry < look.Skins.Length).Select(entry => look.Skins[(int)entry]));

    /// <summary>Nobody in particular.</summary>
    public void DefaultVisual() => Show(["front_head/front_white_head"]);

    void Show(IEnumerable<string> skins)
    {
        skinSetter!.ReleaseAllSkins();
        foreach (var skin in skins) skinSetter.SetSkin(skin);
        skinSetter.ApplySkin();
    }
}
