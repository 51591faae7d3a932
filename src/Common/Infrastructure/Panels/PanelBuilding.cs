namespace Common.Infrastructure;

/// <summary>Builds panels in the game's own look.</summary>
public static class PanelBuilding
{
    public static readonly Color Dim = Color.Hex("#32145899");

    /// <summary>The sorting order of the panels' canvases, above all that belongs to the scene.</summary>
    const int Order = 100;

    extension(Node root)
    {
        /// <summary>
        /// Adds a closed panel with a button to close it. Its content goes to <c>pannel</c>:
        /// <c>Root.AddDialogue("Album", new(1200, 800), (body, dim) => new DialoguePanel { pannel = body, blocker = dim })</c>
        /// </summary>
        public T AddDialogue<T>(string name, Vector2 size, Func<Node, Node, T> make) where T : DialoguePanel
        {
            var whole = root.AddCanvas(name, Order).Node;
            var dim = whole.AddCurtain(Dim, "Dim").Node;
            var body = whole.AddImage("ui/panels/dialogue", size: size, name: "Panel").Node;
            var panel = whole.Add(make(body, dim));
            body.AddCloseButton(panel.Close);
            body.Add(new ClosesOnBack(panel.Close)); // handles Escape only while the panel is open
            return panel;
        }

        /// <summary>Adds the red button in a panel's upper right corner.</summary>
        public Button AddCloseButton(Action close, string name = "Close") =>
            root.AddButton("ui/buttons/round-danger", "ui/symbols/close", position: new(-46, -46), size: new(132, 141),
                at: At.TopRight, name: name,
                clicked: close);

        /// <summary>Adds a thick bar, and returns it with the part that fills it.</summary>
        public (Node Bar, Frame Fill) AddLoadingBar(Vector2 position, float width, Vector2? at = null, string? name = null)
        {
            var bar = root.AddImage("ui/loading/bar-frame", position, new(width, 104), at, name).Node;
            var track = bar.Add("Track").Add(new Frame().Inset(new(22, 22, 22, 30))).Node;
            return (bar, track.AddImage("ui/loading/bar-fill", name: "Fill").Frame.Inset(default));
        }
    }

    extension(Image backdrop)
    {
        /// <summary>Continues a picture at both sides with its own mirror image, for screens that are wider than the picture.</summary>
        public void GoOnAtBothSides()
        {
            backdrop.TakesTouches = false;
            var size = backdrop.Frame.Size;
            foreach (var side in (int[])[-1, 1])
            {
                var beyond = backdrop.Node.AddImage(backdrop.Picture!.Name, new(side * size.X, 0), size, name: "Beyond");
                beyond.TakesTouches = false;
                beyond.Node.Scale = new(-1, 1);
            }
        }
    }

    extension(Button button)
    {
        /// <summary>Changes the button's picture and the symbol on it.</summary>
        public void Wear(string face, string symbol)
        {
            (button.Image!.Picture, button.Pressed) = (Picture.Load(face), Picture.Load(face + "-pressed"));
            button.Face!.Node.GetBelow<Image>()!.Picture = Picture.Load(symbol);
        }
    }
}
