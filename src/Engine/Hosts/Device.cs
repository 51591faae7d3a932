using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>What the player's computer is set to.</summary>
public static unsafe class Device
{
    /// <summary>Two or three letters, such as "ru"; "en" without a window.</summary>
    public static string Language { get; internal set; } = "en";

    internal static void Ask()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null) return;
        if (count > 0 && locales[0]->language != null) Language = new string((sbyte*)locales[0]->language);
        SDL_free(locales);
    }
}
