namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>Counts the caught balls: a spark flies from the bowl to the next star, which lights up.</summary>
sealed class HitCounter(Node hitPlace, Vector2[] places, ScoreEffects effects) : Component
{
    const float FlyTime = 0.5f;

    readonly List<Sprite> ligths = [];
    int count;

    /// <summary>The text of boards that also write something.</summary>
    public Label? ScoreText { get; init; }

    protected override void OnCreate()
    {
        foreach (var place in places)
        {
            var star = PachinkoScene.Art.Put(Node, "star", place, 30);
            star.Enabled = false;
            ligths.Add(star);
        }
    }

    /// <summary>Sends a spark that brings a new text.</summary>
    public void Action(string text)
    {
        if (ScoreText != null) effects.Fly(hitPlace.WorldPosition, ScoreText.Node, FlyTime, () => ScoreText.Text = text);
    }

    public void Activate()
    {
        if (count == ligths.Count) return;
        var star = ligths[count++];
        effects.Fly(hitPlace.WorldPosition, star.Node, FlyTime, () =>
        {
            star.Enabled = true;
            star.Node.DoJelly();
            Particles.Show(Effects.Stars, star.Node.WorldPosition);
        });
    }
}
