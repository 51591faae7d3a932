namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Shows the child's doll from close by, and then the whole pool.</summary>
sealed class PlayerPreview : Component
{
    const float StartOrtho = 2, Duration = 5;

    static readonly Vector2 startPosition = new(-4.25f, 0);

    public async Task Play()
    {
        var camera = Node.Require<Camera>();
        var (place, size) = (Node.WorldPosition, camera.Size);
        (Node.WorldPosition, camera.Size) = (startPosition, StartOrtho);
        await new Sequence().Append(Node.MoveTo(place, Duration).With(Ease.InOutCubic))
            .Join(camera.SizeTo(size, Duration).With(Ease.InOutCubic)).BoundTo(Node);
    }
}
