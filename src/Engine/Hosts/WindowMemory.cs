using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>Opens the window as the last one was closed: in its size, maximised or over the full screen.</summary>
sealed unsafe class WindowMemory
{
    const string Width = "WindowWidth", Height = "WindowHeight", IsMaximised = "WindowIsMaximised", IsFullScreen = "WindowIsFullScreen";

    /// <summary>A system changes a window in several steps, such as first its size and then its state. Only the last one counts.</summary>
    const double SecondsToRest = 0.5;

    double restsAt = double.PositiveInfinity;

    /// <summary>Reads the preferences, which takes longer than all else that <see cref="Open"/> does before the window is there.</summary>
    public static void Prepare() => Preferences.HasKey(Width);

    public static SDL_Window* Open(string title, SDL_WindowFlags flags)
    {
        var display = SDL_GetPrimaryDisplay();
        SDL_Rect free;
        SDL_GetDisplayUsableBounds(display, &free);
        var place = WindowPlace.Find(free, SDL_GetDisplayContentScale(display), Preferences.GetInt(Width), Preferences.GetInt(Height));
        if (Preferences.GetBool(IsMaximised)) flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        if (Preferences.GetBool(IsFullScreen)) flags |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        var wishes = SDL_CreateProperties();
        SDL_SetStringProperty(wishes, SDL_PROP_WINDOW_CREATE_TITLE_STRING, title);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_FLAGS_NUMBER, (long)flags);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_X_NUMBER, place.X);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_Y_NUMBER, place.Y);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_WIDTH_NUMBER, place.Width);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_HEIGHT_NUMBER, place.Height);
        var window = SDL_CreateWindowWithProperties(wishes);
        SDL_DestroyProperties(wishes);
        return window;
    }

    /// <summary>Called when the window changes in any way.</summary>
    public void Notice(double now) => restsAt = now + SecondsToRest;

    /// <summary>Called in each frame.</summary>
    public void Follow(SDL_Window* window, double now)
    {
        if (now < restsAt) return;
        restsAt = double.PositiveInfinity;
        Remember(window);
    }

    public static void Remember(SDL_Window* window)
    {
        var flags = SDL_GetWindowFlags(window);
        if (flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) return;
        var (isMaximised, isFullScreen) =
            (flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED), flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
        Preferences.SetBool(IsFullScreen, isFullScreen);
        if (isFullScreen) return; // some systems don't tell then whether the window is maximised below
        Preferences.SetBool(IsMaximised, isMaximised);
        if (isMaximised) return;
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        Preferences.SetInt(Width, width);
        Preferences.SetInt(Height, height);
    }
}
