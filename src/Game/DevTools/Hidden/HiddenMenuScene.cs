using static Ovra.CanvasConstructor;

namespace Game.DevTools.Hidden;

/// <summary>For testers and support: what runs here, and switches for it. It asks for the code first, if there is one.</summary>
public sealed class HiddenMenuScene : Scene
{
    static string backTo = nameof(Scenes.MainMenu);

    Node canvas = null!;

    public static void Open()
    {
        backTo = SceneLoaderBase.GetCurrentSceneName();
        SceneLoaderBase.SwitchToScene(SceneList.NameOf(typeof(HiddenMenuScene)));
    }

    static void Close() => SceneLoaderBase.SwitchToScene(backTo);

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#003535") });
        canvas = Root.AddCanvas().Node;
        var code = OvraSettings.settings.hidden_menu_code;
        if (code == "") AddMenu();
        else AddGate(code);
    }

    /// <summary>A wrong code does nothing.</summary>
    void AddGate(string code)
    {
        var gate = AddVertical(canvas.AddFrame("AccessGate", size: new(1000, 480)).Node);
        var input = AddInputField(gate);
        AddButton(gate, "Enter", () =>
        {
            if (input.Text != code) return;
            gate.Parent!.Destroy();
            AddMenu();
        });
        AddButton(gate, "Cancel", Close);
    }

    void AddMenu()
    {
        var info = canvas.AddLabel(Information(), new(0, -170), 34, Color.White, new(1700, 260), At.Top, "Information");
        info.Font = Font.Bold;
        var menu = AddVertical(canvas.AddFrame("Menu", new(0, -120), new(1700, 480)).Node);
        var first = AddHorizontal(menu);
        AddButton(first, "Rate app", () => InAppReview.Launch());
        AddButton(first, "Clear data", AskToClear);
        AddButton(first, "Update bundles", BundlesManager.UpdateAndReloadAllBundles);
        AddButton(first, "Close", Close);
        var second = AddHorizontal(menu);
        OvraDebugExtensions.AddDebugToggleToHiddenMenu(second);
        AudioControllerBase.AddMuteMusicToHiddenMenu(second);
        var third = AddHorizontal(menu);
        AddToggle(third, "Unlock progress", OvraSettings.isUnlockedProgress, (_, on) => OvraSettings.isUnlockedProgress = on);
        AddToggle(third, "Show DevTools Canvas", InitializeDevCanvasOnLoad.IsEnabled, (_, on) => InitializeDevCanvasOnLoad.SwitchState(on));
    }

    static string Information() =>
        $"Sparkle Tower: {ConstSettings.GetVersionNumber()}\n.NET {Environment.Version}, {Environment.ProcessorCount} processors, {Environment.OSVersion}\n" +
        $"RAM: {GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20} MB\nData: {DataFolder.Root}";

    static void AskToClear() => WarningPanel.Show("Delete all dolls, diamonds and settings? The game ends then.", layer_above_fade: true).OnAccept(Clear).OnCancel();

    /// <summary>What the running game remembers must not be written again.</summary>
    static void Clear()
    {
        SaveManager.DeleteAll();
        Preferences.DeleteAll();
        World.Quit();
    }
}
