using Game.Services;

namespace Game.DevTools;

/// <summary>Every switch of the game, to be turned on and off for this run.</summary>
static class ABTestCanvas
{
    const float Width = 560, RowHeight = 58;

    static readonly Color dark = Color.Hex("#1E1433E6"), on = Color.Hex("#3F8A55"), off = Color.Hex("#4A3B78");

    public static Node Make(Node canvas)
    {
        ConfigKey[] keys = [.. Enum.GetValues<ConfigKey>().Where(key => key != ConfigKey.AppMetOptions)];
        var list = canvas.AddFrame("ABTest", new(-Width / 2 - 20, 0), new(Width, keys.Length * RowHeight + 20), At.Right).Node;
        list.Add(new Image { Tint = dark });
        list.Add(new Column { Spacing = 6 });
        foreach (var key in keys) AddRow(list, key);
        return list;
    }

    static void AddRow(Node list, ConfigKey key)
    {
        var row = list.AddFrame(key.ToString(), size: new(Width - 20, RowHeight - 6)).Node;
        var face = row.Add(new Image { Tint = FBRemoteConfig.IsOn(key) ? on : off });
        row.AddFilling("Text", 8).Node.Add(new Label(key.ToString(), 30) { Color = Color.White, BestFit = true, Wraps = false });
        row.Add<Button>().Clicked += () =>
        {
            FBRemoteConfig.SetValue(key, FBRemoteConfig.IsOn(key) ? "1" : "2");
            face.Tint = FBRemoteConfig.IsOn(key) ? on : off;
        };
    }
}
