namespace Ovra;

/// <summary>
/// Writes log lines with the tag of their channel. A channel that is off writes no plain lines, but always its warnings and errors.
/// </summary>
public static class OvraDebugExtensions
{
    static bool?[] DebugMode => field ??= new bool?[Enum.GetValues<OvraDebug>().Length];

    public static void Log(this OvraDebug type, string message)
    {
        if (type.IsEnabled()) Engine.Log.Info(GetTag(type) + message);
    }

    public static void Log(this OvraDebug type, object target, string message) => type.Log(target.GetType().Name + message);

    public static void Warning(this OvraDebug type, string message) => Engine.Log.Warning(GetTag(type) + message);

    public static void Error(this OvraDebug type, string message) => Engine.Log.Error(GetTag(type) + message);

    public static void Exception(this OvraDebug type, string message, Exception e) => CatchedException.Log(GetTag(type) + message, e);

    public static bool IsEnabled(this OvraDebug type) => DebugMode[(int)type] ?? type switch
    {
        OvraDebug.Audio => OvraSettings.settings.audio_controller_debug,
        OvraDebug.SceneLoader => OvraSettings.settings.scene_loader_debug,
        OvraDebug.Analytics => false,
        _ => Desktop.IsDevelopmentBuild,
    };

    public static void SetEnabled(this OvraDebug type, bool debugLogMode) => DebugMode[(int)type] = debugLogMode;

    /// <summary>Adds a switch to the hidden menu: on, every channel writes; off, each follows its default.</summary>
    [HiddenMenuExtension(HiddenMenuExtension.Utility, priority = 100)]
    public static void AddDebugToggleToHiddenMenu(Node parent) =>
        CanvasConstructor.AddToggle(parent, "Debug Ovra", DebugMode[0] == true, (_, on) => Array.Fill(DebugMode, on ? true : null));

    static string GetTag(OvraDebug type) => $"Ovra {type} ► ";
}
