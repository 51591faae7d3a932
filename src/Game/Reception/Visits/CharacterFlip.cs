namespace Game.Reception.Visits;

public enum RotationDirection { Left = -1, Right = 1 }

/// <summary>Turns a figure to the left or to the right.</summary>
public sealed class CharacterFlip : Component
{
    /// <summary>Raised with the new direction.</summary>
    public event Action<RotationDirection>? OnFlip;

    public RotationDirection Direction { get; private set; } = RotationDirection.Left;

    protected override void OnPlaced() => Turn();

    public void Flip()
    {
        Direction = Direction == RotationDirection.Left ? RotationDirection.Right : RotationDirection.Left;
        Turn();
        OnFlip?.Invoke(Direction);
    }

    /// <summary>Dolls are drawn looking to the right.</summary>
    void Turn() => Node.Scale = new((int)Direction, 1);

    public void FlipTo(RotationDirection direction)
    {
        if (direction != Direction) Flip();
    }

    public void OnMovementTargetChange(Vector2 from, Vector2 to)
    {
        if (to.X > from.X) FlipTo(RotationDirection.Right);
        else if (to.X < from.X) FlipTo(RotationDirection.Left);
    }
}
