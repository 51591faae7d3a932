namespace Game.MiniGames.Pool.Aerobics;

/// <summary>The stages of a game. If there are more than the list has, the others are like the last one.</summary>
sealed class GameStageDataProvider(int stagesCount, params GameStageData[] stages)
{
    /// <summary>
    /// The usual three stages. In them, 3, 7 and 10 notes fill the bar, and there are more and more crabs. In the first one, a missed
    /// bubble costs nothing, and the bar is full soon, so that a slow child is paid, too.
    /// </summary>
    public static readonly GameStageDataProvider Usual = new(3,
        Stage(0.7f, 0.12f, 0.08f) with { DefaultScore = 1 / 3f, MissScore = 0 },
        Stage(0.66f, 0.12f, 0.14f) with { DefaultScore = 1 / 7f, MissScore = -0.05f },
        Stage(0.62f, 0.12f, 0.2f) with { DefaultScore = 0.1f, MissScore = -0.05f });

    /// <summary>A hundred equal stages, for developers who test the game at length.</summary>
    public static readonly GameStageDataProvider Debug = new(100, Stage(0.7f, 0.12f, 0.08f));

    public int StagesCount => stagesCount;

    public GameStageData GetStageData(int stage) => stages[Math.Clamp(stage, 0, stages.Length - 1)];

    static GameStageData Stage(float usual, float timer, float wrong) =>
        new(new(InteractionType.Default, usual), new(InteractionType.Timer, timer), new(InteractionType.Wrong, wrong),
            new(InteractionType.Fun));
}
