namespace Game.MiniGames.Fashion.Photo;

/// <summary>Moves a thing along a path for ever, with the same time for each round.</summary>
sealed class CarMovement(float lapSeconds, params IReadOnlyList<Vector2> path) : Component
{
    protected override void OnEnable()
    {
        Node.Position = path[0];
        Node.MoveAlong([.. path.Skip(1).Select(Node.Parent!.PointToWorld)], lapSeconds).With(Ease.Linear).Loop();
    }

    protected override void OnDisable() => Node.KillTweens();
}
