namespace Common.Characters.Fitting;

/// <summary>A button with one thing to put on. Of all that are offered of one kind, the last that was tapped shows as chosen.</summary>
public sealed class SkinItemButton : Component, IChoice
{
    static event Action<SkinItemButton>? _onSucceededClick;

    bool isHidden;

    public required ItemType ItemType { get; init; }

    /// <summary>The skin that the button puts on; "null" takes off what is worn.</summary>
    public required string Skin { get; init; }

    public event Action<ItemType, string>? OnSucceededClick;

    ISelectable? State => field ??= Node.GetBelow<ISelectable>();

    ContentItem? IChoice.ContentItem => Node.Get<ContentItem>();

    bool IsNone => Skin.Contains(SkinVariant.Nothing);

    bool IsFromFeast => Node.Get<ResourceBilling>() is { ResourceType: not ResourceType.Diamonds };

    protected override void OnCreate()
    {
        var price = Node.Get<ContentItem>();
        Node.Require<Button>().Clicked += price == null ? Button_OnClick : price.Click;
        if (price != null) price.OnSucceededClick += Button_OnClick;
    }

    protected override void OnEnable()
    {
        _onSucceededClick += Show;
        State?.SetSelected(false);
    }

    protected override void OnDisable() => _onSucceededClick -= Show;

    public void Button_OnClick()
    {
        if (State?.IsSelected == true) return;
        OnSucceededClick?.Invoke(ItemType, Skin);
        Highlight();
    }

    void IChoice.ForceSelect()
    {
        if (Node.Get<ContentItem>()?.IsAvailable != false) Button_OnClick();
    }

    /// <summary>Highlights the button as the chosen one of its kind, without putting anything on.</summary>
    public void Highlight() => _onSucceededClick?.Invoke(this);

    void Show(SkinItemButton chosen)
    {
        if (chosen.ItemType == ItemType) SetSelectedState(chosen == this);
    }

    public void SetSelectedState(bool selected)
    {
        if (State != null && State.IsSelected != selected) State.SetSelected(selected);
    }

    /// <summary>Shows or hides the button. "None" comes first in the row, then what a feast has brought.</summary>
    public void SetActiveIfNotHidden(bool active)
    {
        if (active && !isHidden && IsNone) Node.SiblingIndex = 0;
        if (active && !isHidden && IsFromFeast) Node.SiblingIndex = 1;
        Node.Active = active && !isHidden;
    }

    /// <summary>Hides the button for good, because its thing doesn't fit this doll.</summary>
    public void SetHiddenState()
    {
        isHidden = true;
        Node.Active = false;
    }
}
