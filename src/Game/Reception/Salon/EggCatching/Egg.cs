namespace Game.Reception.Salon.EggCatching;

/// <summary>A screaming egg that falls slowly and turns a little, until it lies in the basket or on the floor.</summary>
sealed class Egg : Component
{
    const float DegreesPerSecond = 5, SinkSeconds = 0.4f;
    const int MostDegrees = 180;

    /// <summary>The way after which an egg has left the arch's flowers, behind which it begins.</summary>
    const float BelowFlowers = 0.5f;

    static readonly ParticleEffect petals = Effects.Puff with { Burst = 7, Size = (0.25f, 0.45f), Area = new(0.6f, 0.1f) };

    Node home = null!;
    Sprite render = null!;
    Picture safe = null!;
    Basket basket = null!;
    float start;
    int order;
    Tween? fall, spin;

    /// <summary>Raised when the egg's way is over and it can fall again.</summary>
    public event Action<Egg>? InFinalPosition;

    /// <summary>True while the egg falls; only then can it be caught.</summary>
    public bool IsFalling { get; private set; }

    public static Egg AddTo(Node home, Basket basket, int order)
    {
        var node = home.Add("Egg");
        node.Active = false;
        node.Add(new CircleCollider(0.45f) { IsTrigger = true });
        return node.Add(new Egg { home = home, basket = basket, order = order, render = node.Add(new Sprite()) });
    }

    /// <param name="speed">The speed of the fall, in units a second.</param>
    /// <param name="safe">The egg's picture in the basket.</param>
    public void Activate(Vector2 place, float height, float speed, Picture look, Picture safe)
    {
        this.safe = safe;
        (Node.Active, Node.Position, Node.Scale, IsFalling) = (true, place, Vector2.One, true);
        (render.Picture, render.SortingOrder, start) = (look, order, place.Y);
        fall = Node.MoveLocalTo(place - new Vector2(0, height), height / speed).With(Ease.Linear).OnDone(Land);
        var angle = Chance.Range(-MostDegrees, MostDegrees);
        spin = Node.TurnTo(angle, MathF.Abs(angle - Node.Rotation) / DegreesPerSecond).With(Ease.Linear);
    }

    /// <summary>An egg falls where the basket is: before everybody while the player holds it, otherwise behind who stands at the desk.</summary>
    protected override void OnUpdate()
    {
        if (IsFalling && Node.Y < start - BelowFlowers) render.SortingOrder = basket.SortingOrder - 1;
    }

    void Land()
    {
        Particles.Show(petals, Node.WorldPosition, order: render.SortingOrder);
        End();
    }

    /// <summary>Lets the egg sink into the basket, with which it moves from now on.</summary>
    /// <param name="place">The egg's place in the basket.</param>
    /// <param name="lies">Called with the egg's picture when the egg lies there.</param>
    public void Catch(Node basket, Vector2 place, float size, int order, Action<Picture>? lies)
    {
        if (!IsFalling) return;
        IsFalling = false;
        Deactivate();
        Node.SetParent(basket);
        (render.Picture, render.SortingOrder) = (safe, order);
        Node.ScaleTo(size, SinkSeconds).InRealTime();
        Node.TurnTo(0, SinkSeconds).InRealTime();
        Node.MoveLocalTo(place, SinkSeconds).InRealTime().OnDone(() =>
        {
            End();
            lies?.Invoke(safe);
        });
    }

    void End()
    {
        Deactivate();
        Node.SetParent(home);
        Node.Active = IsFalling = false;
        InFinalPosition?.Invoke(this);
    }

    void Deactivate()
    {
        fall?.Kill();
        spin?.Kill();
    }
}
