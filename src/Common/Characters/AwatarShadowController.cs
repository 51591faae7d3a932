namespace Common.Characters;

/// <summary>
/// Moves the shadow below a doll. The shadow follows the doll up to the floor's far edge and waits there, because beyond it is the wall.
/// </summary>
public sealed class AwatarShadowController : Component
{
    const float Tolerance = 0.01f;

    Vector2 startPosition;
    bool checkUp, checkDown;

    /// <summary>The greatest height in the world that the shadow reaches.</summary>
    public required float MaxYPosition { get; init; }

    /// <summary>The doll whose height counts; the shadow hangs below it.</summary>
    public Node Avatar { get => field ??= Node.Parent!; init; }

    public bool IsShown => Node.Require<Sprite>().Enabled;

    protected override void OnCreate() => startPosition = Node.Position;

    public void Show(bool show)
    {
        Node.Require<Sprite>().Enabled = checkUp = show;
        if (!show) checkDown = false;
    }

    public void Reset() => Node.Position = startPosition;

    protected override void OnLateUpdate()
    {
        if (checkUp && Node.WorldPosition.Y >= MaxYPosition) (checkUp, checkDown) = (false, true);
        if (!checkDown) return;
        if (Avatar.WorldPosition.Y - MaxYPosition >= Tolerance)
        {
            Node.WorldPosition = new(Avatar.WorldPosition.X, MaxYPosition);
            return;
        }
        Reset();
        (checkUp, checkDown) = (true, false);
    }
}
