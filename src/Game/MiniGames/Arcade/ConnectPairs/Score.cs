namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Counts a star for each pair. The display follows when the spark from the pair has reached it.</summary>
sealed class Score : Component
{
    const float DelayAccrual = 1;

    public required PairItemsBinder Binder { get; init; }
    public required BindEffect BindEffect { get; init; }
    public required ScoreDisplay Display { get; init; }
    public required ScoreEffects Effects { get; init; }

    public int TotalScore { get; private set; }

    protected override void OnEnable()
    {
        Binder.OnPaired += Add;
        BindEffect.OnCompletedAtPosition += Fly;
    }

    protected override void OnDisable()
    {
        Binder.OnPaired -= Add;
        BindEffect.OnCompletedAtPosition -= Fly;
    }

    void Add(PairItem one, PairItem other)
    {
        TotalScore++;
        this.Invoke(() => Display.Value = TotalScore, DelayAccrual);
    }

    void Fly(Vector2 from) => Effects.Fly(from, Display.Icon);
}
