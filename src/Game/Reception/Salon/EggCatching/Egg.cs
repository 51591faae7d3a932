namespace Game.Reception.Salon.EggCatching;

/// <summary>It falls slowly and turns a little, until it lies in the basket or on the floor.</summary>
sealed class Egg : Component
{
    const float Size = 0.8f, DegreesPerSecond = 5, SinkSeconds = 0.4f;
    const int MostDegrees = 180;

    static readonly ParticleEffect petals = Effects.Puff with { Burst = 7, Size = (0.25f, 0.45f), Area = new(0.3f, 0.1f) };

    Node home = null!;
    Sprite render = null!;
    int order;
    Tween? fall, spin;

    /// <summary>It can fall again.</summary>
    public event Action<Egg>? InFinalPosition;

    /// <summary>Only then can it be caught.</summary>
    public bool IsFalling { get; private set; }

    public static Egg AddTo(Node home, int order)
    {
        var node = home.Add("Egg");
        node.Active = false;
        node.Add(new CircleCollider(0.3f) { IsTrigger = true });
        return node.Add(new Egg { home = home, order = order, render = node.Add(new Sprite()) });
    }

    /// <param name="speed">In units a second.</param>
    public void Activate(Vector2 place, float height, float speed, Picture look)
    {
        (Node.Active, Node.Position, Node.Scale, IsFalling) = (true, place, new(Size), true);
        (render.Picture, render.SortingOrder) = (look, order);
        fall = Node.MoveLocalTo(place - new Vector2(0, height), height / speed).With(Ease.Linear).OnDone(Land);
        var angle = Chance.Range(-MostDegrees, MostDegrees);
        spin = Node.TurnTo(angle, MathF.Abs(angle - Node.Rotation) / DegreesPerSecond).With(Ease.Linear);
    }

    void Land()
    {
        Particles.Show(petals, Node.WorldPosition, order: order);
        End();
    }

    /// <summary>It sinks into the basket and moves along with it.</summary>
    public void Catch(Node basket)
    {
        if (!IsFalling) return;
        IsFalling = false;
        Deactivate();
        Node.SetParent(basket);
        render.SortingOrder = 0;
        Node.MoveLocalTo(new(Node.X * 0.5f, -0.1f), SinkSeconds).InRealTime().OnDone(End);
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
