using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Hub;

/// <summary>
/// Moves the view on request: to a point, to a thing, nearer or farther. While something is dragged, the view goes along at the edges of
/// the screen; a doll that was put down is brought into the middle.
/// </summary>
public sealed class CameraFollow : Component
{
    const float SecondsPerUnit = 0.02f, ZoomSeconds = 0.5f, ObjectSeconds = 0.5f, StartSeconds = 0.3f;

    /// <summary>The view has arrived at a point.</summary>
    public static event Action? movementFinished;

    Tween? way, zoom;
    Node? moveTo;
    float startSize, pull;
    bool move, fix, isOpenPanelAvatars;

    public required ReceptionController Floor { get; init; }

    /// <summary>So near to the screen's edge a dragged thing takes the view along.</summary>
    public float X_OFFSET_TOLERANCE { get; init; } = 2.4f;

    /// <summary>Added to every height that is asked for.</summary>
    public float OFFSET_Y_FOR_FIXING { get; init; }

    public float speed { get; init; } = 2;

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
        (fix, moveTo) = (false, null);
    }

    /// <summary>Something is dragged.</summary>
    public void MoveCamera(Node target) => (move, moveTo) = (true, target);

    /// <summary>It was let go. Dolls stay in view.</summary>
    public void StartFix(Activity target)
    {
        (move, fix) = (false, target.ActivityType == ActivityType.PERSONAGE);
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
        if (moveTo is not { IsAlive: true } target || isOpenPanelAvatars || !IsDrawnTo(target.WorldPosition.X))
        {
            pull = 0;
            return;
        }
        pull = Math.Min(1, pull + Time.Delta / StartSeconds); // it starts gently
        var place = Floor.ClampView(Node.WorldPosition);
        var goal = Floor.ClampView(new(target.WorldPosition.X, place.Y));
        Node.WorldPosition = place with { X = place.X + (goal.X - place.X) * Math.Min(1, Time.Delta * speed * pull) };
    }

    /// <summary>What is still in the hand takes the view along only at its edges.</summary>
    bool IsDrawnTo(float x) =>
        move ? x >= Cam.View.Max.X - X_OFFSET_TOLERANCE || x <= Cam.View.Min.X + X_OFFSET_TOLERANCE : fix;
}
