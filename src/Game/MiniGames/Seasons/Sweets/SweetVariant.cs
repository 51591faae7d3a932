namespace Game.MiniGames.Seasons.Sweets;

/// <summary>The sweet, with its coating, its decoration and its package. Its node is at its middle.</summary>
sealed class SweetVariant : Component
{
    public const int Count = 6;

    /// <summary>The seconds of the whole dipping.</summary>
    public const float CreamSeconds = 6.65f;

    const int PackageBack = 0, Main = 1, Coating = 2, OnTop = 3, PackageFront = 4;
    const float AppearDelay = 0.2f, AppearSeconds = 0.1f;

    static readonly StageArt art = WinterSweetsScene.Art;

    readonly Dictionary<SweetType, Node> things = [];
    Mask flow = null!;

    /// <summary>The number of the sweet's card.</summary>
    public required int Id { get; init; }

    public static IReadOnlyList<string> Cards => [.. Enumerable.Range(0, Count).Select(id => art[$"card-{id}"])];

    public static SweetVariant AddTo(Node card, int id)
    {
        var node = card.Add("Sweet");
        node.Add(new SortingGroup { SortingOrder = Plate.Inside });
        art.Put(node, $"sweet-{id}", order: Main);
        node.ScaleTo(1, 0.5f).From(Vector2.Zero).With(Ease.OutBack);
        return node.Add(new SweetVariant { Id = id, flow = art.Cut(node.Add("Flow"), "flow") });
    }

    /// <summary>Chooses the coating that will be on the sweet after it was dipped.</summary>
    public void SetCream(SweetsItem coating)
    {
        var cream = Replace(SweetType.Fluid);
        var sprite = art.Put(cream, coating.On(Id), order: Coating);
        (sprite.Mask, sprite.Tint) = (flow, Color.White.WithAlpha(0));
    }

    /// <summary>Puts a decoration or a package on the sweet, in place of the one before.</summary>
    public void SelectAction(SweetsItem item) => Run(async () =>
    {
        await Delay.Seconds(AppearDelay);
        var thing = Replace(item.SweetsType);
        if (item.SweetsType == SweetType.Decoration) art.Put(thing, item.On(Id), order: OnTop);
        else
        {
            art.Put(thing, item.Back, order: PackageBack);
            art.Put(thing, item.Front, order: PackageFront);
        }
        foreach (var sprite in thing.AllBelow<Sprite>()) sprite.FadeTo(1, AppearSeconds).From(0);
        AudioController.PlaySound(item.SweetsType == SweetType.Package ? "ribbon" : "sfx_sticking_sticker");
        Node.PunchScale(new Vector2(0.07f, -0.06f), 0.45f, 3);
    });

    Node Replace(SweetType type)
    {
        if (things.Remove(type, out var last)) last.Destroy();
        return things[type] = Node.Add(type.ToString());
    }

    /// <summary>
    /// Dips the sweet head first into the bowl, turns it above the bowl, and brings it back. The coating flows over it from its head down,
    /// and covers the rest when the sweet is upright again.
    /// </summary>
    public async Task Cream(Plate plate)
    {
        const float head = 1.9f, foot = -2.3f, above = 1.6f;
        var (began, bowl) = (Time.Now, plate.StopPosition);
        Task At(float seconds) => Delay.Until(() => Time.Now - began >= seconds);
        void MoveAndTurn(Vector2 to, float moving, float angle, float turning)
        {
            Node.MoveTo(to, moving).With(Ease.InOutSine);
            Node.TurnTo(angle, turning).With(Ease.InOutSine);
        }
        void Tilt(Vector2 size) => Node.ScaleTo(size, 0.5f).With(Ease.InOutSine);
        void Flow(float share, float seconds) =>
            flow.Node.Parent!.MoveLocalTo(new(0, head + (foot - head) * share), seconds).With(Ease.InOutSine);

        flow.Node.Parent!.Position = new(0, head);
        AudioController.PlaySound("whoosh");
        Node.MoveAlong([new((Node.WorldPosition.X + bowl.X) / 2, above), bowl with { Y = above }, bowl], 2).With(Ease.InOutSine);
        Node.TurnTo(-130, 2).With(Ease.InOutSine);
        await At(1.7f);
        plate.Splash(bowl.X, 1);
        await At(2);
        Tilt(new(0.985f, 0.94f));
        await At(2.5f);
        Tilt(Vector2.One);
        await At(3);
        var cream = things.GetValueOrDefault(SweetType.Fluid)?.GetBelow<Sprite>();
        cream?.FadeTo(1, 0.3f);
        Flow(0.3f, 0.5f);
        await At(3.5f);
        MoveAndTurn(new(-2.15f, 0), 0.25f, -197, 0.23f);
        plate.Splash(bowl.X, 0.6f);
        await At(3.85f);
        Flow(0.42f, 0.5f);
        await At(4.35f);
        MoveAndTurn(new(-1.4f, 0), 0.25f, -212, 0.3f);
        Node.ScaleTo(new Vector2(0.94f), 0.3f);
        await At(4.75f);
        Flow(0.55f, 0.5f);
        await At(5.25f);
        Node.MoveTo(new(-2.15f, 3), 0.3f).With(Ease.OutSine);
        await At(5.65f);
        Node.MoveLocalTo(Vector2.Zero, 0.45f).With(Ease.InOutSine);
        Node.TurnTo(0, 0.6f).With(Ease.InOutSine);
        Tilt(Vector2.One);
        plate.Leave();
        AudioController.PlaySound("sfx_apply_cream");
        Flow(1, 1);
        await At(CreamSeconds);
        cream?.Mask = null;
    }
}
