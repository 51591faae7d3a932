namespace Game.MiniGames.Fashion.Clothes;

/// <summary>
/// The finished dress, which comes off the dummy when it is pulled. Dropped beside the box, it flies back; in the box it stays. It flies
/// there by itself if the child taps either of them.
/// </summary>
sealed class MovableFinalDressController : Component
{
    DragNDrop2D drag = null!;

    public required Sprite DressSprite { get; init; }
    public required Node OnDummy { get; init; }
    public required PresentBoxController Box { get; init; }

    /// <summary>Whether the dress is in the box, and takes no more touches.</summary>
    public bool Standed { get; private set; }

    bool IsFingerAtBox => Box.Opening.Contains(Camera.Main!.ToWorld(Pointer.Position));

    protected override void OnCreate()
    {
        DressSprite.Enabled = false;
        drag = Node.Add(new DragNDrop2D
        {
            KeepsGrip = true, PickUpSound = "sfx_drag_dress_into_box", ReturnSeconds = 0.2f, IsNeededAt = at => Box.Opening.Contains(at),
        });
        drag.OnStartDrag += () => Wear(false);
        drag.OnEndDrag += LetGo;
        drag.OnReturnedBack += () => Wear(true);
    }

    void Wear(bool worn) => (DressSprite.Enabled, OnDummy.Active) = (!worn, worn);

    protected override void OnUpdate()
    {
        if (drag is { IsDragged: true, IsInteractable: true } && IsFingerAtBox) MoveOnPos();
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
        else drag.ReturnToBackPosition();
    }
}
