using System.Runtime.InteropServices;

namespace Engine.Hosts;

/// <summary>
/// Tells the player why the game can't start when even its libraries are missing, as after the program was moved out of its folder. Windows
/// shows such a message by itself; elsewhere the log has to do.
/// </summary>
static partial class PlainMessage
{
    const uint ErrorSign = 0x10;

    public static void Show(string title, string text)
    {
        Log.Error(text);
        if (OperatingSystem.IsWindows()) MessageBox(0, text, title, ErrorSign);
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
