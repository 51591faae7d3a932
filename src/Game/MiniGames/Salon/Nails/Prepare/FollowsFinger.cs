namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>Is under the finger while it is down, wherever that is, and back in its place as soon as it is up.</summary>
sealed class FollowsFinger : Component
{
    Vector2 startPosition;

    protected override void OnStart() => startPosition = Node.WorldPosition;

    protected override void OnUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var goal = Pointer.IsDown && !Pointer.IsOnInterface ? camera.ToWorld(Pointer.Position) : startPosition;
        Node.WorldPosition = Vector2.Lerp(Node.WorldPosition, goal, Pointer.IsDown ? 1 : MathF.Min(1, Time.Delta * 12));
    }
}
