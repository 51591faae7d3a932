namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>The button of one part of the look, which is still to be chosen, being chosen, or done.</summary>
sealed class FashionChangingCategoryButton : Component, ISelectable, IPointerClick
{
    public event Action<FashionChangingCategoryButton>? OnSelected;

    public required FashionChangeCategory ChangeCategory { get; init; }
    public required Button button { get; init; }

    /// <summary>The tick that shows when the category is done.</summary>
    public required Node Tick { get; init; }

    public bool IsSelected { get; private set; }
    public bool IsCompleteSelect { get; private set; }

    protected override void OnEnable() => button.Clicked += Click;

    protected override void OnDisable() => button.Clicked -= Click;

    /// <summary>Lets the tick of a category that can't be chosen again jump.</summary>
    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (button.Interactable) return;
        AudioController.PlaySound("sfx_button_wrong");
        Tick.PunchScale(0.3f, 0.5f, 4);
    }

    public void Click()
    {
        AudioController.PlaySound("sfx_intarface_taps");
        SetSelected(true);
    }

    public void SetSelected(bool value)
    {
        IsSelected = value;
        button.Image!.Picture = Picture.Load(value ? "ui/panels/slot-selected" : IsCompleteSelect
            ? FashionShowScene.Art["slot-done"] : "ui/panels/slot-normal");
        if (value) OnSelected?.Invoke(this);
    }

    /// <param name="forGood">Whether the category can't be chosen again.</param>
    public void CompleteSelect(bool forGood)
    {
        button.Interactable = !forGood;
        IsCompleteSelect = Tick.Active = true;
        SetSelected(false);
        Tick.ScaleTo(1, 0.4f).From(Vector2.Zero).With(Ease.OutBack).After(0.3f);
    }
}
