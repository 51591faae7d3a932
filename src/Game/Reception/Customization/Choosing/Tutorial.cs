using Game.Reception.Lessons;

namespace Game.Reception.Customization.Choosing;

/// <summary>
/// The lesson of the first visit: a hand shows one thing, one of its looks, and the button that closes the panel, while nothing else can be
/// touched. A player who leaves in the middle begins anew the next time.
/// </summary>
public sealed class Tutorial : Component
{
    public const string TUTORIAL_PASSED_KEY = "Customization Tutorial";

    const float BeforeLook = 1, HoleSize = 110;

    public required CameraMoving CameraMoving { get; init; }
    public required CustomizationPanel Panel { get; init; }
    public required TutorialMask Mask { get; init; }
    public required IReadOnlyList<CustomizedItem> CustomizedItems { get; init; }

    /// <summary>The thing that is changed in the lesson, and the look that is put on it.</summary>
    public required CustomizedItem Item { get; init; }
    public int LookID { get; init; } = 1;

    protected override void OnStart()
    {
        if (!Preferences.HasKey(TUTORIAL_PASSED_KEY)) Run(Teach);
    }

    async Task Teach()
    {
        CameraMoving.Enabled = false;
        foreach (var item in CustomizedItems) item.SetIgnoreSelect(item != Item);
        Panel.SetInteractable(false);
        var brush = Item.OpenButton!.Brush;
        if (!CameraMoving.SeesWell(Box.Around(brush.WorldPosition, new(HoleSize / 100)))) CameraMoving.LookAt(brush.WorldPosition.X);
        var pressed = false;
        Item.OpenButton.OnPressed += () => pressed = true;
        await Show(brush, () => pressed);
        Item.SetIgnoreSelect(true);

        await Delay.Until(() => Panel.SpawnedButtons.Count > 0 && !Panel.ShowState.IsHidden);
        foreach (var button in Panel.SpawnedButtons) button.Button.Interactable = button.ID == LookID;
        await Delay.Seconds(BeforeLook);
        await Tap(Panel.SpawnedButtons.First(button => button.ID == LookID).Button);
        foreach (var button in Panel.SpawnedButtons) button.Button.Interactable = false;

        Panel.ShowState.HideShowButton.Interactable = true;
        await Tap(Panel.ShowState.HideShowButton);
        Mask.Hide();
        foreach (var item in CustomizedItems) item.SetIgnoreSelect(false);
        Panel.SetInteractable(true);
        CameraMoving.Enabled = true;
        Preferences.SetInt(TUTORIAL_PASSED_KEY, 1);
    }

    async Task Tap(Button button)
    {
        var isTapped = false;
        void Note() => isTapped = true;
        button.Clicked += Note;
        await Show(button.Node, () => isTapped);
        button.Clicked -= Note;
    }

    async Task Show(Node thing, Func<bool> isDone)
    {
        Mask.Init(thing, HoleSize);
        var hand = FingerTutorial.Repeat(HandGesture.Tap(thing));
        try
        {
            await Delay.Until(isDone);
        }
        finally
        {
            hand.Stop();
        }
    }
}
