using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna;

enum InteractiveType { None = 0, Avatar = 1, WaterBucket = 2, Bake = 3 }

/// <summary>A place where tools do something. A ring marks it while the child holds the right tool.</summary>
sealed class InteractiveZone : Component
{
    const float RingSize = 1.36f;

    /// <summary>How far the stove and the bucket reach down from the middle of their places.</summary>
    const float Below = 3.8f;

    Node ring = null!;
    Vector2 half;

    public InteractiveType InteractiveType { get; private init; }

    public static InteractiveZone AddTo(Node root, InteractiveType type, Vector2 middle, Vector2 size) =>
        root.Add($"Zone{type}", middle).Add(new InteractiveZone { InteractiveType = type, half = size / 2 });

    protected override void OnCreate()
    {
        ring = Node.Add("Ring");
        ring.Scale = new(MathF.Min(half.X, half.Y) * 2 / RingSize);
        ring.Add(new Sprite("ui/buttons/selected-glow-round", Layers.Cloud - 1));
        ring.Add<Breathing>();
        ring.Active = false;
    }

    public bool IsTouched(Vector2 place)
    {
        var way = Vector2.Abs(place - Node.WorldPosition);
        return way.X < half.X && way.Y < half.Y;
    }

    /// <summary>Whether a tool may be let go here: at the place, or on the stove or bucket below it.</summary>
    public bool IsOnVessel(Vector2 place)
    {
        var way = place - Node.WorldPosition;
        return MathF.Abs(way.X) < half.X && way.Y < half.Y && way.Y > -Below;
    }

    public void Highlight(bool show) => ring.Active = show;
}
