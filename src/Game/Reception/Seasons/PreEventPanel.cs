using Game.Reception.Halls;

namespace Game.Reception.Seasons;

/// <summary>A picture of the feast that comes next, over the floor. A touch beside it closes it, too.</summary>
public sealed class PreEventPanel : Component
{
    const float AppearSeconds = 0.45f, Width = 1120, Height = 760;

    public event Action? OnClosed;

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
        Show("pattern", new(-240, 60), 1);
        Show("pattern", new(240, 60), 1);
        for (var i = -1; i <= 1; i++) Show("garland", new(i * 320, 190), 1);
        for (var i = -1; i <= 1; i += 2) Show("ground", new(i * 240, -138), 1);
        Show("stand-0", new(-300, -4), 0.72f);
        Show("stand-2", new(300, -76), 0.8f);
        Show("stand-1", new(0, -56), 0.95f).Node.PunchScale(0.06f, 1.2f, 2).Loop();
        Show("hang-1", new(-120, 110), 0.7f).Node.Add(new Swings { Degrees = 4 });
        Show("hang-2", new(170, 110), 0.7f).Node.Add(new Swings { Degrees = 4 });

        Image Show(string piece, Vector2 place, float scale)
        {
            var picture = Picture.Load($"{art}/{piece}");
            var image = window.AddImage(picture, place, picture.Size * scale);
            image.TakesTouches = false;
            return image;
        }
    }

    public void CloseButton_OnClicked()
    {
        if (!Node.IsAlive) return;
        AudioController.PlaySound("tap");
        Node.Destroy();
        OnClosed?.Invoke();
    }
}
