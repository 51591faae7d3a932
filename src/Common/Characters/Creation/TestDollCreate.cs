namespace Common.Characters.Creation;

/// <summary>
/// The place where new dolls are made and bought. It opens from an empty place in the row, and closes when a doll was bought.
/// </summary>
public sealed class TestDollCreate : Component
{
    const float ShowSeconds = 0.32f;

    Routine? hiding;

    public required TestDollList DollList { get; init; }
    public required Node Canvas { get; init; }
    public required Node Board { get; init; }
    public required DollsSkinController Doll { get; init; }
    public required CreatePersonController Creator { get; init; }
    public required IReadOnlyList<BuySkinButton> BuyButtons { get; init; }

    /// <summary>The place where dolls are made has opened.</summary>
    public event Action? OnShown;

    protected override void OnCreate()
    {
        Canvas.Active = false;
        DollList.OnSlotChosen += ShowCreateDollCanvas;
    }

    public void ShowCreateDollCanvas()
    {
        if (DollList.CheckDollsCount() || Canvas.Active) return;
        AudioController.PlaySound("sfx_button_open_bottom_panel");
        Canvas.Active = true;
        Board.ScaleTo(1, ShowSeconds).From(new(0.7f)).With(Ease.OutBack).InRealTime();
        foreach (var button in BuyButtons) button.Reopen();
        SetNewId();
        OnShown?.Invoke();
    }

    /// <summary>Gives the doll that is dressed here a free number, so that it is saved as a new one.</summary>
    void SetNewId()
    {
        Doll.SetSkinIndex(SaveManager.GetFreeId());
        Creator.ShowWorn();
    }

    public void HideCreateDollCanvas()
    {
        hiding?.Stop();
        if (!Canvas.Active) return;
        AudioController.PlaySound("sfx_button_open_bottom_panel");
        Canvas.Active = false;
        ResourceView.ForceUpdateAll();
        DollList.ShowNewDoll();
    }

    public void HideCreateDollCanvas(float hideafter) => hiding = this.Invoke(HideCreateDollCanvas, hideafter);
}
