namespace Common.Kit.Navigation;

/// <summary>
/// Asks, without a word, before a child leaves what it is making, which a picture shows. Only the house leaves. The game is paused
/// meanwhile.
/// </summary>
public sealed class LeaveQuestion : Component
{
    const int PictureWidth = 720, PictureHeight = 405;

    WarningPanel? panel;

    public bool IsOpen => panel.Is();

    public void Ask(Action leave)
    {
        var picture = Camera.Main?.Capture(PictureWidth, PictureHeight);
        panel = WarningPanel.Show(layer_above_fade: false).OnAccept(leave).OnCancel().OnFadeClick();
        if (picture != null) panel.SetImage(picture, accepts: false);
        panel.image!.Node.Frame.Size = new(PictureWidth, PictureHeight);
        panel.accept_button!.Wear("ui/buttons/round-danger", "ui/symbols/home");
        panel.accept_button!.Node.Add<AnalyticsButtonSentEventFinishLocation>();
        panel.accept_button!.Node.Add<SeenFirst>();
        panel.cancel_button!.Wear("ui/buttons/round-positive", "ui/symbols/play");
        PauseManager.SetPause(true);
        Run(GoOnWithout(panel));
    }

    public void Close() => panel?.HideMessage();

    /// <summary>Ends the pause when the question was answered, or when the scene has gone for another reason.</summary>
    IEnumerator GoOnWithout(WarningPanel question)
    {
        for (var scene = World.Scene; question.Is() && World.Scene == scene;) yield return null;
        Close();
        PauseManager.SetPause(false);
    }
}
