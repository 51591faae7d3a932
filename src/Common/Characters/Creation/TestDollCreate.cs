namespace Common.Characters.Creation;

/// <summary>
/// The place where new dolls are made and bought. It opens from an empty place in the row, and closes when a doll was bought.
/// </summary>
public sealed class TestDollCreate : Component
{
    const float ShowSeconds = 0.32f;

    /// <summary>The number under which the doll that isn't bought yet is saved. The row and the floors know no numbers below 0.</summary>
    const int DraftId = -3;

    Routine? hiding;

    public required TestDollList DollList { get; init; }
    public required Node Canvas { get; init; }
    public required Node Board { get; init; }
    public required DollsSkinController Doll { get; init; }
    public required CreatePersonController Creator { get; init; }
    public required IReadOnlyList<BuySkinButton> BuyButtons { get; init; }

    /// <summary>The place where dolls are made has opened.</summary>
    public event Action? OnShown;

    FadesAway Whole => field ??= Canvas.Add<FadesAway>();

    protected override void OnCreate()
    {
        Canvas.Active = false;
        DollList.OnSlotChosen += ShowCreateDollCanvas;
        Creator.OnDressed += SaveDraft;
    }

    public void ShowCreateDollCanvas()
    {
        if (DollList.CheckDollsCount() || Whole.IsOpen) return;
        AudioController.PlaySound("sfx_button_open_bottom_panel");
        Whole.Open();
        Board.ScaleTo(1, ShowSeconds).From(new(0.7f)).With(Ease.OutBack).InRealTime();
        foreach (var button in BuyButtons) button.Reopen();
        ShowDraft();
        OnShown?.Invoke();
    }

    /// <summary>Shows the doll as she was left, or a new one after she was bought.</summary>
    void ShowDraft()
    {
        Doll.SetSkinIndex(DraftId);
        Creator.ShowWorn();
    }

    void SaveDraft()
    {
        if (Doll.SkinIndex == DraftId) Doll.SaveSkin(); // else she has just been bought
    }

    public void HideCreateDollCanvas()
    {
        hiding?.Stop();
        if (!Whole.IsOpen) return;
        AudioController.PlaySound("sfx_button_open_bottom_panel");
        Whole.Close();
        ResourceView.ForceUpdateAll();
        DollList.ShowNewDoll();
    }

    public void HideCreateDollCanvas(float hideafter) => hiding = this.Invoke(HideCreateDollCanvas, hideafter);
}
