/*
 * Builds the screen from the bottom up and connects its parts. The row's node is shared:
 * CustomingCharacterController fills it with characters, while CharactersScroll moves it sideways.
 * The controller needs the icons, the indicator and the row, so these are made first; the buttons
 * for ok and plus come after it because they call its methods.
 */
namespace Common.Characters.Customing;

/// <summary>
/// The row of simple characters, with icons above it that are filled from the row. Finished, but nothing in the game leads here: only tests
/// and tools open it.
/// </summary>
[SceneName(nameof(Scenes.CharacterCustomingScene))]
public sealed class CharacterCustomingScene : Scene
{
    const int Icons = 5;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE9E2") });
        Root.AddPlace("theatre");
        var canvas = Root.AddCanvas().Node;
        var row = Root.Add("Row", new(0, -6));
        // Icons / 2 is a whole division, 2, so the five icons stand at -420, -210, 0, 210 and 420,
        // even about the middle.
        var icons = Enumerable.Range(0, Icons).Select(i => AddIcon(canvas, new((i - Icons / 2) * 210, -130))).ToList();
        // The glow has the same place as the ok button, which is added later; the controller tints
        // it.
        var indicator = canvas.AddImage("ui/buttons/selected-glow-round", new(-150, 130), new(230), At.BottomRight, "Indicator");
        indicator.TakesTouches = false;
        var controller = Root.Add(
            new CustomingCharacterController { CurrentCharactersIcons = icons, Indicator = indicator, Scroller = row });
        canvas.AddButton("ui/buttons/round-positive", "ui/symbols/ok", position: new(-150, 130), at: At.BottomRight,
            clicked: controller.OkClick);
        canvas.AddButton("ui/buttons/round-primary", "ui/symbols/plus", position: new(-370, 130), at: At.BottomRight,
            clicked: controller.AddCharacter);
        // The two arrows get no click handler here, because CharactersScroll adds its own to them.
        var left = canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/back", position: new(130, 0), at: At.Left, name: "Left");
        var right = canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/next", position: new(-130, 0), at: At.Right, name: "Right");
        canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/home", position: new(110, -110), at: At.TopLeft)
            .Node.Add(new BackToPrevScene());
        // RightXBorder is left at 0, so the row can't glide to the right of where it starts.
        row.Add(new CharactersScroll { Left = left, Right = right });
    }

    static CharacterIcon AddIcon(Node canvas, Vector2 at)
    {
        var button = canvas.AddButton("ui/panels/slot-normal", position: at, size: new(200), at: At.Top, name: "Icon");
        var selected = button.Node.AddImage("ui/panels/slot-selected", size: new(200), name: "Selected");
        var plus = button.Node.AddImage("ui/buttons/round-positive", new(0, 4), new(90, 96), name: "Plus");
        // The images lie over the button, so they must let touches through to it.
        selected.TakesTouches = plus.TakesTouches = false;
        plus.Node.AddImage("ui/symbols/plus", new(0, 5), new(64)).TakesTouches = false;
        return button.Node.Add(new CharacterIcon
        {
            Button = button, Plus = plus.Node, Avatar = button.Node.AddPortrait(),
            Selected = selected.Node
        });
    }
}
