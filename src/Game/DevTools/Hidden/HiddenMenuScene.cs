using System.Text;
using static Ovra.CanvasConstructor;

namespace Game.DevTools.Hidden;

/// <summary>
/// The menu for testers and support. It shows what runs here, and whatever parts of the program add with <see
/// cref="HiddenMenuExtensionAttribute"/>. In a player's game it asks for the code first.
/// </summary>
public sealed class HiddenMenuScene : Scene
{
    const float LineHeight = 70, TextSize = 22, ScrollBarRoom = 25;

    static string backTo = nameof(Scenes.MainMenu);
    static bool asksForCode = !Desktop.IsDevelopmentBuild;

    HiddenMenuExtensions extensions = null!;
    Node canvas = null!;

    /// <param name="forPlayers">Whether the menu asks for the code, as in a player's game.</param>
    public static void Open(bool forPlayers = false)
    {
        (backTo, asksForCode) = (SceneLoaderBase.GetCurrentSceneName(), forPlayers || !Desktop.IsDevelopmentBuild);
        SceneLoaderBase.SwitchToScene(SceneList.NameOf(typeof(HiddenMenuScene)));
    }

    void Close()
    {
        extensions.Attach(HiddenMenuExtension.OnClosed);
        SceneLoaderBase.SwitchToScene(backTo);
    }

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#003535") });
        var screen = Root.AddCanvas();
        screen.Reference = new(700);
        canvas = screen.Node;
        if (asksForCode) AddGate(OvraSettings.settings.hidden_menu_code);
        else AddMenu();
    }

    /// <summary>A wrong code does nothing. Whoever came here by accident is back with one tap beside the prompt.</summary>
    void AddGate(string code)
    {
        var beside = canvas.AddCurtain(Color.Clear, "Beside").Node;
        beside.Add<PointerClickHandler>().OnClick(_ => SceneLoaderBase.SwitchToScene(backTo));
        var plate = canvas.AddFrame("AccessGate", size: new(650, 310)).Node;
        plate.Add(new Image { Tint = Color.White.WithAlpha(0.1f) });
        var gate = AddVertical(plate);
        var input = AddInputField(gate, isPin: true);
        AddButton(gate, "Enter", () =>
        {
            if (input.Text != code) return;
            plate.Destroy();
            beside.Destroy();
            AddMenu();
        });
        AddButton(gate, "Cancel", () => SceneLoaderBase.SwitchToScene(backTo));
    }

    void AddMenu() => canvas.Require<Canvas>().Run(MakeMenu());

    /// <summary>Builds one part of the menu in each frame, so that no frame takes long; a bar shows the progress.</summary>
    IEnumerator MakeMenu()
    {
        var content = AddRectView(canvas, 0, out var view);
        var loading = view.Node.AddFilling("Loading").Node;
        loading.Add(new Image { Tint = new(0.6f, 0.6f, 0.6f, 0.7f) });
        var bar = loading.Add("Progress").Add(new Frame { AnchorMin = new(0.1f, 0.5f), AnchorMax = new(0.2f, 0.5f), Size = new(0, 70) });
        bar.Node.Add(new Image { Tint = new(0.3f, 1, 0.3f) });
        yield return null;
        extensions = new();
        yield return Come(0.4f);
        var height = AddInformation(content) + 5;
        yield return Come(0.5f);
        height += AddControls(content, height);
        yield return Come(0.7f);
        extensions.Attach(HiddenMenuExtension.GUIBlock, _ => [content, height], next => height = (float)next!);
        content.Frame.Size = new(-ScrollBarRoom, height);
        loading.Destroy();

        object? Come(float far)
        {
            bar.AnchorMax = new(far, 0.5f);
            return null;
        }
    }

    float AddInformation(Node content)
    {
        var text = new StringBuilder()
            .AppendLine($"Sparkle Tower: <b>{typeof(HiddenMenuScene).Assembly.GetName().Version?.ToString(3)}</b>")
            .AppendLine($".NET: <b>{Environment.Version}</b> Prototype: <b>{ConstSettings.FrameworkVersion}</b>")
            .Append($"Core: {Environment.ProcessorCount} {Environment.OSVersion} ")
            .AppendLine($"RAM: {GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20}")
            .AppendLine($"Data: {DataFolder.Root}, UID: {Utils.GetUID()}");
        extensions.Attach(HiddenMenuExtension.BuildInfo, text);
        var label = AddText(text.ToString().TrimEnd(), content, 0, 5);
        (label.Color, label.Node.Name, label.BestFit, label.Size, label.Font) = (Color.White, "Information", false, TextSize, Font.Bold);
        label.Frame.Size = new(0, label.TextSize.Y);
        return label.TextSize.Y + 5;
    }

    /// <summary>
    /// Adds the fixed row of controls, then the extensions': seven to a row, four on an upright screen. Returns their height.
    /// </summary>
    float AddControls(Node content, float from)
    {
        var area = content.Add("Controls")
            .Add(new Frame { Pivot = At.Top, AnchorMin = At.TopLeft, AnchorMax = At.TopRight, Position = new(0, -from) });
        var rows = AddVertical(area.Node);
        var count = 0;
        var row = AddRow();
        AddButton(row, "Rate app", () => InAppReview.Launch());
        AddToggle(row, "Test Helper", TestHelper.Instance != null, (_, on) => TestHelper.Switch(on));
        AddButton(row, "Clear data", AskToClear);
        AddButton(row, "Close", Close);
        var perRow = Screen.Width > Screen.Height ? 7 : 4;
        extensions.Attach(HiddenMenuExtension.Utility, before => [before % perRow == 0 && row.Children.Count > 0 ? row = AddRow() : row]);
        count += HiddenInformation.CreateGUI(rows) + extensions.Attach(HiddenMenuExtension.GUILine, rows);
        area.Size = new(0, LineHeight * count);
        return LineHeight * count;

        Node AddRow()
        {
            count++;
            return AddHorizontal(rows);
        }
    }

    static void AskToClear() => WarningPanel.Show("Delete all dolls, diamonds and settings? The game ends then.", layer_above_fade: true)
        .OnAccept(Clear).OnCancel();

    /// <summary>Deletes all saved data and quits, before the running game can write its state again.</summary>
    static void Clear()
    {
        SaveManager.DeleteAll();
        Preferences.DeleteAll();
        World.Quit();
    }
}
