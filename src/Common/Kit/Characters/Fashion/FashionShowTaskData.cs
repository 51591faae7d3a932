namespace Common.Kit.Characters.Fashion;

/// <summary>What a show asks of one doll.</summary>
public sealed class FashionShowTaskData
{
    public FashionCategory FashionCategory { get; private set; }
    public FashionColor FashionColor { get; private set; }

    /// <summary>In the order in which they are asked.</summary>
    public IReadOnlyList<FashionCharacterPoseData> PosesParticipantData { get; private set; } = [];

    public void Constructor(FashionCategory category, FashionColor color, IReadOnlyList<FashionCharacterPoseData> poses) =>
        (FashionCategory, FashionColor, PosesParticipantData) = (category, color, [.. poses]);
}
