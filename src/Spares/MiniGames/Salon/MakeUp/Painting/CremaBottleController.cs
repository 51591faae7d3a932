namespace Spares.MiniGames.Salon.MakeUp.Painting;

/// <summary>
/// A bottle that the child carries to the beginning of a line. From there it follows the line and leaves its cream, and at the end it goes
/// back to its place. The child may let go on the way and continue later.
/// </summary>
sealed class CremaBottleController(CremaLineController line, CremaProcess cream) : Component, IPointerDown
{
    const float Near = 1, ReturnSeconds = 0.2f, FollowSeconds = 0.03f;

    Vector2 startPosition;
    Tween? movement;
    bool isDragged;

    /// <summary>True once the bottle has reached the beginning of the line.</summary>
    public bool IsPartReached { get; private set; }

    protected override void OnStart()
    {
        startPosition = Node.Position;
        line.pointChanged += Follow;
        line.finished += GoHome;
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (IsPartReached || line.IsFinished || Pointer.HasSecond) return;
        movement?.Kill();
        isDragged = true;
    }

    protected override void OnUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var finger = camera.ToWorld(Pointer.Position);
        if (!Pointer.IsDown)
        {
            cream.FinishProcess(null);
            if (isDragged) GoHome();
        }
        else if (IsPartReached) Squeeze(finger);
        else if (isDragged && !Pointer.HasSecond)
        {
            Node.WorldPosition = finger;
            IsPartReached = Vector2.Distance(finger, line.StartPoint) < Near;
            isDragged = !IsPartReached;
        }
    }

    void Squeeze(Vector2 finger)
    {
        if (!cream.IsProcessStarted) cream.StartProcess(finger);
        line.Lead(finger);
        cream.Process(finger);
    }

    void GoHome()
    {
        isDragged = IsPartReached = false;
        cream.FinishProcess(null);
        movement?.Kill();
        movement = Node.MoveLocalTo(startPosition, ReturnSeconds);
    }

    void Follow(Vector2 point) => Node.WorldPosition = Vector2.Lerp(Node.WorldPosition, point, MathF.Min(1, Time.Delta / FollowSeconds));

    protected override void OnDisable() => cream.FinishProcess(null);
}
