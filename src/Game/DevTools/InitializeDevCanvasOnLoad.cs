namespace Game.DevTools;

/// <summary>
/// The developers' panel over every scene. It is there from the start in a development build, otherwise when the hidden menu asks for it.
/// </summary>
public static class InitializeDevCanvasOnLoad
{
    static Node? canvas;

    public static bool IsEnabled { get; private set; }

    static Node Canvas
    {
        get
        {
            if (canvas == null) (canvas = DevToolsUI.Make(World.Persistent)).Active = IsEnabled;
            return canvas;
        }
    }

    public static void Initialize()
    {
        if (Desktop.IsDevelopmentBuild) SwitchState(true);
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void EnableCnavas(Node parent) =>
        CanvasConstructor.AddToggle(parent, "Show DevTools Canvas", IsEnabled, (_, on) => SwitchState(on));

    /// <summary>Shows or hides the list of the game's switches.</summary>
    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void OpenSceneDebuggerToggle(Node parent)
    {
        var tests = Canvas.Find("ABTest")!;
        CanvasConstructor.AddToggle(parent, "AB Test", IsEnabled && tests.Active, (_, on) =>
        {
            if (on) SwitchState(true);
            tests.Active = on;
        });
    }

    public static void SwitchState(bool state)
    {
        IsEnabled = state;
        Canvas.Active = state;
    }
}
