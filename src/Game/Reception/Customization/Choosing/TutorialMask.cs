namespace Game.Reception.Customization.Choosing;

/// <summary>Darkens the screen but for a round hole, through which one sees what to touch next. Touches go through it.</summary>
public sealed class TutorialMask : Component
{
    const float HoleSize = 384, Beyond = 4992;

    static readonly Color dark = Color.Hex("#2B1650").WithAlpha(0.55f);

    Node? target;

    public static TutorialMask AddTo(Node root, int order)
    {
        var canvas = root.AddCanvas("Lesson mask", order).Node;
        var hole = canvas.AddImage("ui/panels/hole", size: new(HoleSize), name: "Hole");
        hole.TakesTouches = false;
        const float middle = (HoleSize + Beyond) / 2;
        foreach (var side in (int[])[-1, 1])
        {
            Add(new(side * middle, 0), new(Beyond, HoleSize));
            Add(new(0, side * middle), new(2 * Beyond + HoleSize, Beyond));
        }
        var mask = hole.Node.Add(new TutorialMask());
        mask.Hide();
        return mask;

        void Add(Vector2 place, Vector2 size) => hole.Node.AddFrame("Dark", place, size).Node.Add(new Image { Tint = dark, TakesTouches = false });
    }

    /// <summary>The hole follows a thing of the hall or of the interface.</summary>
    public void Show(Node thing)
    {
        target = thing;
        Node.Active = true;
        Follow();
    }

    public void Hide() => Node.Active = false;

    protected override void OnLateUpdate() => Follow();

    /// <summary>On whole pixels, so that no line shows where the pieces meet.</summary>
    void Follow()
    {
        if (target is not { IsAlive: true }) return;
        var place = Interface.PlaceOnScreen(target) - Screen.Size / 2;
        Node.Frame.Position = new Vector2(MathF.Round(place.X), MathF.Round(place.Y)) / Node.GetInParents<Canvas>()!.ScreenScale;
    }
}
