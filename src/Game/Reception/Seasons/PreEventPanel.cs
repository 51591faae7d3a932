using Game.Reception.Halls;

namespace Game.Reception.Seasons;

/// <summary>A picture of the feast that comes next, over the floor. A touch beside it closes it, too.</summary>
public sealed class PreEventPanel : Component
{
    const float AppearSeconds = 0.45f, Width = 1120, Height = 760;

    public event Action? OnClosed;

    FadesAway Whole => field ??= Node.Add<FadesAway>();

    /// <param name="days">The days that are left until the feast.</param>
    public static void Build(Node node, string art, int days, int order)
    {
        node.Add(new Canvas { SortingOrder = order });
        var panel = node.Add<PreEventPanel>();
        node.Add(new ClosesOnBack(panel.CloseButton_OnClicked));
        node.AddCurtain(Color.Hex("#321458") with { A = 0.55f }).Node.Add(new Button()).Clicked += panel.CloseButton_OnClicked;
        var card = node.AddImage("ui/panels/dialogue", new(0, -10), new(Width, Height), name: "Card").Node;
        AddPicture(card, art);
        card.AddImage("icons/calendar", new(-62, -250), new(120)).TakesTouches = false;
        card.AddLabel($"{days}", new(56, -252), 92, box: new(150, 110), name: "Days");
        card.AddCloseButton(panel.CloseButton_OnClicked);
        card.ScaleTo(1, AppearSeconds).From(new(0.5f)).With(Ease.OutBack);
    }

    /// <summary>Adds a picture of a room's corner in the feast's decoration.</summary>
    static void AddPicture(Node card, string art)
    {
        var window = card.AddFrame("Picture", new(0, 62), new(960, 480)).Node;
        for (var i = -1; i <= 0; i++) Show("pattern", i * 480, 225);
        Show("hang-1", -160, 250, 0.7f).Add(new Swings { Degrees = 4 }); // from where one garland ends and the next one begins
        Show("hang-2", 160, 250, 0.7f).Add(new Swings { Degrees = 4 });
        for (var i = 0; i < 3; i++) Show("garland", -480 + i * 320, 265);
        for (var i = -1; i <= 0; i++) Show("ground", i * 480, -73);
        Show("stand-0", -300, -176, 0.72f);
        Show("stand-2", 300, -176, 0.8f);
        Show("stand-1", 0, -190, 0.95f).PunchScale(0.06f, 1.2f, 2).Loop();

        // a piece stands, hangs or begins at the given place
        Node Show(string piece, float x, float y, float scale = 1)
        {
            var picture = Picture.Load($"{art}/{piece}");
            var image = window.AddImage(picture, new(x, y), picture.Size * scale);
            image.TakesTouches = false;
            var anchor = ArtPoints.Anchor(picture.Name).GetValueOrDefault() / picture.Size;
            image.Node.Require<Frame>().Pivot = new(anchor.X, 1 - anchor.Y);
            return image.Node;
        }
    }

    public void CloseButton_OnClicked()
    {
        if (!Whole.IsOpen) return;
        AudioController.PlaySound("tap");
        Run(async () =>
        {
            await Whole.Close();
            Node.Destroy();
        });
        OnClosed?.Invoke();
    }
}
