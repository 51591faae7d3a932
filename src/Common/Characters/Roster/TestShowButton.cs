namespace Common.Characters.Roster;

/// <summary>Opens and closes the row of dolls at the lower edge. The camera goes down with it, so that the floor stays in view.</summary>
public sealed class TestShowButton : Component
{
    const float ClickDelay = 0.2f, ButtonSeconds = 0.3f, CameraSeconds = 0.1f;

    /// <summary>How much of the floor shows behind the tray's round corners.</summary>
    const float RoundCorners = 66;

    /// <summary>The button's height above the tray: high while the row is hidden, low while it is open.</summary>
    internal const float ButtonHigh = 122, ButtonLow = 58;

    bool canTap = true, isClicked;
    Tween? view;

    public static event Action? OnShowPanel, OnHidePanel;

    /// <summary>Moves the tray with the row; the button rides on its upper edge.</summary>
    public required PanelMover PanelMover { get; init; }

    public required Button Button { get; init; }
    public required ScrollView Scroll { get; init; }

    /// <summary>The camera's height while the row is hidden. It goes down by what the row covers.</summary>
    public float DefaultY { get; set; }

    public bool IsShowPanel { get; private set; }

    Frame Tray => PanelMover.Panel;

    float MoveToY
    {
        get
        {
            var covered = (Tray.FullSize.Y + PanelMover.ShowPosition.Y - RoundCorners) * Tray.Node.GetInParents<Canvas>()!.ScreenScale;
            return DefaultY - covered * 2 * (Camera.Main?.Size ?? 0) / Screen.Height;
        }
    }

    protected override void OnCreate()
    {
        Button.Clicked += Click;
        Scroll.Node.Active = false;
        Scroll.Node.Add(new ClosesOnBack(Click));
    }

    /// <summary>Opens or closes the row. A second press before the first has taken effect is ignored.</summary>
    public void Click()
    {
        if (isClicked) return;
        isClicked = true;
        AudioController.PlaySound("sfx_button_open_bottom_panel");
        Node.Invoke(() =>
        {
            isClicked = false;
            if (IsShowPanel) Hide();
            else Show();
        }, ClickDelay);
    }

    public void Show()
    {
        if (IsShowPanel) return;
        IsShowPanel = Scroll.Node.Active = true;
        Scroll.Place = default;
        PanelMover.ShowPanel();
        MakeRoom(ButtonLow, MoveToY, PanelMover.ShowTime);
        OnShowPanel?.Invoke();
    }

    public void Hide()
    {
        if (!IsShowPanel || !canTap) return;
        IsShowPanel = false;
        PanelMover.HidePanel(() => Scroll.Node.Active = false);
        MakeRoom(ButtonHigh, DefaultY, CameraSeconds);
        OnHidePanel?.Invoke();
    }

    /// <summary>Locks or unlocks the row, which must stay open while a doll is lifted out of it.</summary>
    public void Tap(bool canTap) => this.canTap = canTap;

    /// <param name="screen">A point of the screen.</param>
    public bool IsOverRow(Vector2 screen) => IsShowPanel && Tray.Node.FromWorld(Interface.PlaceFor(Tray.Node, screen)).Y < Tray.Area.Max.Y;

    /// <summary>Moves the button and the camera to where the open or closed row needs them.</summary>
    void MakeRoom(float buttonHeight, float cameraY, float cameraSeconds)
    {
        AudioController.PlaySound("sfx_bottom_panel_appearance");
        var button = Button.Node.Frame;
        button.MoveTo(button.Position with { Y = buttonHeight }, ButtonSeconds).InRealTime();
        view?.Kill();
        view = Camera.Main?.Node.MoveYTo(cameraY, cameraSeconds).With(Ease.InOutSine).InRealTime();
    }

    /// <summary>Stops moving the camera, because something else moves it from now on.</summary>
    public void LetGoOfCamera() => view?.Kill();
}
