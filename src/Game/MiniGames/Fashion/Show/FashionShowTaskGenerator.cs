using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show;

/// <summary>Draws what the show is about: a theme and a colour for both dolls, and poses for each.</summary>
sealed class FashionShowTaskGenerator(FashionShowPlayer fashionShowPlayer, FashionShowEnemy fashionShowEnemy) : Component
{
    static readonly IntRange posesCountPlayer = new(4, 5), posesCountEnemy = new(3, 4);

    /// <summary>The shirt in the wished colour beside the theme in the player's thoughts.</summary>
    public required Sprite ColourWish { get; init; }

    public FashionCategory Category { get; private set; }
    public FashionColor Color { get; private set; }

    /// <summary>Draws the task. The theme is the same surprise for both dolls: a rival in the wrong clothes is easier to beat.</summary>
    public void Generate()
    {
        Category = Chance.Pick(Enum.GetValues<FashionCategory>());
        Color = Chance.Pick(Enum.GetValues<FashionColor>());
        GenerateTasksData(fashionShowPlayer.ShowTaskData, Category, Color, GeneratePosesTask(CountIn(posesCountPlayer)));
        GenerateTasksData(fashionShowEnemy.ShowTaskData, Category, Color, GeneratePosesTask(CountIn(posesCountEnemy)));
        fashionShowPlayer.SetNeedItemCategorySprite(Picture.Load(FashionShowJudgesState.PictureOf(Category)));
        ColourWish.Picture = Picture.Load(FashionShowJudgesState.PictureOf(Color));
    }

    static int CountIn(IntRange range) => Chance.Range(range.Min, range.Max + 1);

    public void GenerateTasksData(FashionShowTaskData task, FashionCategory category, FashionColor color,
        IReadOnlyList<FashionCharacterPoseData> poses) =>
        task.Constructor(category, color, poses);

    public List<FashionCharacterPoseData> GeneratePosesTask(int count) => DrawPoses(FashionCharacterPoseData.All, count);

    /// <summary>Draws the poses, never the same one twice in a row, unless there is only one.</summary>
    internal static List<FashionCharacterPoseData> DrawPoses(IReadOnlyList<FashionCharacterPoseData> poses, int count)
    {
        var drawn = new List<FashionCharacterPoseData>();
        while (drawn.Count < count) drawn.Add((drawn.Count > 0 ? poses.PickRandomExcluding(drawn[^1]) : null) ?? Chance.Pick(poses));
        return drawn;
    }
}
