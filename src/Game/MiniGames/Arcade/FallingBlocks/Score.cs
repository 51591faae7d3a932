using Game.Kit.Scores;

namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>What the child will be paid in the end. It stands on the cabinet, beside a diamond.</summary>
sealed class Score : Component
{
    const int ScoreForFigurePlacement = 1, ScoreForEachRow = 5;

    Label text = null!;
    Node diamond = null!;

    public required ScoreEffects Effects { get; init; }

    public int TotalScore
    {
        get;
        private set
        {
            field = value;
            text.Text = value.ToString();
            text.Node.PunchScale(0.2f, 0.25f, 2);
        }
    }

    protected override void OnPlaced()
    {
        var panel = Node.AddWorldCanvas("Panel", FallingBlocksScene.Art.Point("2-cabinet", "score"), new(230, 170), order: -40).Node;
        diamond = panel.AddImage("ui/counters/diamond", new(-58, 0), new(96)).Node;
        text = panel.AddLabel("0", new(48, 2), 84, Color.White, new(112, 110), name: "Score");
    }

    public void AddScoreForBlockPlacement() => TotalScore += ScoreForFigurePlacement;

    public void AddScoreForRow(int rows) => TotalScore += rows * ScoreForEachRow;

    public void ClearScore() => TotalScore = 0;

    /// <summary>Each landing shows its point, also one that fills a row and is paid by that.</summary>
    public void ShowPlacement(Vector2 world)
    {
        Effects.Float(ScoreForFigurePlacement.ToString(), world);
        Effects.Fly(world, diamond, arrived: () => diamond.PunchScale(0.25f, 0.3f, 2));
    }
}
