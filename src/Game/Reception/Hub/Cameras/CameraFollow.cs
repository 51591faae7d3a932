using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Hub;

/// <summary>
/// Moves the view on request: to a point, to a thing, nearer or farther. While something is dragged, the view goes along at the edges of
/// the screen. Once it was let go the view rests, so that the next thing is still where the player reaches for it.
/// </summary>
public sealed class CameraFollow : Component
{
    const float SecondsPerUnit = 0.02f, ZoomSeconds = 0.5f, ObjectSeconds = 0.5f;

    /// <summary>The seconds for which the hand has to stay at the edge, and those in which the view then reaches its full speed.</summary>
    const float Patience = 0.3f, StartSeconds = 2;

    /// <summary>
    /// How far a hand turns back when it has arrived, in pixels of a screen that is 1080 high. One that trembles stays below.
    /// </summary>
    const float WayBack = 30;

    /// <summary>How far a dragged thing may stay behind the hand, in units. A doll stops before a room that is still closed.</summary>
    const float Leash = 3;

    /// <summary>Raised when the view has arrived at a point.</summary>
    public static event Action? movementFinished;

    Tween? way, zoom;
    Node? moveTo;
    float startSize, atEdge, back;
    bool isOpenPanelAvatars;

    public required ReceptionController Floor { get; init; }

    /// <summary>The distance from the screen's edge, in units, at which the hand takes the view along.</summary>
    public float X_OFFSET_TOLERANCE { get; init; } = 1.2f;

    /// <summary>The height that is added to every point that is asked for.</summary>
    public float OFFSET_Y_FOR_FIXING { get; init; }

    /// <summary>The highest speed, in units a second.</summary>
    public float speed { get; init; } = 8;

    Camera Cam => field ??= Node.Require<Camera>();
    CameraMoving Pan => ScriptsController.Instance!.cameraMoving;

    protected override void OnCreate() => startSize = Cam.Size;

    protected override void OnEnable()
    {
        TestShowButton.OnShowPanel += PanelOpened;
        TestShowButton.OnHidePanel += PanelClosed;
        MovableActivity.startDrag += GoAlong;
        MovableActivity.endDrag += StartFix;
        PersonageController.onHide += Forget;
    }

    protected override void OnDisable()
    {
        TestShowButton.OnShowPanel -= PanelOpened;
        TestShowButton.OnHidePanel -= PanelClosed;
        MovableActivity.startDrag -= GoAlong;
        MovableActivity.endDrag -= StartFix;
        PersonageController.onHide -= Forget;
    }

    void GoAlong(Activity item)
    {
        Pan.Stop();
        MoveCamera(item.Node);
    }

    void PanelOpened() => isOpenPanelAvatars = true;

    void PanelClosed() => isOpenPanelAvatars = false;

    /// <summary>Puts a point of the floor into the middle of the view; does nothing while the row of dolls is open.</summary>
    /// <returns>The way there; null if there is none.</returns>
    public Tween? StartMove(float x, float y, bool useTween, bool useClamp)
    {
        if (isOpenPanelAvatars) return null;
        var place = new Vector2(x, y + OFFSET_Y_FOR_FIXING);
        if (useClamp) place = Floor.ClampView(place, GoalSize);
        way?.Kill();
        ScriptsController.Instance?.dollListController?.Panel.LetGoOfCamera();
        if (!useTween)
        {
            Node.WorldPosition = place;
            return null;
        }
        Cam.HeadFor(place);
        var seconds = Math.Max(ObjectSeconds, SecondsPerUnit * Vector2.Distance(place, Node.WorldPosition));
        return way = Node.MoveTo(place, seconds).With(Ease.InOutSine).OnDone(Arrive);
    }

    void Arrive()
    {
        movementFinished?.Invoke();
        Pan.Play();
    }

    /// <summary>Lets the view glide to a thing.</summary>
    public void StartMove(Node? target)
    {
        if (target == null) return;
        Pan.Stop();
        way?.Kill();
        way = Glide(Floor.ClampView(target.WorldPosition + new Vector2(0, OFFSET_Y_FOR_FIXING), GoalSize), ObjectSeconds).OnDone(Arrive);
    }

    /// <summary>Lets go of what the view follows, and glides to a thing.</summary>
    public void GoTo(Node target)
    {
        Stop();
        StartMove(target);
    }

    /// <summary>Moves the view to a point. Over the open row of dolls it keeps its height, or the row would cover the floor.</summary>
    Tween Glide(Vector2 place, float seconds)
    {
        Cam.HeadFor(place);
        return isOpenPanelAvatars ? Node.MoveXTo(place.X, seconds).With(Ease.InOutSine) : Node.MoveTo(place, seconds).With(Ease.InOutSine);
    }

    /// <summary>Half the height that the view will show when it has come to rest.</summary>
    float GoalSize { get => field == 0 ? Cam.Size : field; set; }

    /// <param name="size">Half the height that the view shows.</param>
    public void SetSize(float size, bool useTween = true)
    {
        zoom?.Kill();
        GoalSize = size;
        if (useTween) zoom = Cam.SizeTo(size, ZoomSeconds).With(Ease.InOutSine);
        else Cam.Size = size;
    }

    /// <summary>Goes back to the size in which the floor was seen first.</summary>
    public void BackSize(bool useTween)
    {
        SetSize(startSize, useTween);
        way?.Kill();
        way = Glide(Floor.ClampView(Node.WorldPosition, startSize), useTween ? ZoomSeconds : 0);
    }

    /// <summary>Lets the view follow nothing and go nowhere. A change of size still comes to its end, or the view would stay odd.</summary>
    public void Stop()
    {
        way?.Kill();
        moveTo = null;
    }

    /// <summary>Lets the view follow a thing that is dragged.</summary>
    public void MoveCamera(Node target) => moveTo = target;

    /// <summary>Lets go of a thing that was dropped.</summary>
    public void StartFix(Activity target)
    {
        moveTo = null;
        Pan.Play();
    }

    /// <summary>Lets go of a doll that has left the floor.</summary>
    void Forget(Node target)
    {
        if (moveTo != target) return;
        Stop();
        Pan.Play();
    }

    protected override void OnUpdate()
    {
        var side = moveTo is { IsAlive: true } && !isOpenPanelAvatars ? EdgeAt(HitChecker.Finger.X) : 0;
        if (side != 0 && (HitChecker.Finger.X - moveTo!.WorldPosition.X) * side > Leash) side = 0;
        back = Math.Max(0, back - Pointer.Moved.X * side * 1080 / Screen.Height);
        if (side == 0 || back > WayBack) (atEdge, back) = (0, 0);
        else atEdge += Time.Delta;
        if (atEdge <= Patience) return;
        var pace = speed * Math.Min(1, (atEdge - Patience) / StartSeconds);
        Node.WorldPosition = Floor.ClampView(Node.WorldPosition + new Vector2(side * pace * Time.Delta, 0));
    }

    /// <summary>The screen's edge at which the hand is: 1 for the right, -1 for the left, 0 for none.</summary>
    int EdgeAt(float x) => x >= Cam.View.Max.X - X_OFFSET_TOLERANCE ? 1 : x <= Cam.View.Min.X + X_OFFSET_TOLERANCE ? -1 : 0;
}
