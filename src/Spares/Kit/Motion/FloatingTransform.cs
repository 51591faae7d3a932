namespace Spares.Kit.Motion;

public enum FloatingType { None = 0, FullRandom = 1, UpDown = 2, LeftRight = 3, RandomUpDown = 4, RandomLeftRight = 5 }

/// <summary>Makes its node drift around its parent's place without end. Nodes at different places don't move in step.</summary>
public sealed class FloatingTransform : Component
{
    bool isGoingToMax;
    Tween? tween;

    public FloatingType FloatingType { get; init; } = FloatingType.FullRandom;
    public float Radius { get; init; } = 0.5f;

    /// <summary>The speed in units a second.</summary>
    public float Speed { get; init; } = 1;
    public Ease Ease { get; init; } = Ease.Linear;
    public bool UseUnscaledTime { get; init; }

    protected override void OnCreate()
    {
        if (FloatingType == FloatingType.UpDown) Node.Position = new(0, Radius * MathF.Sin(Node.WorldPosition.X));
        if (FloatingType == FloatingType.LeftRight) Node.Position = new(Radius * MathF.Sin(Node.WorldPosition.Y), 0);
    }

    protected override void OnEnable() => Play();

    protected override void OnDisable() => Stop();

    public void Play()
    {
        Stop();
        var goal = Destination();
        var seconds = Math.Max(0.02f, Vector2.Distance(Node.Position, goal) / Speed);
        tween = Node.MoveLocalTo(goal, seconds).With(Ease).OnDone(Play);
        if (UseUnscaledTime) tween.InRealTime();
    }

    public void Stop() => tween?.Kill();

    Vector2 Destination()
    {
        isGoingToMax = !isGoingToMax;
        var end = isGoingToMax ? Radius : -Radius;
        float Any() => Chance.Range(-Radius, Radius);
        return FloatingType switch
        {
            FloatingType.FullRandom => new(Any(), Any()),
            FloatingType.UpDown => new(Node.X, end),
            FloatingType.LeftRight => new(end, Node.Y),
            FloatingType.RandomUpDown => new(Node.X, Any()),
            FloatingType.RandomLeftRight => new(Any(), Node.Y),
            _ => default,
        };
    }
}
