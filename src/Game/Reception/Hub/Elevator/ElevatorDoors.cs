using Game.Kit;

namespace Game.Reception.Hub;

/// <summary>Two leaves that slide apart.</summary>
public sealed class ElevatorDoors : Component
{
    const float Seconds = 0.35f, Gap = 0.94f;

    public required Node Left { get; init; }
    public required Node Right { get; init; }

    /// <summary>Of one leaf.</summary>
    public required float Width { get; init; }

    public bool IsOpen { get; private set; }

    /// <summary>At once.</summary>
    public void Set(bool open)
    {
        IsOpen = open;
        Left.X = -Slide;
        Right.X = Slide;
    }

    public void Open(bool open)
    {
        if (IsOpen == open) return;
        IsOpen = open;
        Sounds.Effect("door");
        Left.MoveLocalTo(new(-Slide, Left.Y), Seconds).With(Ease.InOutSine);
        Right.MoveLocalTo(new(Slide, Right.Y), Seconds).With(Ease.InOutSine);
    }

    float Slide => IsOpen ? Width * Gap : 0;
}
