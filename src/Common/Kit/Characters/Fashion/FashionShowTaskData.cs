namespace Common.Kit.Characters.Fashion;

/// <summary>The task of one doll in a show: the theme and the poses.</summary>
public sealed class FashionShowTaskData
{
    public FashionCategory FashionCategory { get; private set; }
    public FashionColor FashionColor { get; private set; }

    /// <summary>The poses in the order in which they are asked for.</summary>
    public IReadOnlyList<FashionCharacterPoseData> PosesParticipantData { get; private set; } = [];

    public void Constructor(FashionCategory category, FashionColor color, IReadOnlyList<FashionCharacterPoseData> poses) =>
        (FashionCategory, FashionColor, PosesParticipantData) = (category, color, [.. poses]);
}
