namespace Game.Reception.Hub;

/// <summary>The two leaves of the elevator's doors, which slide apart.</summary>
public sealed class ElevatorDoors : Component
{
    const float Seconds = 0.35f, Gap = 0.94f;

    public required Node Left { get; init; }
    public required Node Right { get; init; }

    /// <summary>The width of one leaf.</summary>
    public required float Width { get; init; }

    public bool IsOpen { get; private set; }

    Vector2? shutLeft, shutRight;

    /// <summary>Opens or closes the doors at once.</summary>
    public void Set(bool open)
    {
        IsOpen = open;
        (Left.Position, Right.Position) = Places;
    }

    public void Open(bool open)
    {
        if (IsOpen == open) return;
        IsOpen = open;
        AudioController.PlaySound("door");
        var (left, right) = Places;
        Left.MoveLocalTo(left, Seconds).With(Ease.InOutSine);
        Right.MoveLocalTo(right, Seconds).With(Ease.InOutSine);
    }

    (Vector2 Left, Vector2 Right) Places
    {
        get
        {
            var slide = new Vector2(IsOpen ? Width * Gap : 0, 0);
            return ((shutLeft ??= Left.Position) - slide, (shutRight ??= Right.Position) + slide);
        }
    }
}
