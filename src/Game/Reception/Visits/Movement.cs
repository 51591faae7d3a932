namespace Game.Reception.Visits;

/// <summary>Moves its node from point to point, at one speed. The component is enabled only while the node walks.</summary>
public sealed class Movement : Component
{
    /// <summary>The distance at which a point counts as reached.</summary>
    const float pointDifference = 0.01f;

    readonly Queue<Vector2> path = [];
    Vector2 target;

    public event Action? onStart, onComplete;

    /// <summary>Raised with the present place and the next point.</summary>
    public event Action<Vector2, Vector2>? onChangeTarget;

    /// <summary>The speed in units a second.</summary>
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
