namespace Game.Reception.Workshops.Bonsai;

/// <summary>Where dolls look after the little tree.</summary>
public static class Floor4GameplayIndents
{
    public const float BonsaiCabinetPositionDistance = 5;

    public static readonly Vector2 BonsaiCabinetPosition = new(-1.91f, -0.19f);

    /// <summary>The tree's crown, to which the dolls turn.</summary>
    public static readonly Vector2 BonsaiWorldPosition = new(-1.87f, 0.73f);

    /// <summary>The area that the tree covers, from its crown to the table below its pot.</summary>
    public static readonly Box BonsaiTree = new(WorkshopsLayout.At(2120, 760), WorkshopsLayout.At(2520, 300));

    /// <summary>The steps at both sides of the table. Dolls walk to one of them first, and then step up.</summary>
    public static readonly Vector2[] CharacterMovePoints = [WorkshopsLayout.At(2188, 800), WorkshopsLayout.At(2452, 800)];

    public const float StepHeight = 0.57f;

    public static bool IsPositionNearBonsaiCabinet(Vector2 position) =>
        Vector2.Distance(position, BonsaiCabinetPosition) < BonsaiCabinetPositionDistance;
}
