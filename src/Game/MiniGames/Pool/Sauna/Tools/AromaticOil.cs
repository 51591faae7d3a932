/*
 * Sets up the scented bottles, each a draggable tool that is poured on the stove. NotifyAboutStart
 * marks a bottle as wished for and starts its finger hint. A finished pour leads through
 * OnComplete to Notify, which ends both and raises OnTaskCompleted. In between, picking the bottle
 * up hides the hint and letting it go shows it again.
 */
using Game.MiniGames.Pool.Sauna.Activities;
using Game.MiniGames.Pool.Sauna.Wishes;
using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>A bottle of scented oil. When the doll wishes for it, a hand shows the way to the stove until some of it was poured.</summary>
sealed class AromaticOil(Tool tool, Node bake) : Component, IOilDropTaskNotifier
{
    static readonly (string Name, Color Color)[] scents =
        [("lavender", Color.Hex("#9C86F2")), ("mint", Color.Hex("#4FC98A")), ("orange", Color.Hex("#FF9F3F")),
            ("rose", Color.Hex("#FF7DA8"))];

    FingerTutorial? finger;
    bool isWished;

    public event Action? OnTaskCompleted;

    /// <summary>Puts all bottles on the table, and returns the wishes for them.</summary>
    public static IReadOnlyList<AromaticOilTaskData> AddTo(Node root, Vector2 table, Stove stove, InteractiveZone bake,
        InteractiveZone doll) => [.. scents.Zip(Art.Points("table", "oils"),
            (scent, place) => AddTo(root, table + place, scent.Name, scent.Color, stove, bake, doll))];

    static AromaticOilTaskData AddTo(Node root, Vector2 foot, string scent, Color color, Stove stove, InteractiveZone bake,
        InteractiveZone doll)
    {
        var picture = $"oil-{scent}";
        // Subtracting the picture's foot point makes the bottle stand with its foot on the given
        // place.
        var node = Art.Put(root, picture, foot - Art.Point(picture, "foot")).Node;
        var tool = Tool.AddTo(node, new BoxCollider { Size = new(0.95f, 2.1f) }, Layers.Table + 1, [bake, doll], () => bake);
        var mouth = node.Add("Mouth", Art.Point(picture, "mouth")).Add(new Spout { Sound = "", Width = 0.11f, Color = color });
        var oil = node.Add(new AromaticOil(tool, bake.Node));
        node.Add(new DropAromaticOilToBake(tool, mouth, stove, scent)).OnComplete += oil.Notify;
        // Reads isWished at each call, so the answer turns true with the wish and false again
        // after the pour.
        node.Require<DragNDrop2D>().IsNeededAt = at => oil.isWished && bake.IsOnVessel(at);
        return new(oil, new(Reaction.None, Picture.Load(Art[picture])));
    }

    public void NotifyAboutStart()
    {
        isWished = true;
        finger = FingerTutorial.Repeat(HandGesture.DragNDrop(1.6f, Node, bake));
        // The bottle may already be in the hand when the wish comes. Its OnStartDrag has passed by
        // then, so the hint must be hidden here.
        if (tool.IsDragged) HideFinger();
    }

    /// <summary>
    /// Runs after each completed pour, even of a bottle that nobody wished for, so OnTaskCompleted
    /// alone does not prove that there was a wish.
    /// </summary>
    void Notify()
    {
        isWished = false;
        StopHelper();
        OnTaskCompleted?.Invoke();
    }

    void StopHelper()
    {
        finger?.Stop();
        finger = null;
    }

    protected override void OnEnable()
    {
        tool.OnStartDrag += HideFinger;
        tool.OnEndDrag += ShowFinger;
    }

    protected override void OnDisable()
    {
        tool.OnStartDrag -= HideFinger;
        tool.OnEndDrag -= ShowFinger;
        // Clears finger as well, so the hint stays away until NotifyAboutStart makes a new one.
        StopHelper();
    }

    void HideFinger() => finger?.Hide();

    void ShowFinger() => finger?.Show();
}
