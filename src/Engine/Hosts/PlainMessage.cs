using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// Tells the family in a box of the system what the game can't show itself, in the language in which the game would begin. After the program
/// was moved out of its folder, even SDL is missing. On Linux, SDL's own box may lack Cyrillic letters, so that it comes second there.
/// </summary>
static unsafe partial class PlainMessage
{
    const uint WarningSign = 0x30;
    const int LanguageOfCountries = 0x3ff, Russian = 0x19;

    /// <summary>Returns once the family has closed the box. Meanwhile the game stands still, and is silent.</summary>
    /// <param name="window">
    /// The game's window, if it is open. On Linux it is hidden for good: it could be raised over the box, which then nobody could answer.
    /// </param>
    public static void Show(string title, string english, string russian, SDL_Window* window = null)
    {
        Log.Error(english);
        Speaker.Close();
        var text = IsRussian ? russian : english;
        try
        {
            if (OperatingSystem.IsLinux())
            {
                if (window != null) SDL_HideWindow(window);
                window = null;
                if (ShowByGtk(title, text)) return;
            }
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, title, text, window);
        }
        catch (Exception exception) when (IsMissing(exception))
        {
            if (OperatingSystem.IsWindows()) MessageBox(0, text, title, WarningSign);
        }
    }

    /// <summary>Whether a call has failed because its library isn't there, or is damaged.</summary>
    public static bool IsMissing(Exception exception) => exception is DllNotFoundException or BadImageFormatException or IOException;

    /// <summary>Where SDL can't be asked for the language, the system is.</summary>
    static bool IsRussian => Device.Language == "ru" || (OperatingSystem.IsWindows()
        ? (GetUserDefaultUILanguage() & LanguageOfCountries) == Russian
        : Environment.GetEnvironmentVariable("LANG")?.StartsWith("ru", StringComparison.Ordinal) == true);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);

    [LibraryImport("kernel32")]
    private static partial ushort GetUserDefaultUILanguage();

    /// <summary>Shows the box by GTK, which every Linux desktop has for some of its programs.</summary>
    static bool ShowByGtk(string title, string text)
    {
        const int warning = 1, ok = 1;
        try
        {
            gtk_disable_setlocale(); // the game's own libraries go on writing numbers with a point
            if (!gtk_init_check(0, 0)) return false;
            var box = gtk_message_dialog_new(0, 0, warning, ok, "%s", text);
            gtk_window_set_title(box, title);
            gtk_window_set_keep_above(box, true);
            gtk_window_set_skip_taskbar_hint(box, false); // who minimises it finds it again
            gtk_dialog_run(box);
            gtk_widget_destroy(box);
            gdk_flush(); // takes the box off the screen
            return true;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    const string Gtk = "libgtk-3.so.0";

    [LibraryImport(Gtk)]
    private static partial void gtk_disable_setlocale();

    [LibraryImport(Gtk)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool gtk_init_check(nint count, nint arguments);

    [LibraryImport(Gtk, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint gtk_message_dialog_new(nint parent, int flags, int kind, int buttons, string format, string text);

    [LibraryImport(Gtk, StringMarshalling = StringMarshalling.Utf8)]
    private static partial void gtk_window_set_title(nint window, string title);

    [LibraryImport(Gtk)]
    private static partial void gtk_window_set_keep_above(nint window, [MarshalAs(UnmanagedType.Bool)] bool isAbove);

    [LibraryImport(Gtk)]
    private static partial void gtk_window_set_skip_taskbar_hint(nint window, [MarshalAs(UnmanagedType.Bool)] bool isSkipped);

    [LibraryImport(Gtk)]
    private static partial int gtk_dialog_run(nint dialog);

    [LibraryImport(Gtk)]
    private static partial void gtk_widget_destroy(nint widget);

    [LibraryImport(Gtk)]
    private static partial void gdk_flush();
}
