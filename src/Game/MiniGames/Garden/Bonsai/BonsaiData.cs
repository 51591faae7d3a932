namespace Game.MiniGames.Garden.Bonsai;

/// <summary>A kind of tree that can be grown. Its pictures, joints and clusters of leaves are named after it.</summary>
sealed record BonsaiData(string Name)
{
    public static readonly BonsaiData[] All =
    [
        new("pine") { Falls = [Color.Hex("#48AE7C"), Color.Hex("#8AD694")] },
        new("cherry") { Falls = [Color.Hex("#FF9FC2"), Color.Hex("#FFD3E2")] },
        new("maple") { Falls = [Color.Hex("#FF8244"), Color.Hex("#FFC25A")], Lean = 0.14f },
    ];

    /// <summary>The colours of the leaves that fall when the tree is cut.</summary>
    public required Color[] Falls { get; init; }

    /// <summary>How far the tree stands to the left, if it leans to the right.</summary>
    public float Lean { get; init; }

    /// <summary>The tree's place in the pot in which it grows, from the middle of the soil.</summary>
    public Vector2 BonsaiPosition => new(-Lean, 0.02f);

    /// <summary>Returns the tree's place in its later pot. In a narrow pot it stands nearly in the middle.</summary>
    public Vector2 PlaceIn(BonsaiPotType pot) => new(pot is BonsaiPotType.PotType_3 or BonsaiPotType.PotType_1 ? -Lean / 2 : -Lean, 0.02f);
}

/// <summary>A pot for the finished tree, and its colours.</summary>
sealed record BonsaiPotShapeData(BonsaiPotType Type, params Color[] Colors)
{
    static readonly Color
        sky = Color.Hex("#74BDEB"), rose = Color.Hex("#FF9DBF"), leaf = Color.Hex("#8FD39A"), lilac = Color.Hex("#B79DF0"),
        sun = Color.Hex("#FFC766"),
        clay = Color.Hex("#EE9570"), sea = Color.Hex("#5CC6BE"), milk = Color.Hex("#FFF3E2"), plum = Color.Hex("#9C78C8"),
            ink = Color.Hex("#6D8BD8");

    public static readonly BonsaiPotShapeData[] All =
    [
        new(BonsaiPotType.PotType_0, sky, clay, sea, milk, plum, rose),
        new(BonsaiPotType.PotType_1, rose, sky, leaf, sun, lilac, clay),
        new(BonsaiPotType.PotType_2, leaf, ink, rose, milk, clay, lilac),
        new(BonsaiPotType.PotType_3, lilac, sea, clay, sky, rose, ink),
        new(BonsaiPotType.PotType_4, sun, milk, rose, lilac, sky, leaf),
    ];

    public string Picture => $"home-{(int)Type}";
}
