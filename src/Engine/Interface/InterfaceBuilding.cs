namespace Engine.Interface;

/// <summary>
/// Builds the common parts of an interface, each in one line. <c>at</c> is a point of the parent's frame; <c>position</c> leads from there
/// to the middle of the new part.
/// </summary>
public static class InterfaceBuilding
{
    const float SmallestTouch = 120;

    extension(Node node)
    {
        public Frame Frame => node.Require<Frame>();

        /// <summary>Adds a canvas that covers the screen.</summary>
        public Canvas AddCanvas(string name = "Canvas", int order = 0) => node.Add(name).Add(new Canvas { SortingOrder = order });

        /// <summary>Adds a canvas that stands in the world; sizes on it count 100 pixels a unit.</summary>
        public Canvas AddWorldCanvas(string name, Vector2 position, Vector2 size, int order = 0)
        {
            var canvas = node.Add(name, position).Add(new Canvas { InWorld = true, SortingOrder = order });
            canvas.Frame.Size = size;
            return canvas;
        }

        /// <summary>Adds an invisible frame that holds others.</summary>
        public Frame AddFrame(string name, Vector2 position = default, Vector2 size = default, Vector2? at = null) =>
            node.Add(name).Add(new Frame { Anchor = at ?? At.Center, Position = position, Size = size });

        /// <summary>Adds an invisible frame that covers the parent's, except for a rim.</summary>
        public Frame AddFilling(string name, float rim = 0) => node.Add(name).Add(Frame.Filling(rim));

        /// <summary>Adds a node for things made for the world, such as a doll or particles. Below it, a unit is 100 pixels.</summary>
        public Node AddStage(string name, Vector2 position = default, Vector2? at = null)
        {
            var stage = node.AddFrame(name, position, at: at).Node;
            stage.Scale = new(100);
            return stage;
        }

        /// <summary>Adds a picture in its own size, or stretched to another. Pictures with known slices keep their rims.</summary>
        public Image AddImage(string picture, Vector2 position = default, Vector2 size = default, Vector2? at = null,
            string? name = null) =>
            node.AddImage(Picture.Load(picture), position, size, at, name);

        public Image AddImage(Picture picture, Vector2 position = default, Vector2 size = default, Vector2? at = null, string? name = null)
        {
            var frame = node.AddFrame(name ?? Path.GetFileName(picture.Name), position, size == default ? picture.Size : size, at);
            return frame.Node.Add(new Image(picture) { Mode = picture.Slices == default ? ImageMode.Simple : ImageMode.Sliced });
        }

        /// <summary>Adds a plain colour over the whole parent, which keeps touches from everything behind it.</summary>
        public Image AddCurtain(Color color, string name = "Curtain") => node.AddFilling(name).Node.Add(new Image { Tint = color });

        /// <summary>
        /// Adds a text. Without a box the frame is as large as the text; with one, the text wraps and shrinks to fit into it.
        /// </summary>
        public Label AddLabel(string text, Vector2 position = default, float size = 46, Color? color = null, Vector2 box = default,
            Vector2? at = null, string name = "Label")
        {
            var holder = node.Add(name);
            if (box != default) holder.Add(new Frame { Size = box });
            var label = holder.Add(new Label(text, size) { Color = color ?? Label.Ink, BestFit = box != default });
            (label.Frame.Anchor, label.Frame.Position) = (at ?? At.Center, position);
            return label;
        }

        /// <summary>Adds a button with a symbol or a text on its face. It is named after them, unless a name is given.</summary>
        public Button AddButton(string picture, string? symbol = null, string? text = null, Vector2 position = default,
            Vector2 size = default, Vector2? at = null, string? name = null, Action? clicked = null)
        {
            var image = node.AddImage(picture, position, size, at, name ?? text ?? Path.GetFileName(symbol ?? picture));
            var button = image.MakeButton(Picture.Exists(picture + "-pressed") ? Picture.Load(picture + "-pressed") : null);
            if (symbol != null) button.Face!.AddSymbol(symbol);
            if (text != null) button.Face!.AddCaption(text);
            if (clicked != null) button.Clicked += clicked;
            return button;
        }
    }

    extension(Image image)
    {
        /// <summary>Turns an existing image into a button.</summary>
        public Button MakeButton(Picture? pressed = null)
        {
            image.TouchMargin = Math.Max(0, (SmallestTouch - Math.Min(image.Frame.FullSize.X, image.Frame.FullSize.Y)) / 2);
            var button = image.Node.Add(new Button { Pressed = pressed });
            button.Face = image.Node.Add("Face").Add(new Frame().Inset(image.Picture!.Padding * image.RimScale));
            return button;
        }
    }

    extension(Frame face)
    {
        internal Image AddSymbol(string symbol)
        {
            var side = 0.8f * face.FullSize.Y;
            var image = face.Node.AddImage(symbol, size: new(side));
            (image.KeepsShape, image.TakesTouches) = (true, false);
            return image;
        }

        void AddCaption(string text)
        {
            var height = face.FullSize.Y;
            face.Node.Add("Text").Add(new Frame().Inset(new(height * 0.35f, height * 0.1f, height * 0.35f, height * 0.1f)))
                .Node.Add(new Label(text, height * 0.46f) { Color = Color.White, BestFit = true, Wraps = false });
        }
    }
}
