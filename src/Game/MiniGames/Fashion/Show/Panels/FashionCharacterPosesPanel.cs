/*
 * Builds one slot button for each pose and passes the chosen pose on, so that listeners deal with
 * a single event in place of many buttons. AddTo makes the panel together with its buttons. While
 * the component is enabled, a click runs from a button through Tell to OnSelectCharacterPose. The
 * buttons are locked and unlocked as a group, which leaves the subscriptions alone.
 */
namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>The panel of poses that the doll can take on the catwalk.</summary>
sealed class FashionCharacterPosesPanel : Component
{
    public event Action<FashionCharacterPoseData>? OnSelectCharacterPose;

    public required PanelMover PanelMover { get; init; }
    public required IReadOnlyList<FashionCharacterPoseButton> buttons { get; init; }

    public static FashionCharacterPosesPanel AddTo(Node canvas)
    {
        var panel = ShowPanel.AddSmall(canvas, "Poses");
        return panel.Node.Add(new FashionCharacterPosesPanel
        {
            PanelMover = panel,
            buttons = [.. FashionCharacterPoseData.All.Select((pose, number) => AddButton(panel, pose, number))]
        });
    }

    static FashionCharacterPoseButton AddButton(PanelMover panel, FashionCharacterPoseData pose, int number)
    {
        // The number sets the place: number % 2 is the column and number / 2 the row, so number 3
        // stands in the right column of the middle row.
        var button = ShowPanel.AddSlot(panel, number, $"Pose{pose.ID}");
        var icon = button.Node.AddFrame("Doll", new(0, 6), new(ShowPanel.SlotSize * 0.84f)).Node.Add(new Image { TakesTouches = false });
        button.Node.Add(new PulledChoice(button, icon));
        return button.Node.Add(new FashionCharacterPoseButton { fashionCharacterPoseData = pose, button = button, Icon = icon });
    }

    public void ActivateButtons() => SetActivity(true);

    public void DeactivateButtons() => SetActivity(false);

    void SetActivity(bool value)
    {
        foreach (var button in buttons) button.SetActivity(value);
    }

    protected override void OnEnable()
    {
        foreach (var button in buttons) button.OnClick += Tell;
    }

    protected override void OnDisable()
    {
        foreach (var button in buttons) button.OnClick -= Tell;
    }

    void Tell(FashionCharacterPoseData pose) => OnSelectCharacterPose?.Invoke(pose);
}
