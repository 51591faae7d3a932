namespace Spares.MiniGames.Salon.MakeUp.Painting;

/// <summary>The line along which a bottle is led. It is done as soon as the last point but one is reached.</summary>
/// <param name="path">The line's points in the world, at least two.</param>
sealed class CremaLineController(IReadOnlyList<Vector2> path)
{
    const float Near = 0.1f;

    int reachedCounter;

    public event Action<Vector2>? pointChanged;
    public event Action? finished;

    public Vector2 StartPoint => path[0];

    /// <summary>The place on the line where the cream comes out.</summary>
    public Vector2 BottlePosition { get; private set; } = path[0];

    public bool IsFinished { get; private set; }

    /// <summary>Moves the bottle as near to the finger as its present part of the line allows.</summary>
    public void Lead(Vector2 finger)
    {
        if (IsFinished) return;
        if (reachedCounter >= path.Count - 2)
        {
            IsFinished = true;
            finished?.Invoke();
            return;
        }
        var next = path[reachedCounter + 1];
        BottlePosition = GetClosestPoint(path[reachedCounter], next, finger);
        var beyond = GetClosestPoint(next, path[reachedCounter + 2], finger);
        // the bottle goes round the bend without cutting it
        if (Vector2.Distance(beyond, finger) < Vector2.Distance(BottlePosition, finger)) BottlePosition = next;
        if (Vector2.Distance(BottlePosition, next) < Near) reachedCounter++;
        pointChanged?.Invoke(BottlePosition);
    }

    static Vector2 GetClosestPoint(Vector2 a, Vector2 b, Vector2 p)
    {
        var way = b - a;
        return way == default ? a : a + way * Math.Clamp(Vector2.Dot(p - a, way) / way.LengthSquared(), 0, 1);
    }
}
