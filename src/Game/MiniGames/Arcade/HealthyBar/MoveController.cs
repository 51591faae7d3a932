using Common.Kit.FreshBar;
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>
/// Decides what happens to a piece that the child lets go. If it was only tapped, or is near a place of its kind, it flies to where it
/// belongs. With a fixed order, one place after the other is asked for; otherwise any place that fits takes the piece.
/// </summary>
sealed class MoveController : Component
{
    const float HintSeconds = 2, SameTurn = 0.001f;

    readonly List<Slot> slots = [];
    Slot? active;
    ItemType? asked;
    int flying, notes;

    /// <summary>Called with the ingredient that is needed next.</summary>
    public event Action<ItemType>? TypeToShow;

    /// <summary>Called when every place is filled.</summary>
    public event Action? IsFinished;
    public event Action<Animations>? ShowAnim;

    public bool IsNeedOrderItem { get; init; }

    /// <summary>Whether the place that is asked for pulses while the child holds a piece.</summary>
    public bool IsPulsing { get; init; }

    /// <summary>The plate with the pieces.</summary>
    public KitchenItem? ItemPosition { get; set; }

    Lesson Lesson => field ??= new("Drag", DefaultHintService.Of(Node));

    public void Add(Slot slot)
    {
        if (slots.Contains(slot)) return;
        slots.Add(slot);
        slot.SetItem += _ => PlayNote();
    }

    /// <summary>Lets each piece that falls in sound a tone higher than the last, so that the dish plays a tune.</summary>
    void PlayNote() => AudioController.PlaySound("healthybar/note").Pitch(MusicalScale.Pitch(notes++));

    /// <summary>Starts to listen to a piece.</summary>
    public void Watch(Item piece)
    {
        if (IsPulsing) piece.Drag.OnStartDrag += () => slots.FirstOrDefault()?.ScaleShadow();
        piece.Drag.OnEndDrag += () => Release(piece);
        piece.Drag.IsNeededAt = at => piece == ItemPosition?.NextFree && Camera.Main!.View.Contains(piece.Node.WorldPosition)
            && PlaceFor(piece) is { } place and not { DontRemove: true, IsShow: true } // the blender is at work
            && place.Has(at);
    }

    public void Init()
    {
        if (!IsNeedOrderItem || slots.Count == 0) return;
        foreach (var slot in slots) slot.IsShow = true;
        AskFor(slots[0], 1.5f);
    }

    /// <summary>Called when the honey has been spread.</summary>
    public void HonneySlot() => Run(async () =>
    {
        if (active == null) return;
        active.Show();
        slots.Remove(active);
        active = null;
        await Delay.Seconds(2);
        if (slots.Count > 0) NextItem();
        else IsFinished?.Invoke();
    });

    void NextItem() => AskFor(slots[0], slots[0].Type == asked ? 0 : 2);

    void AskFor(Slot slot, float wait)
    {
        (active, asked) = (slot, slot.Type);
        slot.IsShow = false;
        TypeToShow?.Invoke(slot.Type);
        Run(async () =>
        {
            if (wait > 0) await Delay.Seconds(wait);
            if (active != slot) return;
            slot.ShowShadow(true);
            StartTutorial();
        });
    }

    /// <summary>Shows how a piece is brought to its place.</summary>
    public void StartTutorial()
    {
        if ((active ?? slots.FirstOrDefault()) is not { } slot || slot.Type == ItemType.Honey || ItemPosition?.Next is not { } piece)
            return;
        Lesson.Start(HandGesture.DragNDrop(HintSeconds, piece.Node, slot.Node) with { Ease = Ease.Linear },
            hints => hints.StartDragNDropHintFor(piece.Drag, () => slot.Node.WorldPosition));
    }

    public static bool Check(Item piece, Slot slot) =>
        piece.Type == slot.Type
        && (Vector2.Distance(piece.Drag.Goal, slot.Node.WorldPosition) <= slot.Offset
            || slot.Dish?.WorldBounds.Overlaps(HeartOf(piece.Drag.GoalArea)) == true)
        && MathF.Abs(piece.Node.WorldRotation - slot.Node.WorldRotation) <= SameTurn;

    /// <summary>The inner half of a piece. Its ends may touch the dish also when the child puts it back on the plate beside that.</summary>
    static Box HeartOf(Box piece) => Box.Around(piece.Center, piece.Size / 2);

    void Release(Item piece)
    {
        var hasArrived = piece.Drag.WasTapped || slots.Exists(slot => Check(piece, slot));
        if (hasArrived && PlaceFor(piece) is { } place) Run(() => Fly(piece, place));
        else Refuse(piece);
    }

    /// <summary>Who touches the place of the honey lets it flow.</summary>
    protected override void OnUpdate()
    {
        if (ItemPosition is HonneyPot honey && active is { Type: ItemType.Honey } place && Input.IsTouched(place.Has)) honey.Use();
    }

    DragNDrop2DInputSystem Input => field ??= DragNDrop2DInputSystem.Of(Node);

    /// <summary>Finds the place of a piece: the first of its kind to which none flies already. Null if it isn't its turn.</summary>
    Slot? PlaceFor(Item piece)
    {
        if (IsNeedOrderItem && active?.Type != piece.Type) return null;
        var places = slots.FindAll(place => place.Type == piece.Type);
        return places.Count == 0 ? null : places[Math.Min(flying, places.Count - 1)];
    }

    async Task Fly(Item piece, Slot slot)
    {
        flying++;
        await piece.Drag.FlyTo(slot.Node.WorldPosition);
        flying--;
        if (!IsNeedOrderItem) Take(piece, slot);
        else if (active?.Type == piece.Type) await TakeInOrder(piece, active);
        else Refuse(piece);
    }

    void Refuse(Item piece)
    {
        active?.ReturnScale();
        piece.MoveBack();
        AudioController.PlaySound("sfx_wrong_ingredient");
    }

    async Task TakeInOrder(Item piece, Slot slot)
    {
        ShowAnim?.Invoke(Animations.fine);
        Lesson.Finish();
        if (slot is { DontRemove: true, CountForNotRemoveSettings: < 1 })
        {
            slot.ReturnScale();
            piece.MoveBack();
            return;
        }
        if (slot.DontRemove) slot.NextState();
        else
        {
            active = null;
            slots.Remove(slot);
            slot.Show();
            AudioController.PlaySound("sfx_putting_food");
            PlayNote();
        }
        piece.Fade();
        await Delay.NextFrame();
        if (slots.Count > 0) NextItem();
        else IsFinished?.Invoke();
    }

    /// <summary>Puts a piece into a place. A counting place that is full uses the piece up, too.</summary>
    void Take(Item piece, Slot slot)
    {
        Lesson.Finish();
        slot.Show();
        piece.Fade();
        if (!slot.DontRemove) slots.Remove(slot);
        if (slots.Count > 0)
        {
            ShowAnim?.Invoke(Animations.happy);
            slot.NextState();
            if (slot is { DontRemove: true, CountForNotRemoveSettings: > 0 }) StartTutorial();
        }
        else IsFinished?.Invoke();
    }
}
