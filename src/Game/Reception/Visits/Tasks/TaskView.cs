namespace Game.Reception.Visits.Tasks;

/// <summary>One of the pictures of which the view of a task is made.</summary>
/// <param name="Width">The picture's width, in pixels of the interface.</param>
public sealed record TaskPicture(string Picture, Vector2 Place, float Width, float Turn = 0);

/// <summary>Shows one task as a picture that needs no reading, and in a few words.</summary>
public sealed class TaskView : Component
{
    static readonly Dictionary<int, TaskPicture[]> pictures = new()
    {
        [1] = [new("minigames/salon/nails/hand-0", new(-60, -10), 290, 12), new("minigames/salon/nails/polish-0", new(126, 10), 130),
            new("minigames/salon/nails/polish-6", new(196, -70), 112, -12)],
        [2] = [new("minigames/salon/makeup/lipstick-0", new(-110, 4), 170, 14), new("floor1/powder", new(60, -40), 210),
            new("minigames/salon/makeup/mask-brush", new(160, 70), 200)],
        [3] = [new("minigames/salon/barber/dryer", new(-110, 30), 250), new("floor1/scissors", new(76, 20), 200, -14),
            new("floor1/hairbrush", new(176, -20), 190, 10)],
        [4] = [new("floor1/hanger-dress-3", new(-120, 0), 250), new("floor1/hanger-dress-1", new(20, -10), 280),
            new("floor1/photo-camera", new(176, -10), 160)],
        [5] = [new("minigames/fashion/clothes/page-0", new(-70, 0), 250, 5),
            new("minigames/fashion/clothes/scissors", new(120, 60), 230, 24),
            new("minigames/fashion/clothes/spray", new(150, -70), 110, -8)],
        [6] = [new("accessories/bags-3", new(-120, -50), 210), new("accessories/glasses-1", new(70, -90), 220),
            new("accessories/tiaras-0", new(-20, 80), 200), new("accessories/bows-2", new(170, 40), 170, -12)],
        [7] = [new("accessories/bags-0", new(0, 0), 380)],
        [8] = [new("accessories/tiaras-0", new(0, 0), 380)],
        [9] = [new("accessories/hats-0", new(0, 0), 400)],
    };

    static readonly string[] icons = ["nail-polish", "lipstick", "scissors", "dress", "thread", "ring"];

    /// <summary>
    /// The icon of a task: the one that hangs over the room where the task is done, or a picture of the accessory that is to be made.
    /// </summary>
    public static string IconOf(int id) => id <= icons.Length ? "icons/" + icons[id - 1] : pictures[id][0].Picture;

    public required TaskData _data { get; init; }
    public required Label _text { get; init; }

    public int ID => _data.ID;

    public static TaskView AddTo(Node content, TaskData task, Vector2 words)
    {
        var node = content.AddFrame("Task " + task.ID).Node;
        var scene = node.AddFrame("Picture", new(0, 6)).Node;
        scene.Scale = new(1.2f);
        foreach (var (name, place, width, turn) in pictures[task.ID])
        {
            var picture = Picture.Load(name);
            var image = scene.AddImage(picture, place, picture.Size * width / picture.Size.X);
            (image.TakesTouches, image.Node.Rotation) = (false, turn);
        }
        var text = node.AddLabel("", words, 52, box: new(700, 80), name: "Text");
        (text.Wraps, text.BestFit) = (false, true); // a second line would lie behind the buttons
        return node.Add(new TaskView { _data = task, _text = text });
    }

    public void SetActive(bool active)
    {
        Node.Active = active;
        if (active) _text.Text = LocalizationManager.GetString("visitor_task_" + ID); // the player may have chosen another language
    }
}
