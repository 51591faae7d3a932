namespace Game.MiniGames.IceCream.Classic;

/// <summary>The place where balls are scooped: the bowl, the cone beside it, and the scoop that moves between them.</summary>
sealed class IceCreamCounter(IceCreamBowl bowl) : Component
{
    const int InBowl = MixingBowl.Front - 1;
    const float MoveTime = 0.5f, ScoopSize = 0.8f, ConeSize = 1.25f;

    static readonly Vector2 bowlTakePosition = StageArt.At(600, 945), bowlHidePosition = StageArt.At(-400, 945),
        coneSpawnPosition = StageArt.At(1040, 950);

    /// <summary>The place where the full scoop waits for the child, from the bowl's mouth.</summary>
    static readonly Vector2 interact = new(1.05f, 1.9f);

    IceCreamCone? cone;
    IceCreamBall ball = null!;

    public IceCreamBowl Bowl => bowl;
    public IceCreamCone Cone => cone ?? throw new InvalidOperationException("No cone has been chosen yet.");
    public Scoop Scoop { get; private set; } = null!;

    protected override void OnPlaced()
    {
        if (Scoop != null) return;
        Scoop = Scoop.AddTo(Node, ClassicRecipe.Art, "scoop", "ball", IceCreamDepth.Carried, new(2.6f, 2), handle: 0.7f);
        Scoop.Load.Node.Position = ClassicRecipe.Art.Point("scoop", "ball");
        ball = IceCreamBall.Of(Scoop.Load);
        DragToZone.AddTo(Scoop.Node).Source = bowl.Node;
        Scoop.Node.Active = false;
    }

    /// <summary>Replaces the cone.</summary>
    public void PutCone(int id)
    {
        Choices.Check(id, StandingCone.Kinds, "Cones");
        cone?.Node.Destroy();
        var place = Node.Add("Cone", coneSpawnPosition);
        place.Scale = new(ConeSize);
        cone = place.Add(new IceCreamCone(id));
    }

    public Task MoveBowlToIceCreamTakePosition() => bowl.Node.MoveTo(bowlTakePosition, 1).With(Ease.InOutSine).AsTask();

    public async Task ShowScoop()
    {
        AudioController.PlaySound("SFX_pop_3");
        Scoop.Node.WorldPosition = bowl.Mouth + interact;
        Scoop.Node.Active = true;
        Scoop.Load.Node.Active = false;
        ball.SetTaste(bowl.Taste);
        await Scoop.Node.ScaleTo(ScoopSize, MoveTime).From(Vector2.Zero).With(Ease.OutBack);
    }

    /// <summary>Dips the scoop behind the bowl's rim, from where it comes up with a ball.</summary>
    public async Task TakeBall()
    {
        var order = Scoop.Node.Require<SortingGroup>();
        Scoop.Node.SetParent(bowl.Node);
        order.SortingOrder = InBowl;
        await Scoop.Node.MoveTo(bowl.Mouth + new Vector2(0, 0.35f), MoveTime).With(Ease.InOutSine);
        await Task.WhenAll(Scoop.Take(), bowl.AnimateIceCreamTake());
        await Scoop.Node.MoveTo(bowl.Mouth + interact, MoveTime).With(Ease.InSine);
        Scoop.Node.SetParent(Node);
        order.SortingOrder = IceCreamDepth.Carried;
    }

    /// <summary>Moves the scoop over a place of the cone and leaves the ball there.</summary>
    public async Task PlaceBall(Vector2 place)
    {
        await Scoop.Node.MoveTo(place + new Vector2(0.1f, 0.35f), MoveTime).With(Ease.InOutSine);
        AudioController.PlaySound("classic-ball");
        Scoop.Load.Node.Active = false;
        Cone.AppearCurrentHandledBall(bowl.Taste);
        await Scoop.Node.TurnTo(34, 0.3f);
        Scoop.Node.TurnTo(0, 0.3f);
    }

    /// <summary>Removes scoop and bowl.</summary>
    public async Task Clear()
    {
        await Task.WhenAll(Scoop.Node.PopAway(), bowl.Node.MoveTo(bowlHidePosition, 1).With(Ease.InBack).AsTask());
        bowl.Node.Active = false;
    }
}
