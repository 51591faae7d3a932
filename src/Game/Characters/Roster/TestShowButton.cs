using Game.Kit;

namespace Game.Characters.Roster;

/// <summary>Opens and closes the row of dolls at the lower edge. The camera goes down with it, so that the floor stays in view.</summary>
public sealed class TestShowButton : Component
{
    const float ClickDelay = 0.2f, SlideSeconds = 0.3f, CameraSeconds = 0.1f;

    /// <summary>The floor shows behind them.</summary>
    const float RoundCorners = 50;

    /// <summary>Above the tray: all of it while only the button can be seen, then lower.</summary>
    internal const float ButtonHigh = 122, ButtonLow = 58;

    bool canTap = true;
    Tween? slide;

    static TestShowButton() => World.RunEnded += () => OnShowPanel = OnHidePanel = null;

    public static event Action? OnShowPanel, OnHidePanel;

    /// <summary>It carries the row; the button rides on its upper edge.</summary>
    public required Frame Tray { get; init; }

    /// <summary>What of the tray always stays below the screen.</summary>
    public float TrayFoot { get; init; }

    public required Button Button { get; init; }
    public required ScrollView Scroll { get; init; }

    /// <summary>The camera's height while the row is hidden. It goes down by what the row covers.</summary>
    public float DefaultY { get; set; }

    public bool IsShowPanel { get; private set; }

    Vector2 Hidden => new(0, -Tray.FullSize.Y);

    float MoveToY
    {
        get
        {
            var covered = (Tray.FullSize.Y - TrayFoot - RoundCorners) * Tray.Node.GetInParents<Canvas>()!.ScreenScale;
            return DefaultY - covered * 2 * (Camera.Main?.Size ?? 0) / Screen.Height;
        }
    }

    protected override void OnCreate()
    {
        Button.Clicked += Click;
        Tray.Position = Hidden;
        Scroll.Node.Active = false;
    }

    public void Click()
    {
        Sounds.Effect("sfx_button_open_bottom_panel");
        Node.Invoke(() =>
        {
            if (IsShowPanel) Hide();
            else Show();
        }, ClickDelay);
    }

    public void Show()
    {
        if (IsShowPanel) return;
        IsShowPanel = Scroll.Node.Active = true;
        Scroll.Place = default;
        Slide(new(0, -TrayFoot), Ease.OutBack, ButtonLow, MoveToY);
        OnShowPanel?.Invoke();
    }

    public void Hide()
    {
        if (!IsShowPanel || !canTap) return;
        IsShowPanel = false;
        Slide(Hidden, Ease.InOutQuad, ButtonHigh, DefaultY).OnDone(() => Scroll.Node.Active = false);
        OnHidePanel?.Invoke();
    }

    /// <summary>False while a doll is lifted out of the row, which then must not close.</summary>
    public void Tap(bool canTap) => this.canTap = canTap;

    /// <param name="screen">A point of the screen.</param>
    public bool IsOver(Vector2 screen) => Tray.Area.Contains(Tray.Node.FromWorld(Interface.PlaceFor(Tray.Node, screen)));

    Tween Slide(Vector2 to, Ease ease, float buttonHeight, float cameraY)
    {
        Sounds.Effect("sfx_bottom_panel_appearance");
        slide?.Kill();
        var button = Button.Node.Frame;
        button.MoveTo(button.Position with { Y = buttonHeight }, SlideSeconds).InRealTime();
        Camera.Main?.Node.MoveYTo(cameraY, CameraSeconds);
        return slide = Tray.MoveTo(to, SlideSeconds).With(ease).InRealTime();
    }
}
