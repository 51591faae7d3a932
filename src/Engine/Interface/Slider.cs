namespace Engine.Interface;

/// <summary>A value chosen along its frame, from left to right or from bottom to top.</summary>
public sealed class Slider : Component, IPointerDown, IDrag
{
    public event Action<float>? Changed;

    public float Smallest { get; set; }
    public float Greatest { get; set; } = 1;

    /// <summary>Whether the value is always a whole number.</summary>
    public bool IsWhole { get; set; }

    public bool IsVertical { get; set; }
    public bool Interactable { get; set; } = true;

    /// <summary>The frame along which the handle moves; the slider's own, unless another below it is set.</summary>
    public Frame? Track
    {
        get;
        set
        {
            if (field != null) field.Resized -= Show;
            field = value;
            if (field != null) field.Resized += Show;
        }
    }

    /// <summary>A child of the track that reaches from its start to the value.</summary>
    public Frame? Bar { get; set { field = value; Show(); } }

    /// <summary>A frame whose middle lies on the value.</summary>
    public Frame? Handle { get; set { field = value; Show(); } }

    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(IsWhole ? MathF.Round(value) : value, Smallest, Greatest);
            if (field == value) return;
            field = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public float Share => Greatest > Smallest ? (Value - Smallest) / (Greatest - Smallest) : 0;

    protected internal override void OnPlaced()
    {
        Track ??= Node.Require<Frame>();
        Show();
    }

    public void OnPointerDown(PointerEvent e) => Follow(e);

    public void OnDrag(PointerEvent e) => Follow(e);

    void Follow(PointerEvent e)
    {
        if (!Interactable || Track == null) return;
        var end = EndWidth / 2;
        var local = Track.Node.FromWorld(e.PlaceFor(Track.Node)) - Track.Area.Min;
        var share = IsVertical ? (local.Y - end) / (Track.FullSize.Y - 2 * end) : (local.X - end) / (Track.FullSize.X - 2 * end);
        Value = Smallest + Math.Clamp(share, 0, 1) * (Greatest - Smallest);
    }

    /// <summary>The bar is never shorter than it is thick, so that its ends stay round.</summary>
    float EndWidth => IsVertical ? Track!.FullSize.X : Track!.FullSize.Y;

    void Show()
    {
        if (!HasNode || Track == null) return;
        var along = IsVertical ? Track.FullSize.Y : Track.FullSize.X;
        if (along <= 0) return;
        var bar = (EndWidth + Share * (along - EndWidth)) / along;
        var middle = (EndWidth / 2 + Share * (along - EndWidth)) / along;
        if (Bar != null) (Bar.AnchorMin, Bar.AnchorMax) = (Vector2.Zero, IsVertical ? new(1, bar) : new(bar, 1));
        if (Handle != null) Handle.Anchor = IsVertical ? new(0.5f, middle) : new(middle, 0.5f);
    }
}
