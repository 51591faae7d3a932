namespace Game.Reception.Customization.Choosing;

/// <summary>Slides the panel in from below, while the categories grow beside it, and away again. One button does both.</summary>
public sealed class PanelShowState : Component
{
    Tween? slide;
    float shown;

    /// <summary>Raised when the panel begins to go away.</summary>
    public event Action? OnHide;

    public required Frame Panel { get; init; }
    public required CategoryTogglesController Toggles { get; init; }
    public required Button HideShowButton { get; init; }
    public required Image Symbol { get; init; }

    public float _tweenDuration { get; init; } = 0.5f;

    public bool IsHidden { get; private set; } = true;

    protected override void OnCreate()
    {
        HideShowButton.Clicked += Button_OnHideShowPressed;
        Put(0);
    }

    public void Show() => Slide(true);

    public void Hide()
    {
        Toggles.ClearState();
        Slide(false);
        OnHide?.Invoke();
    }

    /// <summary>Closes the panel, or opens it with the nearest wall.</summary>
    void Button_OnHideShowPressed()
    {
        if (IsHidden) Toggles.SetIsOn(ItemCategory.Wall);
        else Hide();
    }

    void Slide(bool isShown)
    {
        IsHidden = !isShown;
        Pointer.SeesAnew(amongButtons: isShown); // the other things of the room stay beside the one that was tapped
        Symbol.Picture = Picture.Load(isShown ? "ui/symbols/ok" : "icons/paintbrush");
        slide?.Kill();
        slide = Tween.Value(shown, isShown ? 1 : 0, _tweenDuration, Put).With(isShown ? Ease.OutBack : Ease.InOutSine).InRealTime();
        AudioController.PlaySound(isShown ? "sfx_side_panel_appearance" : "whoosh");
    }

    void Put(float share)
    {
        shown = share;
        Panel.Position = Panel.Position with { Y = (share - 1) * Panel.FullSize.Y };
        Toggles.Node.Scale = new(MathF.Max(0, share) * Toggles.FullScale);
    }
}
