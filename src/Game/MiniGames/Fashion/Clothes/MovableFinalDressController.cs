namespace Game.MiniGames.Fashion.Clothes;

/// <summary>
/// The finished dress, which comes off the dummy when it is pulled. Dropped beside the box, it flies back; in the box it stays. A dress that
/// is only tapped flies into the box.
/// </summary>
sealed class MovableFinalDressController : Component, IPointerDown
{
    const float ReturnSeconds = 0.2f, FlightSeconds = 0.5f;

    /// <summary>The longest way of a finger that has only tapped, in pixels of a screen that is 1080 pixels high.</summary>
    const float Slack = 30;

    Vector2 startPos, grip, pressed;
    bool moveStarted;

    public required Sprite DressSprite { get; init; }
    public required Node OnDummy { get; init; }
    public required PresentBoxController Box { get; init; }

    /// <summary>Whether the dress is in the box, and takes no more touches.</summary>
    public bool Standed { get; private set; }

    protected override void OnCreate()
    {
        startPos = Node.Position;
        DressSprite.Enabled = false;
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (Standed || Pointer.Touches.Count > 1) return;
        AudioController.PlaySound("sfx_drag_dress_into_box");
        Node.KillTweens();
        Node.Position = startPos;
        grip = startPos - Node.Parent!.FromWorld(e.PlaceFor(Node));
        pressed = Pointer.Position;
        moveStarted = true;
        Wear(false);
    }

    void Wear(bool worn) => (DressSprite.Enabled, OnDummy.Active) = (!worn, worn);

    protected override void OnUpdate()
    {
        if (!moveStarted || Camera.Main is not { } camera) return;
        var finger = camera.ToWorld(Pointer.Position);
        if (Pointer.IsDown) Node.WorldPosition = finger + grip;
        if (Box.Opening.Contains(finger)) MoveOnPos();
        else if (!Pointer.IsDown && Vector2.Distance(Pointer.Position, pressed) < Slack * Screen.Height / 1080) FlyIn();
        else if (!Pointer.IsDown) GoBack();
    }

    void FlyIn()
    {
        moveStarted = false;
        Node.Require<Collider>().Enabled = false;
        Node.MoveTo(Box.Middle, FlightSeconds).With(Ease.InOutSine).OnDone(MoveOnPos);
    }

    void MoveOnPos()
    {
        (moveStarted, Standed) = (false, true);
        Node.Require<Collider>().Enabled = false;
    }

    void GoBack()
    {
        moveStarted = false;
        Node.MoveLocalTo(startPos, ReturnSeconds).OnDone(() => Wear(true));
    }
}
