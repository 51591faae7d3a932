/*
 * Switches between two states: the backdrop list with its apply button, or the camera button.
 * Check flips the state each time, whether called from outside or by a click on the apply button,
 * and isShow remembers which one is on. It starts as false, so the first call opens the list.
 */
namespace Game.MiniGames.Fashion.Photo;

/// <summary>Shows either the choice of backdrops or the button of the camera.</summary>
sealed class PanelsController : Component
{
    const float UntilApply = 2;

    bool isShow;

    public required PanelMover backPanel { get; init; }
    public required PanelMover cameraPanel { get; init; }
    public required ApplyButton applayButton { get; init; }
    public required PhotoRoomSounds soundSounds { get; init; }

    /// <summary>
    /// The mover was added to the button's own node, so the button is found there.
    /// </summary>
    public Button PhotoButton => cameraPanel.Node.Require<Button>();

    public static PanelsController AddTo(Node canvas, BackgroundListBank backgrounds, PhotoRoomSounds sounds)
    {
        var apply = ApplyButton.AddTo(canvas, "BackgroundApply");
        var panel = backgrounds.AddList(canvas);
        // The button's place depends on the width of the list's panel, so the list has to exist
        // first.
        apply.StandBeside(panel.Panel.FullSize.X);
        var camera = canvas.AddButton("ui/buttons/round-primary", "ui/symbols/camera", size: new(300, 316), at: At.Right,
            name: "Shoot").Node;
        return canvas.Add(new PanelsController
        {
            backPanel = panel,
            cameraPanel = camera.Add(new PanelMover { ShowPosition = new(-240, -90), HidePosition = new(260, -90) }),
            applayButton = apply, soundSounds = sounds,
        });
    }

    /// <summary>
    /// Paired with OnDisable, so that enabling again doesn't subscribe twice; two calls for one
    /// click would cancel each other out.
    /// </summary>
    protected override void OnEnable() => applayButton.OnClicked += Check;

    protected override void OnDisable() => applayButton.OnClicked -= Check;

    public void Check()
    {
        if (isShow) HideBackPanel();
        else ShowBackPanel();
        isShow = !isShow;
    }

    void ShowBackPanel()
    {
        soundSounds.PanelOpenButtonSound();
        HideCameraPanel();
        backPanel.ShowPanel();
        applayButton.ShowByTimer(UntilApply);
    }

    void HideBackPanel()
    {
        soundSounds.PanelOpenButtonSound();
        PhotoButton.Interactable = true;
        cameraPanel.ShowPanel();
        backPanel.HidePanel();
        applayButton.Hide();
    }

    /// <summary>
    /// Leaves isShow as it is, so the next Check still goes by the last switch.
    /// </summary>
    public void HideCameraPanel()
    {
        // Turned off before the button slides away, so a tap on the way out takes no photo;
        // HideBackPanel turns it on again.
        PhotoButton.Interactable = false;
        cameraPanel.HidePanel();
    }
}
