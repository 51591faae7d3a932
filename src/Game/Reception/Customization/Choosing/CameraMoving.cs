using Game.Reception.Halls;

namespace Game.Reception.Customization.Choosing;

/// <summary>
/// The view of a hall without dolls: a finger pulls it sideways, and it glides to what is chosen. Over an open panel it goes down as far as
/// the panel covers, so that what stands at the front is seen.
/// </summary>
public sealed class CameraMoving(HallLayout hall) : Component
{
    const float Settled = 0.1f, LookSeconds = 0.3f, Rim = 0.3f, Middle = 0.64f;

    /// <summary>Raised when the view has come to rest after the finger was lifted.</summary>
    public static event Action? fixEnd;

    Vector2 target_position, hit_position, camera_position;
    bool flag, canFollow = true, startMove;
    Tween? look, sink;

    /// <summary>How fast the view follows the finger.</summary>
    public float speed { get; init; } = 2;

    Camera cam => field ??= Node.Require<Camera>();

    public float xMAX => MathF.Max(hall.Right - cam.Size * Screen.Aspect, (hall.Left + hall.Right) / 2);
    public float xMIN => MathF.Min(hall.Left + cam.Size * Screen.Aspect, (hall.Left + hall.Right) / 2);

    protected override void OnStart() => Node.X = Math.Clamp(Node.X, xMIN, xMAX);

    protected override void OnDestroy()
    {
        if (MainGameController.Instance is { FurnishedPlace: not null } game) game.FurnishedPlace = Node.X;
    }

    protected override void OnUpdate()
    {
        if (Pointer.WentDown && !Pointer.IsOnInterface && !Pointer.HasSecond) StartMove();
        else if (Pointer.IsDown && canFollow && startMove) Follow();
        if (Pointer.WentUp) startMove = false;
    }

    void StartMove()
    {
        if (!canFollow) return;
        (flag, startMove, hit_position, camera_position) = (false, true, Pointer.Position, Node.WorldPosition);
    }

    void Follow()
    {
        if (!flag && Pointer.Position == hit_position) return;
        target_position = camera_position - cam.ToWorld(Pointer.Position) + cam.ToWorld(hit_position);
        flag = true;
    }

    protected override void OnLateUpdate()
    {
        if (!canFollow || !flag) return;
        var place = Node.WorldPosition;
        var x = Math.Clamp(target_position.X, xMIN, xMAX);
        place.X += (x - place.X) * Math.Clamp(Time.Delta * speed, 0, 1);
        Node.WorldPosition = place;
        if (MathF.Abs(place.X - x) >= Settled || startMove) return;
        flag = false;
        fixEnd?.Invoke();
    }

    /// <summary>
    /// True if a thing stands beside the buttons and not under them. Of a thing that is wider than the space between them, some part is
    /// always seen.
    /// </summary>
    public bool SeesWell(Box area)
    {
        var most = cam.HalfView.X * Middle;
        return area.Width > 2 * most || MathF.Abs(area.Center.X - Node.X) + area.Width / 2 < most;
    }

    public void LookAt(float x)
    {
        Stop();
        look?.Kill();
        look = Tween.Value(Node.X, Math.Clamp(x, xMIN, xMAX), LookSeconds, at => Node.X = at).InRealTime().OnDone(Play);
    }

    /// <summary>Moves the view down as far as the panel hides the thing; without a thing, back up.</summary>
    /// <param name="covered">The share of the screen's height that the panel takes.</param>
    public void Uncover(Box? thing, float covered, float seconds)
    {
        var panel = covered * 2 * cam.Size;
        var down = thing is { } seen ? Math.Clamp(hall.Bottom + panel + Rim - seen.Min.Y, 0, panel) : 0;
        sink?.Kill();
        sink = Tween.Value(Node.Y, hall.CameraY - down, seconds, at => Node.Y = at).InRealTime();
    }

    public void Stop() => (flag, canFollow, startMove) = (false, false, false);

    public void Play() => (flag, startMove, canFollow) = (false, false, true);
}
