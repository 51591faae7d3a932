namespace Common.Kit.Navigation;

/// <summary>The button at the upper left corner that leaves a game, as Escape does.</summary>
public static class HomeButton
{
    /// <param name="leave">Replaces the usual way out, if the button leads elsewhere.</param>
    public static Button AddTo(Node canvas, Action? leave = null)
    {
        var button = canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/home", position: new(100, -98), size: new(150, 160),
            at: At.TopLeft, name: "Home");
        button.Node.Add<MakesNothing>();
        button.Clicked += leave ?? (() => CustomBackToPrevScene.Instance?.GoToPrevScene());
        if (leave == null) button.Node.Add<AnalyticsButtonSentEventFinishLocation>();
        return button;
    }
}
