namespace Game.MiniGames.IceCream.Classic;

/// <summary>A cone with room for three balls and a decoration on top.</summary>
sealed class IceCreamCone(int id) : Component
{
    public const int Decors = 6;

    const int Balls = StandingCone.Inside, Decor = Balls + 4;
    const float PunchScale = 0.3f, PunchElasticity = 0.3f, PunchDuration = 1;

    static readonly StageArt art = ClassicRecipe.Art;

    /// <summary>The places of the balls, from the cone's mouth, in the order in which they are filled.</summary>
    static readonly Vector2[] places = [new(-0.47f, 0.3f), new(0.47f, 0.3f), new(0, 1.08f)];

    readonly List<(IceCreamBall Ball, DragZoneObject Zone)> empty = [];
    Sprite decor = null!;

    public int Id => id;

    /// <summary>The zone of the next empty place; null when the cone is full.</summary>
    public DragZoneObject? PickNextEmptyPlaceForBall() => empty.Count > 0 ? empty[0].Zone : null;

    protected override void OnCreate()
    {
        Node.Add(new StandingCone(id, IceCreamDepth.Things)).ShowShadow();
        foreach (var place in places)
        {
            var ball = art.Put(Node, "ball", StandingCone.Mouth + place, Balls + empty.Count);
            ball.Node.Active = false;
            empty.Add((IceCreamBall.Of(ball), DragZoneObject.AddTo(Node, StandingCone.Mouth + place, 0.62f, Decor + 1)));
        }
        decor = art.Put(Node, "decor-0", StandingCone.Mouth, Decor);
        decor.Node.Active = false;
    }

    /// <summary>Shows a ball in the place that was picked last.</summary>
    public void AppearCurrentHandledBall(int taste)
    {
        var ball = empty[0].Ball;
        empty.RemoveAt(0);
        ball.SetTaste(taste);
        ball.Node.Active = true;
        ball.Node.PunchScale(PunchScale, PunchDuration, vibrato: 2, PunchElasticity);
    }

    /// <summary>Replaces the decoration.</summary>
    public void SetDecorData(int number)
    {
        Choices.Check(number, Decors, "Decor");
        decor.Picture = Picture.Load(art[$"decor-{number}"]);
        decor.Node.Active = true;
        new Drop { HeightAdd = new(0, 1.4f), Duration = 0.4f, Ease = Ease.InQuad }.Apply(decor.Node).OnDone(() =>
        {
            Particles.Show(Effects.Stars, Node.PointToWorld(StandingCone.Mouth + new Vector2(0, 1.6f)), order: IceCreamDepth.Effects);
            Node.DoJelly();
        });
    }
}
