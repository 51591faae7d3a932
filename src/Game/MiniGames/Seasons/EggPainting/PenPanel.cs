/*
 * Creates a frame at the left edge with one button for each pen, and returns the panel together
 * with the pens' data. A button consists of an invisible touch area and a visible pen picture.
 * When the selection changes, Slide moves the button, and the pen with it.
 */
namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>Builds the felt pens at the left edge, of which the chosen one comes further out.</summary>
static class PenPanel
{
    const float Step = 94, Top = 196, Width = 330, Hidden = 118, Out = 74;

    public static (IReadOnlyList<PenData> Pens, SelectableItemsPanel Panel) AddTo(Node canvas, int count)
    {
        var frame = canvas.AddFrame("pen", size: new(Width, 1080), at: At.Left);
        frame.Pivot = At.Left;
        // Hiding moves the frame left by its full width.
        var mover = frame.Node.Add(new PanelMover { ShowPosition = default, HidePosition = new(-Width, 0) });
        var buttons = Enumerable.Range(0, count).Select(n => AddPen(frame.Node, n)).ToArray();
        var panel = frame.Node.Add(
            new SelectableItemsPanel { SelectButtons = buttons, Mover = mover, VisionMask = frame.Node.Add(new FrameMask()) });
        // Takes the paint's colour from a marked point in the pen's picture, so both agree.
        return ([.. buttons.Select(pen =>
            new PenData(pen.Id, ArtPoints.Colour(EggPaintingScene.Art[$"pen-{pen.Id}"], "colour")))], panel);
    }

    static SelectableIdButton AddPen(Node panel, int number)
    {
        // Gives x = 165 - 118 = 47. Pen 0 lies at y = -243, and pen 8 at -995, still within the
        // frame's height of 1080.
        var place = new Vector2(Width / 2 - Hidden, -Top - (number + 0.5f) * Step);
        var picture = EggPaintingScene.Art[$"pen-{number}"];
        var button = panel.AddButton(picture, position: place, at: At.TopLeft, name: $"pen{number}").Node;
        button.Require<Image>().Tint = Color.Clear; // it only takes touches, because the pen that is seen can be pulled out
        var pen = button.AddImage(picture, name: "Pen");
        pen.TakesTouches = false;
        button.Add(new Slide { Place = place });
        var choice = button.Add(new SelectableIdButton { Data = number });
        button.Add(new PulledChoice(choice, pen));
        return choice;
    }

    sealed class Slide : Component, ISelectable
    {
        public required Vector2 Place { get; init; }

        public bool IsSelected { get; private set; }

        public void SetSelected(bool value)
        {
            // Keeps a repeated call from starting the tween again.
            if (IsSelected == value) return;
            IsSelected = value;
            Node.Frame.MoveTo(value ? Place + new Vector2(Out, 0) : Place, 0.25f).With(Ease.OutBack).InRealTime();
        }
    }
}
