namespace Game.Reception.Salon.EggCatching;

/// <summary>Lets an egg fall each second. There is no score and no end: caught or not, all of them come again.</summary>
sealed class EggsGameController : Component
{
    const int EggsCount = 8, Looks = 6;
    const float First = 1, Every = 1, MinSpeed = 1.2f, MaxSpeed = 2.2f;

    /// <summary>The number of eggs after which the basket hops, until somebody takes it.</summary>
    const int EggsToInvite = 6;

    /// <summary>While somebody plays, a hen is heard once in this many eggs.</summary>
    const int EggsToHear = 3;

    readonly Queue<Egg> balls = [];
    int launched;

    public required StageArt Art { get; init; }
    public required Basket Basket { get; init; }

    /// <summary>The hens on the arch. The one that is nearest to a new egg cackles.</summary>
    public required IReadOnlyList<Hen> Hens { get; init; }

    /// <summary>The range in which eggs begin to fall, measured from the arch's foot.</summary>
    public required float MinX { get; init; }
    public required float MaxX { get; init; }
    public required float Height { get; init; }
    public required int SortingOrder { get; init; }

    protected override void OnCreate()
    {
        for (var i = 0; i < EggsCount; i++)
        {
            var egg = Egg.AddTo(Node, Basket, SortingOrder);
            egg.InFinalPosition += balls.Enqueue;
            balls.Enqueue(egg);
        }
    }

    protected override void OnStart()
    {
        Basket.Hatching += () =>
        {
            foreach (var hen in Hens) hen.Cackle();
        };
        Run(Launch());
    }

    IEnumerator Launch()
    {
        yield return Wait.Seconds(First);
        for (; ; )
        {
            if (balls.TryDequeue(out var egg)) Launch(egg);
            yield return Wait.Seconds(Every);
        }
    }

    void Launch(Egg egg)
    {
        var look = Art[$"egg-{Chance.Range(0, Looks)}"];
        egg.Activate(new(Chance.Range(MinX, MaxX), Height), Height, Chance.Range(MinSpeed, MaxSpeed), Picture.Load(look),
            Picture.Load(look + "-safe"));
        Hens.MinBy(hen => MathF.Abs(hen.Node.X - egg.Node.X))!.Cackle();
        if (++launched % EggsToInvite == 0) Basket.Invite();
        if (Basket.IsHeld && launched % EggsToHear == 0) AudioController.PlaySound("hen-cackles");
    }
}
