namespace Game.MiniGames.Fashion.Clothes;

/// <summary>Leads the scissors along the line of a piece: the finger only has to be near it.</summary>
/// <param name="path">The control points in the node's units. The piece is cut out when the scissors are at the last one but one.</param>
sealed class PartController(IReadOnlyList<Vector2> path) : Component
{
    const float Reach = 0.1f;

    /// <summary>The cloth opens around the scissors: a shorter rest already looks cut, and is.</summary>
    const float LooksCut = 1;

    int reachedCounter;

    /// <summary>Called with the place to which the finger leads the scissors.</summary>
    public event Action<Vector2>? pointChanged;
    public event Action? finished;

    public bool IsFinished { get; private set; }

    public Vector2 StartPoint => Node.PointToWorld(path[0]);

    /// <summary>From where the scissors are, some of the way that is still to be cut.</summary>
    public IReadOnlyList<Vector2> WayAhead(int points) => [.. path.Skip(reachedCounter).Take(points).Select(Node.PointToWorld)];

    /// <summary>The finger is at a place of the world.</summary>
    public void Drag(Vector2 finger)
    {
        if (IsFinished) return;
        if (reachedCounter >= path.Count - 2)
        {
            Finish();
            return;
        }
        var next = Node.PointToWorld(path[reachedCounter + 1]);
        var point = Nearest.OnSegment(Node.PointToWorld(path[reachedCounter]), next, finger);
        pointChanged?.Invoke(point);
        if (Vector2.Distance(point, next) < Reach) reachedCounter++;
        if (RestFrom(point) < LooksCut) Finish();
    }

    void Finish()
    {
        IsFinished = true;
        finished?.Invoke();
    }

    float RestFrom(Vector2 point)
    {
        var rest = 0f;
        for (var i = reachedCounter + 1; i <= path.Count - 2 && rest < LooksCut; i++)
        {
            var next = Node.PointToWorld(path[i]);
            rest += Vector2.Distance(point, next);
            point = next;
        }
        return rest;
    }
}
