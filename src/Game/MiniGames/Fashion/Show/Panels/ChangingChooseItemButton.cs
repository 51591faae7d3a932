namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>A button with a thing to put on. Of all that are offered, only the last chosen one shows as chosen.</summary>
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

    /// <summary>Unlocks and highlights a thing that the doll wears already.</summary>
    public void ImmediateUnlockAndSelect()
    {
        ContentItem?.SetState(LockType.Free);
        SetSelected(true);
    }
}
