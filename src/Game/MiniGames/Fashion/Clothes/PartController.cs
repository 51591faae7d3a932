namespace Game.MiniGames.Fashion.Clothes;

/// <summary>Leads the scissors along the line of a piece. The finger only has to be near the line.</summary>
/// <param name="path">The control points in the node's units. The piece is cut out when the scissors reach the last but one.</param>
sealed class PartController(IReadOnlyList<Vector2> path) : Component
{
    const float Reach = 0.1f;

    /// <summary>The length of the rest that counts as cut: the cloth has opened that far around the scissors.</summary>
    const float LooksCut = 1;

    int reachedCounter;

    /// <summary>The finger leads the scissors to this place.</summary>
    public event Action<Vector2>? pointChanged;
    public event Action? finished;

    public bool IsFinished { get; private set; }

    public Vector2 StartPoint => Node.PointToWorld(path[0]);

    /// <summary>Returns the next points of the way that is still to be cut.</summary>
    public IReadOnlyList<Vector2> WayAhead(int points) => [.. path.Skip(reachedCounter).Take(points).Select(Node.PointToWorld)];

    /// <summary>Handles the finger's place in the world.</summary>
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
