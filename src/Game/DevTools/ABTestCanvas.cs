/*
 * Builds a list at the right edge of a canvas with one row for each ConfigKey: a face to tap and a
 * field to type in. Make lays out the list, and AddRow gives each row its own Set and Show, which
 * close over that row's key, face and field. Taps and typed values both end in Set, which stores
 * and publishes the value and then lets Show read it back from the configuration.
 */
namespace Game.DevTools;

/// <summary>
/// The list of the game's switches. A tap turns one on or off, and any other value can be typed. Changes last after a restart.
/// </summary>
static class ABTestCanvas
{
    const float Width = 760, RowHeight = 58, FieldWidth = 250;

    static readonly Color dark = Color.Hex("#1E1433E6"), on = Color.Hex("#3F8A55"), off = Color.Hex("#4A3B78");

    public static Node Make(Node canvas)
    {
        var keys = Enum.GetValues<ConfigKey>();
        // Each key takes 58: a row of 52 and the column's 6. Ten keys make a list 600 high.
        var list = canvas.AddFrame("ABTest", new(-Width / 2 - 20, 0), new(Width, keys.Length * RowHeight + 20), At.Right).Node;
        list.Add(new Image { Tint = dark });
        list.Add(new Column { Spacing = 6 });
        foreach (var key in keys) AddRow(list, key);
        return list;
    }

    static void AddRow(Node list, ConfigKey key)
    {
        var row = list.AddFrame(key + " row", size: new(Width - 20, RowHeight - 6)).Node;
        var face = row.AddFrame(key.ToString(), new(-FieldWidth / 2 - 5, 0), new(Width - 30 - FieldWidth, RowHeight - 6))
            .Node.Add(new Image());
        face.Node.AddFilling("Text", 8).Node.Add(new Label(key.ToString(), 30) { Color = Color.White, BestFit = true, Wraps = false });
        var input = CanvasConstructor.AddInputField(row.AddFrame("Value", new(-FieldWidth / 2, 0), new(FieldWidth, RowHeight - 6), At.Right)
            .Node);
        (input.Longest, input.Label.Size) = (1000, 30);
        Show();
        input.Submitted += Set;
        face.Node.Add<Button>().Clicked += () => Set(FBRemoteConfig.IsOn(key) ? "1" : "2");

        void Set(string value)
        {
            FBRemoteConfig.SetValue(key, value);
            LocalRemoteConfig.Publish(key, value);
            Show();
        }

        void Show()
        {
            input.Text = FBRemoteConfig.GetValueString(key);
            // Only the exact text "2" is green; "1" and any other typed value get the off colour.
            face.Tint = input.Text == "2" ? on : off;
        }
    }
}
