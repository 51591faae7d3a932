namespace Common.Kit.Panels;

/// <summary>What a panel offers, and what a finger can pull out of it.</summary>
interface IChoice
{
    /// <summary>Whether it takes taps now.</summary>
    bool IsEnabled => true;

    /// <summary>What may lock it; null if it is always open.</summary>
    ContentItem? ContentItem => null;

    /// <summary>Chooses it without a tap. A locked one is ignored, because only a tap may buy.</summary>
    void ForceSelect();
}

/// <summary>A plain button, which is always open.</summary>
sealed record ButtonChoice(Button Button) : IChoice
{
    bool IChoice.IsEnabled => Button.Interactable;

    void IChoice.ForceSelect() => Button.Click();
}

/// <summary>
/// Lets an option of a panel be pulled out, too: its picture follows the finger, and the option is chosen when it is let go, unless that is
/// back over the panel. A locked one stays where it is, and answers.
/// </summary>
sealed class PulledChoice(IChoice choice, Image icon) : Component, IPointerDown, IPointerClick
{
    const int InFrontOfPanels = 850;
    const float PopSeconds = 0.2f;

    /// <summary>
    /// How far the finger has to move before its direction counts, in pixels of a screen that is 1080 high. Once it has left, any way does.
    /// </summary>
    const float Unsure = 40;

    Vector2 start;
    Node? picture;
    bool isPressed, wasOutside;

    public PulledChoice(Button button, Image icon) : this(new ButtonChoice(button), icon) { }

    /// <summary>The tray at the lower edge in which the option lies, and out of which it is pulled upwards; null for a panel at the side.</summary>
    public Node? Tray { get; init; }

    /// <summary>Whoever is to get the option, for a list that scrolls towards her: only there it is out. Null for other lists.</summary>
    public Node? Receiver { get; init; }

    ScrollView? List => Node.GetInParents<ScrollView>();

    /// <summary>Whether the option's picture is at the finger.</summary>
    public bool IsOut => picture != null;

    bool IsAvailable => choice.ContentItem?.IsAvailable ?? true;

    void IPointerDown.OnPointerDown(PointerEvent e) =>
        (isPressed, wasOutside, start) = (choice.IsEnabled && Node.Get<DragNDropButton>() == null, false, e.Position);

    /// <summary>What a tap has chosen, even one that slips out of its slot, isn't pulled, too.</summary>
    void IPointerClick.OnPointerClick(PointerEvent e) => isPressed = false;

    protected override void OnUpdate()
    {
        if (!isPressed) return;
        // on a slow computer, the finger may be out of the panel and gone within a frame
        if (picture == null && IsAvailable && IsPulled) PickUp();
        picture?.WorldPosition = Interface.PlaceFor(picture, Pointer.Position);
        wasOutside |= !IsOverPanel;
        var handOver = picture != null && wasOutside && Pointer.IsDown ? Node.GetInParents<SelectableItemsPanel>()?.HandOver : null;
        if (!Pointer.IsDown || handOver != null) Drop();
        handOver?.Invoke();
    }

    /// <summary>
    /// Whether the finger pulls the option out; moving up and down scrolls instead. Who scrolls already looks around until the finger leaves
    /// the whole list. What is beside the list was pulled out, however steep the way was.
    /// </summary>
    bool IsPulled
    {
        get
        {
            if (Receiver != null) return IsOver(Receiver);
            var way = Vector2.Abs(Pointer.Position - start);
            var isSure = !Pointer.IsDown || way.Length() >= Unsure * Screen.Height / 1080;
            var leadsOut = isSure && (Tray != null ? way.Y > way.X : way.X > way.Y);
            return (leadsOut || IsBeside) && !IsOver(List is { HasMoved: true } list ? list.Node : Node);
        }
    }

    /// <summary>Whether the finger is farther beside the list than a stroke along it strays.</summary>
    bool IsBeside
    {
        get
        {
            if ((Tray ?? List?.Node ?? Panel) is not { } list) return false;
            var place = list.FromWorld(Interface.PlaceFor(list, Pointer.Position));
            var away = Vector2.Abs(place - list.Frame.Area.Clamp(place));
            return (Tray != null ? away.Y : away.X) > Node.Frame.Area.Width / 2;
        }
    }

    Node? Panel => Tray ?? Node.GetInParents<PanelMover>()?.Node ?? List?.Node;

    bool IsOverPanel => Panel is { } panel && IsOver(panel);

    static bool IsOver(Node node) => node.Frame.Area.Contains(node.FromWorld(Interface.PlaceFor(node, Pointer.Position)));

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
            if (!choice.IsEnabled || IsAvailable || hasScrolled || Pointer.HasGivenWay) return;
            List?.TakeBack(); // so that the answer stays in sight
            choice.ContentItem!.Refuse();
            return;
        }
        picture = null;
        pulled.KillTweens();
        pulled.ScaleTo(0, PopSeconds).With(Ease.InBack).InRealTime().OnDone(pulled.Parent!.Destroy);
        if (!choice.IsEnabled || Pointer.HasGivenWay || (wasOutside && IsOverPanel)) return;
        if (Node.GetInParents<SelectableItemsPanel>() is { } panel) panel.Drop(choice, Pointer.Position);
        else choice.ForceSelect();
    }

    protected override void OnDisable()
    {
        isPressed = false;
        picture?.Parent!.Destroy();
        picture = null;
    }
}
