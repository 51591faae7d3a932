namespace Game.MiniGames.Pool.Race;

/// <summary>An inflatable toy in the child's lane. Once the race has begun, a tap removes it, or a finger that pushes it away.</summary>
sealed class Obstacle : Component, IPointerDown, IPointerEnter
{
    const float Size = 1.25f, Vanishing = 0.2f, Bobbing = 0.03f;

    float line, phase;

    public event Action? OnObstacleDestroyed;

    public bool IsInteractable { get; set; }

    public static Obstacle AddTo(Node root, string toy, float line, int order)
    {
        var node = root.Add("Toy", new(0, line));
        node.Add(new BoxCollider(0.6f, 0.5f) { Offset = new(0, 0.1f), IsTrigger = true });
        // Larger than the toy, for small fingers.
        node.Add("Touch").Add(new BoxCollider(1, 0.9f) { Offset = new(0, 0.1f), IsTrigger = true });
        var picture = node.Add("Picture");
        picture.Scale = new(SwimmingCompetitionScene.Scale * Size);
        for (var i = 0; i < 2; i++)
        {
            var half = $"floor3/{toy}-{(i == 0 ? "back" : "front")}";
            picture.Add(half).Add(new Sprite(half, order + i) { Pivot = ArtPoints.One(half, "water") });
        }
        return node.Add(new Obstacle { line = line, phase = Chance.Range(0, 6f) });
    }

    void IPointerDown.OnPointerDown(PointerEvent e) => Pop();

    void IPointerEnter.OnPointerEnter(PointerEvent e)
    {
        if (Pointer.IsDown && e.Moved != default) Pop(); // one that only rests does nothing
    }

    public void Pop()
    {
        if (!IsInteractable) return;
        IsInteractable = false;
        AudioController.PlaySound("sfx_inflatable_toys");
        Particles.Show(Effects.Stars with { Size = (0.12f, 0.28f), Speed = (0.5f, 1.2f), Area = new(0.15f) }, Node.WorldPosition);
        GiveWay();
        OnObstacleDestroyed?.Invoke();
    }

    public void GiveWay() => Node.ScaleTo(0, Vanishing).OnDone(() => Node.Active = false);

    /// <summary>Lets the toy bounce when the child's doll swims against it, to show that it wants to be tapped.</summary>
    public void Nudge()
    {
        AudioController.PlaySound("boing");
        Node.PunchScale(0.3f, 0.3f, 2);
    }

    protected override void OnUpdate()
    {
        var time = (float)(Time.Now % 600) + phase;
        Node.Find("Picture")!.Position = new(0, MathF.Sin(time * 2) * Bobbing);
        Node.Find("Picture")!.Rotation = MathF.Sin(time * 1.4f) * 4;
        Node.Y = line;
    }
}
