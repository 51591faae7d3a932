namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>The rubber band between a toy and the finger, or between twins. It gets thinner the farther it is pulled.</summary>
sealed class Band : Component
{
    const float Thick = 0.3f, Thin = 0.13f;

    static readonly Color[]
        active = [Color.Hex("#FFE45C"), Color.Hex("#FF5B9E"), Color.Hex("#FFE45C")],
        notActive = [Color.Hex("#B7AEDD"), Color.Hex("#9A90C8")];

    readonly Node?[] targets = new Node?[2];
    readonly Vector2[] points = new Vector2[2];
    readonly Node[] pointers = new Node[2];
    Line line = null!;

    public static Band AddTo(Node parent)
    {
        var node = parent.Add("Band");
        node.Active = false;
        var band = new Band { line = node.Add(new Line { SortingOrder = 30 }) };
        for (var i = 0; i < 2; i++) band.pointers[i] = ConnectPairScene.Art.Put(node, "band-end", order: 31).Node;
        return node.Add(band);
    }

    public void Activate()
    {
        Node.Active = true;
        UpdateLineActiveColor(true);
        UpdatePositions();
        AudioController.PlaySound("sfx_pull_line");
    }

    public void Disable()
    {
        Array.Clear(targets);
        Node.Active = false;
    }

    /// <summary>This end follows a toy.</summary>
    public void SetTarget(int end, Node target) => (targets[end], points[end]) = (target, target.WorldPosition);

    public void SetPosition(int end, Vector2 place) => points[end] = place;

    /// <summary>It is grey where it is too long to snap.</summary>
    public void UpdateLineActiveColor(bool isActive) => line.Colors = isActive ? active : notActive;

    protected override void OnLateUpdate() => UpdatePositions();

    void UpdatePositions()
    {
        for (var i = 0; i < 2; i++)
        {
            if (targets[i] is { IsAlive: true } target) points[i] = target.WorldPosition;
            pointers[i].Position = points[i];
        }
        line.SetPoints(points);
        line.Width = Math.Max(Thin, Thick / (1 + 0.3f * Vector2.Distance(points[0], points[1])));
    }
}
