namespace Game.MiniGames.Fashion.Clothes;

/// <summary>
/// The finished dress, which comes off the dummy when it is pulled. Dropped beside the box, it flies back; in the box it stays. It flies
/// there by itself if the child taps either of them.
/// </summary>
sealed class MovableFinalDressController : Component
{
    const float ReturnSeconds = 0.2f;

    Vector2 startPos;
    DragNDrop2D drag = null!;

    public required Sprite DressSprite { get; init; }
    public required Node OnDummy { get; init; }
    public required PresentBoxController Box { get; init; }

    DragNDrop2DInputSystem Input => field ??= DragNDrop2DInputSystem.Of(Node);

    /// <summary>Whether the dress is in the box, and takes no more touches.</summary>
    public bool Standed { get; private set; }

    bool IsFingerAtBox => Box.Opening.Contains(Camera.Main!.ToWorld(Pointer.Position));

    protected override void OnCreate()
    {
        startPos = Node.Position;
        DressSprite.Enabled = false;
        drag = Node.Add(new DragNDrop2D { KeepsGrip = true, PickUpSound = "sfx_drag_dress_into_box" });
        drag.OnStartDrag += () => Wear(false);
        drag.OnEndDrag += LetGo;
    }

    void Wear(bool worn) => (DressSprite.Enabled, OnDummy.Active) = (!worn, worn);

    protected override void OnUpdate()
    {
        if (Standed || !drag.IsInteractable) return;
        if (drag.IsDragged && IsFingerAtBox) MoveOnPos();
        else if (!drag.IsDragged && Input.IsTouched(Box.Opening.Contains))
        {
            drag.BeginDrag();
            FlyIntoBox();
        }
    }

    void FlyIntoBox() => drag.FlyTo(Box.Middle).OnDone(MoveOnPos);

    void MoveOnPos()
    {
        Standed = true;
        drag.EnableDrag(false);
    }

    /// <summary>Handles the release. A quick hand may let go at the box between two frames.</summary>
    void LetGo()
    {
        if (drag.WasTapped || IsFingerAtBox) FlyIntoBox();
        else GoBack();
    }

    void GoBack()
    {
        drag.EnableDrag(false);
        Node.MoveLocalTo(startPos, ReturnSeconds).OnDone(() =>
        {
            Wear(true);
            drag.EnableDrag(true);
        });
    }
}
