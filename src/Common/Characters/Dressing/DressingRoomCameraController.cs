namespace Common.Characters.Dressing;

/// <summary>Flies to the part of the body that is dressed, and back.</summary>
public sealed class DressingRoomCameraController : Component
{
    const float Seconds = 2;

    Vector2 startPosition;
    float startSize;

    /// <summary>The place in the world where things of each kind are worn.</summary>
    public required IReadOnlyDictionary<TypeSetOnPersItems, Vector2> BodyPositions { get; init; }

    public float SizeFocus { get; init; } = 3.6f;

    /// <summary>How far to the left of the body part the camera stands, to leave room for the panel.</summary>
    public float OffsetX { get; init; }

    Camera MainCamera => Node.Require<Camera>();

    protected override void OnCreate() => (startPosition, startSize) = (Node.WorldPosition, MainCamera.Size);

    public void FocusCamera(TypeSetOnPersItems type) => Fly(BodyPositions[type] - new Vector2(OffsetX, 0), SizeFocus);

    public void ReturnCamera() => Fly(startPosition, startSize);

    void Fly(Vector2 to, float size)
    {
        Node.KillTweens();
        Node.MoveTo(to, Seconds);
        Tween.To(() => MainCamera.Size, value => MainCamera.Size = value, size, Seconds).BoundTo(Node);
    }
}
