namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>A thing to put on. Of all that are offered, the last that was chosen looks chosen.</summary>
sealed class ChangingChooseItemButton : SelectableDataButton<FashionChangeItemData>
{
    static event Action<FashionChangeItemData>? _onSelected;

    protected override void OnEnable()
    {
        OnSelected += Tell;
        _onSelected += Show;
        Enable();
    }

    protected override void OnDisable()
    {
        OnSelected -= Tell;
        _onSelected -= Show;
        Disable();
    }

    static void Tell(FashionChangeItemData item) => _onSelected?.Invoke(item);

    void Show(FashionChangeItemData item) => SetSelected(item == Data);

    /// <summary>The doll wears it already: it is free, and looks chosen.</summary>
    public void ImmediateUnlockAndSelect()
    {
        ContentItem?.SetState(LockType.Free);
        SetSelected(true);
    }
}
