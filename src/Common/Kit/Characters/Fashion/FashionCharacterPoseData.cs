namespace Common.Kit.Characters.Fashion;

/// <summary>A pose on the catwalk: one animation of the doll, seen from the front.</summary>
public sealed record FashionCharacterPoseData(int ID, string AnimationReferenceAsset)
{
    /// <summary>All poses. Each has an outline of its own, so that children can tell them apart in small pictures.</summary>
    public static IReadOnlyList<FashionCharacterPoseData> All { get; } =
    [
        new(0, "photo_star"), new(1, "photo_disco"), new(2, "photo_cute"), new(3, "photo_curtsy"), new(4, "photo_plane"),
        new(5, "show_hero"),
    ];
}
