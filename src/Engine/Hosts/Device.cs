using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>The player's computer, outside of the game.</summary>
[Kept("The device is the same in every run.")]
public static unsafe class Device
{
    /// <summary>The player's language as two or three letters, such as "ru"; "en" without a window.</summary>
    public static string Language { get; internal set; } = "en";

    static bool hasWindow;

    /// <summary>Shows a page in the player's browser. Only a game in a window does so.</summary>
    public static void OpenPage(string address)
    {
        if (!address.StartsWith("https://", StringComparison.OrdinalIgnoreCase)) Log.Error($"\"{address}\" is no safe address.");
        else if (hasWindow && !SDL_OpenURL(address)) Log.Error($"{address} can't be opened: {SDL_GetError()}");
    }

    /// <summary>The text in the system's clipboard.</summary>
    public static string Clipboard
    {
        get;
        set
        {
            field = value;
            if (hasWindow && !SDL_SetClipboardText(value)) Log.Error($"Nothing could be copied: {SDL_GetError()}");
        }
    } = "";

    internal static void Ask()
    {
        hasWindow = true;
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null) return;
        if (count > 0 && locales[0]->language != null) Language = new string((sbyte*)locales[0]->language);
        SDL_free(locales);
    }
}
