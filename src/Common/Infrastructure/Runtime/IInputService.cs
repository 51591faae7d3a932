namespace Common.Infrastructure;

public interface IInputService
{
    event Action<CustomTouchPhase> OnDifferentTouchState;

    event Action OnTouchStart;

    Vector2 GetWorldTouchPosition();

    /// <summary>The pointer's position in pixels, from the screen's lower left corner.</summary>
    Vector2 GetScreenTouchPosition();

    void Enable(bool enabled);

    bool IsPointerOverUIGameObject();
}
