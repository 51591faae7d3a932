namespace Game.MiniGames.Seasons.Candy;

/// <summary>The candy on the table: a base full of cream, and the parts that the child puts on it.</summary>
sealed class CreateItem : Component
{
    const float Xposition = -1.7f, Outside = -14, Size = 0.96f;
    const int BackPart = 0, FrontPart = 60;

    static readonly StageArt art = WinterCandyScene.Art;

    /// <summary>The colours of the cream on each base, in the order of their cards.</summary>
    static readonly Color[] stocks =
    [
        Color.Hex("#FFF9F0"), Color.Hex("#FFD3E1"), Color.Hex("#FFF3DC"), Color.Hex("#C9ECFF"), Color.Hex("#FFF9F0"), Color.Hex("#FFE0C2"),
    ];

    Sprite[] parts = [];

    /// <summary>The candy is finished, and stands in the middle.</summary>
    public event Action? Finised;

    public static IReadOnlyList<string> Cards => [.. stocks.Select((_, id) => art[$"card-{id}"])];

    public required RandomItem RandomItem { get; init; }

    public static CreateItem AddTo(Node stage, ToyPiano piano)
    {
        var node = stage.Add("Candy", new(Outside, 0));
        node.Scale = new(Size);
        node.Add(new SortingGroup());
        return node.Add(new CreateItem { RandomItem = node.Add(new RandomItem { Piano = piano }) });
    }

    protected override void OnEnable() => RandomItem.Finish += Finish;

    protected override void OnDisable() => RandomItem.Finish -= Finish;

    /// <summary>Begins the candy with the number of its card, which then slides onto the table.</summary>
    public void SetSprite(int id)
    {
        if (id < 0 || id >= stocks.Length) return;
        parts = [art.Put(Node, $"base-{id}-back", order: BackPart), art.Put(Node, $"base-{id}-front", order: FrontPart)];
        RandomItem.Cream = stocks[id];
        Init();
    }

    /// <summary>Lets the candy slide onto the table, half transparent until it stands there.</summary>
    void Init()
    {
        RandomItem.InitRandom();
        AudioController.PlaySound("whoosh");
        foreach (var part in parts) part.Tint = Color.White.WithAlpha(0);
        Fade();
        Node.MoveXTo(Xposition, 1).With(Ease.OutBack).OnDone(ReturnFade);
    }

    void Fade() => FadeTo(0.5f);

    void ReturnFade() => FadeTo(1);

    void FadeTo(float alpha)
    {
        foreach (var part in parts) part.FadeTo(alpha, 1);
    }

    void Finish() => Run(async () =>
    {
        ReturnFade();
        await Delay.Seconds(1);
        await Node.MoveTo(Vector2.Zero, 0.2f);
        Node.PunchScale(new Vector2(-0.04f, 0.05f), 0.5f, 3);
        Finised?.Invoke();
    });
}
