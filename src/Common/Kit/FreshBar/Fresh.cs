namespace Common.Kit.FreshBar;

/// <summary>The cup: it fills, a slice of the fruit appears at its rim, and a straw can be put in. Its node is at its foot.</summary>
/// <param name="art">The art that has this kitchen's cups and straws.</param>
/// <param name="kind">The number of the cup in that art.</param>
sealed class Fresh(StageArt art, int kind) : Component
{
    const float EmptyHeight = 0.62f, FullHeight = 1.48f, Speed = 0.43f, FullLevel = 0.86f;
    const int Depth = 20, Straw = 3, Fruit = 8;

    /// <summary>The middle of the cup, from its foot.</summary>
    public static readonly Vector2 Middle = new(0, 2.4f);

    Sprite tubuleSprite = null!, topPath = null!;

    public float Size { get; init; } = 1.15f;

    /// <summary>Called when the cup is full.</summary>
    public event Action? IsFinished;

    public Liquid Liquid { get; private set; } = null!;

    /// <summary>The middle of the cup's opening, in the world.</summary>
    public Vector2 Mouth => Node.PointToWorld(new(0, 4));

    /// <summary>The number of the straw, which shows after <see cref="InitTubule"/>.</summary>
    public int Tubule { get; private set; }

    /// <summary>Returns a collider that covers the whole cup, for a node at its <see cref="Middle"/>.</summary>
    public static BoxCollider MakeTouchArea() => new(2.6f, 5) { IsTrigger = true };

    protected override void OnPlaced()
    {
        if (Liquid != null) return;
        Node.Scale = new(Size);
        Node.Add(new SortingGroup { SortingOrder = Depth });
        var back = $"glass-{kind}-back";
        art.Put(Node, back);
        Liquid = Liquid.AddTo(Node, art, back, 1, veil: 4);
        tubuleSprite = art.Put(Node, "straw-0", art.Point(back, "straw"), Straw);
        art.Put(Node, $"glass-{kind}-front", order: 7);
        topPath = Node.Add("Fruit", art.Point(back, "rim")).Add(new Sprite { SortingOrder = Fruit });
        DefaultCupState();
    }

    public void DefaultCupState()
    {
        topPath.Tint = Color.Clear;
        tubuleSprite.Node.Active = false;
    }

    /// <summary>Sets the picture of the fruit that will decorate the rim.</summary>
    public void SetTop(string picture)
    {
        topPath.Picture = Picture.Load(picture);
        topPath.Node.Scale = new(125 / topPath.Picture.Size.X);
    }

    public void SetColor(Color juice) => Liquid.Tint = juice;

    /// <summary>Lets the cup fill up.</summary>
    public void StartAnimation() => Run(async () =>
    {
        await Liquid.RiseTo(FullLevel, (FullHeight - EmptyHeight) / Speed);
        topPath.Node.PunchScale(0.3f, 0.8f, 3);
        await topPath.FadeTo(1, 1);
        IsFinished?.Invoke();
    });

    public void ChangeTubule(int straw)
    {
        Tubule = straw;
        tubuleSprite.Picture = Picture.Load(art[$"straw-{straw}"]);
        InitTubule();
        tubuleSprite.Node.PunchPosition(new(0, 0.4f), 0.5f, 3);
    }

    public void InitTubule() => tubuleSprite.Node.Active = true;

    public Tween Moving(Vector2 place, float seconds)
    {
        AudioController.PlaySound("sfx_ingredient_return");
        return Node.MoveLocalTo(place, seconds).With(Ease.OutSine);
    }
}
