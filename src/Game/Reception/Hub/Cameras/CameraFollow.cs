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

    /// <summary>The hand has to stay at the edge for so long; then the view takes so long to reach its full speed.</summary>
    const float Patience = 0.3f, StartSeconds = 2;

    /// <summary>The view has arrived at a point.</summary>
    public static event Action? movementFinished;

    Tween? way, zoom;
    Node? moveTo;
    float startSize, atEdge;
    bool isOpenPanelAvatars;

    public required ReceptionController Floor { get; init; }

    /// <summary>So near to the screen's edge the hand takes the view along, in units.</summary>
    public float X_OFFSET_TOLERANCE { get; init; } = 1.2f;

    /// <summary>Added to every height that is asked for.</summary>
    public float OFFSET_Y_FOR_FIXING { get; init; }

    /// <summary>In units a second, at most.</summary>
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

    /// <summary>Puts a point of the floor into the middle. It is ignored while the row of dolls is open.</summary>
    public void StartMove(float x, float y, bool useTween, bool useClamp)
    {
        if (isOpenPanelAvatars) return;
        var place = new Vector2(x, y + OFFSET_Y_FOR_FIXING);
        if (useClamp) place = Floor.ClampView(place, GoalSize);
        way?.Kill();
        ScriptsController.Instance?.dollListController?.Panel.LetGoOfCamera();
        if (!useTween)
        {
            Node.WorldPosition = place;
            return;
        }
        var seconds = Math.Max(ObjectSeconds, SecondsPerUnit * Vector2.Distance(place, Node.WorldPosition));
        way = Node.MoveTo(place, seconds).With(Ease.InOutSine).OnDone(() =>
        {
            movementFinished?.Invoke();
            Pan.Play();
        });
    }

    /// <summary>Glides to a thing.</summary>
    public void StartMove(Node? target)
    {
        if (target == null) return;
        Pan.Stop();
        way?.Kill();
        way = Glide(Floor.ClampView(target.WorldPosition + new Vector2(0, OFFSET_Y_FOR_FIXING), GoalSize), ObjectSeconds).OnDone(Pan.Play);
    }

    /// <summary>Leaves what it follows, and glides to a thing.</summary>
    public void GoTo(Node target)
    {
        Stop();
        StartMove(target);
    }

    /// <summary>Over the open row of dolls the view keeps its height, or the row would cover the floor.</summary>
    Tween Glide(Vector2 place, float seconds) =>
        isOpenPanelAvatars ? Node.MoveXTo(place.X, seconds).With(Ease.InOutSine) : Node.MoveTo(place, seconds).With(Ease.InOutSine);

    /// <summary>What the view will show when it has come to rest.</summary>
    float GoalSize { get => field == 0 ? Cam.Size : field; set; }

    /// <param name="size">Half the height that it shows.</param>
    public void SetSize(float size, bool useTween = true)
    {
        zoom?.Kill();
        GoalSize = size;
        if (useTween) zoom = Cam.SizeTo(size, ZoomSeconds).With(Ease.InOutSine);
        else Cam.Size = size;
    }

    /// <summary>As the floor was seen first.</summary>
    public void BackSize(bool useTween)
    {
        SetSize(startSize, useTween);
        way?.Kill();
        way = Glide(Floor.ClampView(Node.WorldPosition, startSize), useTween ? ZoomSeconds : 0);
    }

    /// <summary>It follows nothing and goes nowhere. A change of size comes to its end, or the view would stay odd.</summary>
    public void Stop()
    {
        way?.Kill();
        moveTo = null;
    }

    /// <summary>Something is dragged.</summary>
    public void MoveCamera(Node target) => moveTo = target;

    /// <summary>It was let go.</summary>
    public void StartFix(Activity target)
    {
        moveTo = null;
        Pan.Play();
    }

    /// <summary>What it follows is no longer there.</summary>
    void Forget(Node target)
    {
        if (moveTo != target) return;
        Stop();
        Pan.Play();
    }

    protected override void OnUpdate()
    {
        var side = moveTo is { IsAlive: true } && !isOpenPanelAvatars ? EdgeAt(HitChecker.Finger.X) : 0;
        if (side == 0 || Pointer.Moved.X * side < 0) atEdge = 0; // a hand that turns back has arrived
        else atEdge += Time.Delta;
        if (atEdge <= Patience) return;
        var pace = speed * Math.Min(1, (atEdge - Patience) / StartSeconds);
        Node.WorldPosition = Floor.ClampView(Node.WorldPosition + new Vector2(side * pace * Time.Delta, 0));
    }

    /// <summary>1: the hand is at the right edge, -1: at the left one.</summary>
    int EdgeAt(float x) => x >= Cam.View.Max.X - X_OFFSET_TOLERANCE ? 1 : x <= Cam.View.Min.X + X_OFFSET_TOLERANCE ? -1 : 0;
}
