using Common.Kit.Lessons;

namespace Common.Characters.Roster;

/// <summary>
/// The card of one doll. Dragged sideways, it moves the whole row. Dragged upwards, the doll comes out and hangs at the finger, until it is
/// let go above the panel or returns.
/// </summary>
public sealed class ChoiseDoll : Component, IDragStart, IDrag, IDragEnd
{
    /// <summary>How far above its card a doll must be let go to stay on the floor, in pixels of the layout.</summary>
    const float LeavingHeight = 65;

    /// <summary>A tapped doll hangs so far above its card for a moment, as if a finger had pulled it out.</summary>
    const float HopHeight = 330, HopSeconds = 0.6f;

    const float Dimmed = 0.45f;

    /// <summary>A drag that rises no more than 30 degrees moves the row.</summary>
    const float SteepestScroll = 0.5f;

    /// <summary>
    /// A movement that is shorter has no direction yet, in pixels of the layout. A finger that has stopped the gliding row begins to drag
    /// with it.
    /// </summary>
    const float Tremble = 10;

    bool isScrolling, isLifted;

    public event Action<ChoiseDoll>? OnTap, OnKill;

    /// <summary>A doll was lifted (false) or let go (true); the panel mustn't close in between.</summary>
    public event Action<bool>? Blocked;

    /// <summary>The doll was let go above the panel, at a point of the screen.</summary>
    public event Action<ChoiseDoll, Vector2>? OnEndDraging;

    /// <summary>The doll's number.</summary>
    public required int Index { get; init; }

    public required DollsSkinController Doll { get; init; }

    /// <summary>The window through which the doll looks out of its card.</summary>
    public required Node Window { get; init; }

    public required ScrollView Scroll { get; init; }
    public required LiftedDoll Lifted { get; init; }
    public required AlphaGroup Selected { get; init; }
    public required Button DeleteButton { get; init; }
    public required Button Face { get; init; }
    public DollTypeBuy DollTypeBuy { get; init; } = DollTypeBuy.Common;

    public VisualDollID Slot => field ??= Node.GetInParents<VisualDollID>()!;

    protected override void OnCreate()
    {
        Face.Clicked += () =>
        {
            Lifted.Run(HopOut()); // runs on the lifted doll, because the row with this card may close meanwhile
            OnTap?.Invoke(this);
        };
        DeleteButton.Clicked += () => OnKill?.Invoke(this);
        (Selected.Alpha, DeleteButton.Node.Active) = (0, false);
    }

    /// <summary>Lets the doll hop out of its card and back, to show that dolls can be pulled out.</summary>
    IEnumerator HopOut()
    {
        if (Lifted.Doll != null) yield break;
        AudioController.PlaySound("sfx_start_drag_doll");
        Lifted.Take(Doll, Interface.PlaceOnScreen(Node) + new Vector2(0, HopHeight * Node.GetInParents<Canvas>()!.ScreenScale));
        yield return Wait.Seconds(HopSeconds);
        if (!isLifted && Lifted.Doll == Doll) Lifted.GiveBack();
    }

    bool IDragStart.WasSlip => Pointer.WasTap;

    public void OnDragStart(PointerEvent e)
    {
        if (Pointer.HasSecond) return;
        isScrolling = !IsSteep(WayOf(e)) || WayOf(e).Length() < Tremble;
        if (isScrolling) Scroll.OnDragStart(e);
        else Lift(e);
    }

    void Lift(PointerEvent e)
    {
        if (MaxPersonInScene.Instance?.IsMaxPerson() == true) return;
        AudioController.PlaySound("sfx_start_drag_doll");
        isLifted = true;
        Lifted.Take(Doll, e.Position);
        Blocked?.Invoke(false);
    }

    public void OnDrag(PointerEvent e)
    {
        if (isScrolling)
        {
            Scroll.OnDrag(e);
            if (!LeadsOut(e)) return;
            Scroll.OnDragEnd(e);
            isScrolling = false;
            Lift(e);
        }
        else if (!isLifted) return;
        else if (Pointer.HasSecond) LetGo(e);
        else Lifted.Follow(e.Position);
    }

    /// <summary>
    /// Whether a drag that began sideways takes the doll out after all. Many small pulls begin like that, or end low: they are told from a
    /// swipe by being steep, or by a row in which there is nothing to scroll.
    /// </summary>
    bool LeadsOut(PointerEvent e)
    {
        if (WayOf(e).Y <= LeavingHeight) return false;
        return Node.FromWorld(e.PlaceFor(Node)).Y > Node.Frame.Area.Max.Y
            || IsSteep(WayOf(e)) || Scroll.Content.Area.Width <= Scroll.Node.Frame.Area.Width;
    }

    /// <summary>The way of the finger from where it came down, in pixels of the layout.</summary>
    Vector2 WayOf(PointerEvent e) => (e.Position - e.Start) / Node.GetInParents<Canvas>()!.ScreenScale;

    static bool IsSteep(Vector2 way) => MathF.Abs(way.Y) > SteepestScroll * way.Length();

    /// <summary>Dims the card while the hall is full and takes no more dolls.</summary>
    public void Dim(bool dim) => Look.Alpha = dim ? Dimmed : 1;

    AlphaGroup Look => field ??= Node.Get<AlphaGroup>() ?? Node.Add<AlphaGroup>();

    public void OnDragEnd(PointerEvent e)
    {
        if (isScrolling) Scroll.OnDragEnd(e);
        else if (isLifted) LetGo(e);
        isScrolling = false;
    }

    void LetGo(PointerEvent e)
    {
        if (WayOf(e).Y <= LeavingHeight)
        {
            Return();
            return;
        }
        isLifted = false;
        Blocked?.Invoke(true);
        var place = Lifted.PlaceOnScreen;
        Lifted.PutBack();
        AudioController.PlaySound("sfx_finish_drag_doll");
        Leave();
        OnEndDraging?.Invoke(this, place);
        TutorialAction.NextState(TutorialSteps.SwipeAvatarToWorld);
    }

    void Return()
    {
        isLifted = false;
        Blocked?.Invoke(true);
        if (Lifted.Doll == Doll) Lifted.GiveBack();
    }

    /// <summary>Returns the doll when the finger lets go: a hidden card gets no event for that.</summary>
    protected override void OnUpdate()
    {
        if (isLifted && !Pointer.IsDown) Return();
    }

    /// <summary>Empties the card: its doll is on the floor now.</summary>
    public void Leave()
    {
        Node.Active = false;
        Slot.ShowActiveDollShadow(Index);
    }

    /// <summary>Shows the doll in its card again.</summary>
    public void VisualActivate()
    {
        Node.Active = true;
        Slot.OffDoll();
    }

    public void SelectedImage(bool toShow)
    {
        Selected.FadeTo(toShow ? 1 : 0, 0.1f);
        DeleteButton.Node.Active = toShow;
    }
}
