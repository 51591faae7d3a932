namespace Engine.Interface;

/// <summary>
/// Builds switches, sliders, lists and fields, each in one line. <c>at</c> and <c>position</c> mean the same as for pictures.
/// </summary>
public static class ControlBuilding
{
    extension(Node node)
    {
        /// <summary>Adds a button that changes between two symbols.</summary>
        public Toggle AddToggle(string picture, string onSymbol, string offSymbol, Vector2 position = default, Vector2 size = default,
            Vector2? at = null, string? name = null, bool on = true, Action<bool>? changed = null)
        {
            var button = node.AddButton(picture, onSymbol, position: position, size: size, at: at, name: name);
            var off = button.Face!.AddSymbol(offSymbol);
            var toggle = button.Node.Add(new Toggle { OnMark = button.Face!.Node.Children[0], OffMark = off.Node });
            toggle.Set(on);
            if (changed != null) toggle.Changed += changed;
            return toggle;
        }

        /// <summary>
        /// Adds a slider as long as <paramref name="length"/>. It is upright if the frame's picture is. A square handle rides on the bar's
        /// end.
        /// </summary>
        public Slider AddSlider(string frame, string bar, string? handle = null, Vector2 position = default, float length = 0,
            Vector2? at = null, string name = "Slider", float value = 0, Action<float>? changed = null)
        {
            var image = node.AddImage(frame, position, at: at, name: name);
            var isVertical = image.Picture!.Size.Y > image.Picture.Size.X;
            if (length > 0) image.Frame.Size = isVertical ? image.Frame.Size with { Y = length } : image.Frame.Size with { X = length };
            image.TouchMargin = 24;
            var track = image.Node.Add("Track").Add(new Frame().Inset(image.Picture.Padding));
            var filled = track.Node.AddImage(bar, name: "Bar");
            filled.Frame.Size = default;
            var thickness = isVertical ? image.Frame.Size.X : image.Frame.Size.Y;
            var knob = handle == null ? null : track.Node.AddImage(handle, size: new(1.2f * thickness));
            var slider = image.Node.Add(new Slider { IsVertical = isVertical, Track = track, Bar = filled.Frame, Handle = knob?.Frame });
            slider.Value = value;
            if (changed != null) slider.Changed += changed;
            return slider;
        }

        /// <summary>Adds a list that scrolls. Add its things to <c>Content.Node</c>, which puts them in a column or row.</summary>
        public ScrollView AddList(string name, Vector2 size, Vector2 position = default, Vector2? at = null, bool isHorizontal = false,
            float spacing = 24, Vector4 rims = default)
        {
            var view = node.AddFrame(name, position, size, at);
            view.Node.Add(new FrameMask());
            view.Node.Add(new Image { Tint = Color.Clear });
            var content = view.Node.Add("Content").Add(new Frame { Anchor = At.TopLeft, Pivot = At.TopLeft, Size = size });
            Layout layout = isHorizontal ? new Row() : new Column();
            (layout.Spacing, layout.Rims, layout.FitsContent) = (spacing, rims, true);
            content.Node.Add(layout);
            return view.Node.Add(new ScrollView { Content = content, Horizontal = isHorizontal, Vertical = !isHorizontal });
        }

        /// <summary>Adds a line to type in, on a picture with known slices.</summary>
        public InputField AddInput(string picture, string hint, Vector2 position = default, Vector2 size = default, Vector2? at = null,
            string name = "Input", float textSize = 46)
        {
            var image = node.AddImage(picture, position, size, at, name);
            var window = image.Node.Add("Window")
                .Add(new Frame().Inset(image.Picture!.Padding * image.RimScale + new Vector4(textSize * 0.6f, 0, textSize * 0.6f, 0)));
            window.Node.Add(new FrameMask());
            Label Line(string part, Color color) =>
                window.Node.AddFilling(part).Node.Add(new Label("", textSize) { Color = color, Align = At.Left, Wraps = false });
            var faint = Line("Hint", Label.Ink.WithAlpha(0.45f));
            faint.Text = hint;
            return image.Node.Add(new InputField { Label = Line("Text", Label.Ink), Hint = faint });
        }
    }
}
