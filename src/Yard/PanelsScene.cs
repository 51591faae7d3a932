namespace Yard;

/// <summary>Every panel that the game can show, to look at and to try.</summary>
public sealed class PanelsScene : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#8FD3F4") });
        var canvas = Root.AddCanvas().Node;
        Root.AddSettings();
        var pause = Root.AddDialogue("PausePanel", new(900, 520), (body, dim) => new PausePanel { pannel = body, blocker = dim });
        pause.pannel.AddButton("ui/buttons/round-positive", "ui/symbols/play", size: new Vector2(176, 188) * 1.5f, name: "GoOn")
            .Node.Add(new PauseButton(pause: false));
        canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/pause", position: new(-320, -126), at: At.TopRight, name: "Pause")
            .Node.Add<PauseToggleButton>();

        var column = canvas.AddFrame("Column", new(40, 0), new(560, 900), At.Left).Node;
        column.Frame.Pivot = At.Left;
        column.Add(new Column { Spacing = 10 });
        void Try(string name, Action show) => column.AddButton("ui/buttons/pill-primary", text: name, size: new(520, 140), clicked: show);
        Try("Quit", () => CustomQuitMenu.Instance?.ShowQuitDialogue());
        Try("Wait", () => WarningPanel.ShowPleaseWait());
        Try("Offline", () => WarningPanel.ShowNoConnection().OnAccept().OnFadeClick());
        Try("Later", () => WarningPanel.ShowWarningTryLater().OnAccept());
        Try("Update", () => WarningPanel.ShowUpdateApplication().SetToggle("Wi-Fi").OnCancel());
        Try("Message", () => ServiceMessage.Show("12.5/40 Mb", 2));
    }
}
