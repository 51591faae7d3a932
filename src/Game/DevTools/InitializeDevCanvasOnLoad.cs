namespace Game.DevTools;

/// <summary>The developers' panel over every scene. It is there from the start in a development build, otherwise when the hidden menu asks for it.</summary>
public static class InitializeDevCanvasOnLoad
{
    static Node? canvas;

    static InitializeDevCanvasOnLoad() => World.RunEnded += () => (canvas, IsEnabled) = (null, false);

    public static bool IsEnabled { get; private set; }

    public static void Initialize()
    {
        if (Desktop.IsDevelopmentBuild) SwitchState(true);
    }

    public static void SwitchState(bool state)
    {
        IsEnabled = state;
        canvas ??= DevToolsUI.Make(World.Persistent);
        canvas.Active = state;
    }
}
