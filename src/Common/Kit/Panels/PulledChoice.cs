namespace Common.Kit.Panels;

/// <summary>
/// Lets an option of a panel be pulled out, too: its picture follows the finger, and the option is chosen when it is let go. A locked one
/// stays where it is, and answers.
/// </summary>
sealed class PulledChoice(SelectableIdButton choice, Image icon) : Component, IPointerDown, IPointerClick
{
    const int InFrontOfPanels = 850;
    const float PopSeconds = 0.2f;

    Vector2 start;
    Node? picture;
    bool isPressed;

    ScrollView? List => Node.GetInParents<ScrollView>();

    SelectableItemsPanel Panel => field ??= Node.GetInParents<SelectableItemsPanel>()!;

    void IPointerDown.OnPointerDown(PointerEvent e) =>
        (isPressed, start) = (choice.IsEnabled && Node.Get<DragNDropButton>() == null, e.Position);

    /// <summary>What a tap has chosen, even one that slips out of its slot, isn't pulled, too.</summary>
    void IPointerClick.OnPointerClick(PointerEvent e) => isPressed = false;

    protected override void OnUpdate()
    {
        if (!isPressed) return;
        // on a slow computer, the finger may be out of the panel and gone within a frame
        if (picture == null && choice.IsAvailable && IsPulled) PickUp();
        picture?.WorldPosition = Interface.PlaceFor(picture, Pointer.Position);
        if (!Pointer.IsDown) Drop();
    }

    /// <summary>Whether the finger pulls the option out; moving up and down scrolls instead.</summary>
    bool IsPulled
    {
        get
        {
            var way = Pointer.Position - start;
            var finger = Node.FromWorld(Interface.PlaceFor(Node, Pointer.Position));
            return MathF.Abs(way.X) > MathF.Abs(way.Y) && !Node.Frame.Area.Contains(finger);
        }
    }

    void PickUp()
    {
        List?.TakeBack();
        Interface.Grab(Node);
        AudioController.PlaySound("pick-up");
        picture = icon.Node.Copy(Node.Scene!.Root.AddCanvas("Pulled", InFrontOfPanels).Node);
        picture.ScaleTo(1.3f, PopSeconds).With(Ease.OutBack).InRealTime();
    }

    void Drop()
    {
        isPressed = false;
        if (picture is not { } pulled)
        {
            var hasScrolled = List != null && !IsPulled;
            if (choice is not { IsEnabled: true, IsAvailable: false } || hasScrolled || Pointer.HasGivenWay) return;
            List?.TakeBack(); // so that the answer stays in sight
            choice.ContentItem!.Refuse();
            return;
        }
        picture = null;
        pulled.KillTweens();
        pulled.ScaleTo(0, PopSeconds).With(Ease.InBack).InRealTime().OnDone(pulled.Parent!.Destroy);
        if (!choice.IsEnabled || Pointer.HasGivenWay) return;
        Panel.DroppedAt = Pointer.Position;
        choice.ForceSelect();
        Panel.DroppedAt = null;
    }

    protected override void OnDisable()
    {
        isPressed = false;
        picture?.Parent!.Destroy();
        picture = null;
    }
}
