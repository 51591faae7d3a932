namespace Game.Reception.Visits;

/// <summary>Walks from point to point, at one speed. It is enabled while it walks.</summary>
public sealed class Movement : Component
{
    /// <summary>So near is there.</summary>
    const float pointDifference = 0.01f;

    readonly Queue<Vector2> path = [];
    Vector2 target;

    public event Action? onStart, onComplete;

    /// <summary>From there to there.</summary>
    public event Action<Vector2, Vector2>? onChangeTarget;

    /// <summary>In units a second.</summary>
    public float Speed { get; private set; } = 3;

    public bool IsMove => Enabled;

    Body Rigidbody => field ??= Node.Require<Body>();

    public Movement MoveTo(params IEnumerable<Vector2> points)
    {
        Enabled = true;
        path.Clear();
        foreach (var point in points) path.Enqueue(point);
        if (path.Count == 0) return this;
        target = path.Peek();
        onStart?.Invoke();
        onChangeTarget?.Invoke(Node.WorldPosition, target);
        return this;
    }

    public Movement SetSpeed(float speed)
    {
        Speed = speed;
        return this;
    }

    protected override void OnPhysicsStep()
    {
        if (path.Count == 0)
        {
            Enabled = false;
            return;
        }
        var place = Node.WorldPosition;
        if (Vector2.Distance(place, target) <= pointDifference)
        {
            path.Dequeue();
            if (path.Count == 0)
            {
                Enabled = false;
                onComplete?.Invoke();
                return;
            }
            target = path.Peek();
            onChangeTarget?.Invoke(place, target);
        }
        var way = target - place;
        var step = Speed * Time.PhysicsStep;
        Rigidbody.MoveTo(way.Length() <= step ? target : place + Vector2.Normalize(way) * step);
    }
}
