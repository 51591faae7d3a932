namespace Game.MiniGames.Fashion.Clothes;

/// <summary>
/// Leads the scissors along the line of a piece. The finger only has to be near the line, and may cut what is left of it from either end.
/// </summary>
/// <param name="path">The control points in the node's units, once around the piece and back to the first one.</param>
sealed class PartController(IReadOnlyList<Vector2> path) : Component
{
    const float Reach = 0.1f;

    /// <summary>The length of the rest that counts as cut: the cloth has opened that far around the scissors.</summary>
    const float LooksCut = 1;

    /// <summary>How much nearer the finger has to be to the other end of the rest before the scissors go there.</summary>
    const float ClearlyNearer = 0.5f;

    /// <summary>
    /// The scissors also go on if the finger is nearer to the way up to this point: whoever cuts inside the line never comes to its corners.
    /// </summary>
    const int PointsAhead = 6;

    /// <summary>Both ends of the rest, as numbers of control points.</summary>
    int reachedCounter, last = path.Count - 1;

    bool isBackwards;

    /// <summary>The finger leads the scissors to this place.</summary>
    public event Action<Vector2>? pointChanged;

    /// <summary>The scissors go on at the other end of the rest.</summary>
    public event Action? endChanged;
    public event Action? finished;

    public bool IsFinished { get; private set; }

    public Vector2 StartPoint => Node.PointToWorld(path[0]);

    /// <summary>Lets the cut begin at the point of the line that is nearest to this place in the world.</summary>
    public void BeginNear(Vector2 place)
    {
        var first = Enumerable.Range(0, path.Count - 1).MinBy(i => Vector2.Distance(Node.PointToWorld(path[i]), place));
        path = [.. path.Skip(first), .. path.Skip(1).Take(first)];
    }

    /// <summary>Returns the next points of the way that is still to be cut.</summary>
    public IReadOnlyList<Vector2> WayAhead(int points) => WayFrom(isBackwards, points);

    Vector2[] WayFrom(bool end, int points)
    {
        var rest = path.Skip(reachedCounter).Take(last - reachedCounter + 1);
        return [.. (end ? rest.Reverse() : rest).Take(points).Select(Node.PointToWorld)];
    }

    /// <summary>Handles the finger's place in the world.</summary>
    public void Drag(Vector2 finger)
    {
        if (IsFinished) return;
        var enough = last - reachedCounter == path.Count - 1 ? 0 : ClearlyNearer; // at first, both ways begin at the scissors
        if (DistanceTo(WayFrom(!isBackwards, 2), finger) + enough < DistanceTo(WayFrom(isBackwards, 2), finger))
        {
            isBackwards = !isBackwards;
            endChanged?.Invoke();
        }
        var way = WayFrom(isBackwards, PointsAhead);
        var point = Nearest.OnSegment(way[0], way[1], finger);
        if (way.Length > 2 && DistanceTo(way[1..], finger) < Vector2.Distance(point, finger)) point = way[1];
        pointChanged?.Invoke(point);
        if (Vector2.Distance(point, way[1]) < Reach) GoOn();
        if (RestFrom(point) < LooksCut) Finish();
    }

    static float DistanceTo(Vector2[] way, Vector2 finger) => Vector2.Distance(Nearest.OnLine(way, finger), finger);

    void GoOn()
    {
        if (isBackwards) last--;
        else reachedCounter++;
    }

    void Finish()
    {
        IsFinished = true;
        finished?.Invoke();
    }

    float RestFrom(Vector2 point)
    {
        var rest = 0f;
        foreach (var next in WayAhead(int.MaxValue).Skip(1))
        {
            rest += Vector2.Distance(point, next);
            if (rest >= LooksCut) break;
            point = next;
        }
        return rest;
    }
}
