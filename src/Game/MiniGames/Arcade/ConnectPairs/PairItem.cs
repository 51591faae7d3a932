namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>A toy in its capsule. Every toy is there twice.</summary>
sealed class PairItem : Component, ICollisionEnter
{
    public const float Radius = 0.7f;

    const float SpawnTime = 0.5f, SpawnScale = 0.3f, ColorTime = 0.5f;

    /// <summary>How strongly a toy that lies on its side turns upright, in degrees a second, each second.</summary>
    const float Righting = 1500;

    const int Layer = 20;

    static readonly Color unsuitable = Color.White.WithAlpha(0.5f), darkened = Color.Hex("#5B5390");

    Body body = null!;
    CircleCollider shape = null!;
    SortingGroup sorting = null!;
    Node capsule = null!;
    Sprite[] pictures = [];
    Tween? growth;

    /// <summary>The toy's number, which it shares with its twin.</summary>
    public required int ID { get; init; }

    public required HittingSoundCaller Sounds { get; init; }

    /// <summary>Whether the toy is joining its twin, and can't be touched.</summary>
    public bool IsActiveState { get; private set; }

    public Body Body => body;

    public static PairItem AddTo(Node parent, string toy, PairItem item)
    {
        var node = parent.Add(toy);
        node.Active = false;
        item.shape = node.Add(new CircleCollider(Radius) { Bounce = 0.35f, Friction = 0.3f });
        item.body = node.Add(new Body { Drag = 0.7f, AngularDrag = 4 });
        item.sorting = node.Add(new SortingGroup { SortingOrder = Layer });
        item.capsule = node.Add("Capsule");
        item.capsule.Add<Glide>();
        item.pictures = [ConnectPairScene.Art.Put(item.capsule, "toy-" + toy), ConnectPairScene.Art.Put(item.capsule, "shine", order: 1)];
        return node.Add(item);
    }

    /// <summary>Lets the toy pop up at a place among the others.</summary>
    public void Spawn(Vector2 place)
    {
        Node.Active = true;
        (Node.Position, body.Velocity, body.AngularVelocity) = (place, default, 0);
        growth?.Kill();
        Node.Scale = new(SpawnScale);
        growth = Node.ScaleTo(1, SpawnTime).With(Ease.OutBack);
    }

    /// <summary>Dims a toy that isn't the twin of the one that the band comes from.</summary>
    public bool IsMarkedAsUnsuitable { set => Paint(value ? unsuitable : Color.White); }

    /// <summary>Darkens and freezes the toy while the game shows a pair.</summary>
    public void SetHiddenState()
    {
        body.Kind = BodyKind.Static;
        TintTo(darkened);
    }

    public void SetHighlightState() => TintTo(Color.White);

    public void SetDefaultState()
    {
        body.Kind = BodyKind.Dynamic;
        TintTo(Color.White);
    }

    /// <summary>Takes the toy out of the physics while it flies to its twin, or puts it back.</summary>
    public void SetBinding(bool isBinding)
    {
        IsActiveState = isBinding;
        (body.Enabled, shape.Enabled) = (!isBinding, !isBinding);
        sorting.SortingOrder = isBinding ? Layer + 1 : Layer;
        if (isBinding) growth?.Kill();
    }

    /// <summary>Turns toys upright, as capsules that are heavy at the bottom.</summary>
    protected override void OnPhysicsStep()
    {
        if (body.Kind == BodyKind.Dynamic)
            body.AngularVelocity -= MathF.Sin(float.DegreesToRadians(Node.Rotation)) * Righting * Time.PhysicsStep;
    }

    void ICollisionEnter.OnCollisionEnter(Collider other) => Sounds.Call((body.Velocity - (other.Body?.Velocity ?? default)).Length());

    /// <summary>Keeps the light on the glass in its place when the toy turns.</summary>
    protected override void OnLateUpdate() => pictures[1].Node.Rotation = -Node.Rotation;

    void Paint(Color color)
    {
        foreach (var picture in pictures) picture.Tint = color;
    }

    void TintTo(Color color)
    {
        foreach (var picture in pictures) picture.TintTo(color, ColorTime);
    }
}
