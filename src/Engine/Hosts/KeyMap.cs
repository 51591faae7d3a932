/*
 * Builds one table when the class is first used, partly by hand and partly by matching enum names,
 * and answers lookups from it.
 */
using SDL;

namespace Engine.Hosts;

/// <summary>Maps the system's key codes to <see cref="Key"/>, by their place on the keyboard.</summary>
static class KeyMap
{
    static readonly Dictionary<SDL_Scancode, Key> keys = Make();

    /// <summary>
    /// A code that isn't in the table gives the zero value of Key, not an exception.
    /// </summary>
    public static Key Find(SDL_Scancode code) => keys.GetValueOrDefault(code);

    static Dictionary<SDL_Scancode, Key> Make()
    {
        // SDL has no codes named ENTER, SHIFT or CONTROL, so the loop below can't find these.
        var keys = new Dictionary<SDL_Scancode, Key>
        {
            [SDL_Scancode.SDL_SCANCODE_RETURN] = Key.Enter, [SDL_Scancode.SDL_SCANCODE_KP_ENTER] = Key.Enter,
            [SDL_Scancode.SDL_SCANCODE_LSHIFT] = Key.Shift, [SDL_Scancode.SDL_SCANCODE_RSHIFT] = Key.Shift,
            [SDL_Scancode.SDL_SCANCODE_LCTRL] = Key.Control, [SDL_Scancode.SDL_SCANCODE_RCTRL] = Key.Control,
            [SDL_Scancode.SDL_SCANCODE_AC_BACK] = Key.Escape,
        };
        foreach (var key in Enum.GetValues<Key>())
        {
            // SDL's names have capitals and bare digits: D0 becomes "0", Escape "ESCAPE".
            var name = key is >= Key.D0 and <= Key.D9 ? key.ToString()[1..] : key.ToString().ToUpperInvariant();
            // A key without a code of that name is skipped.
            if (Enum.TryParse<SDL_Scancode>("SDL_SCANCODE_" + name, out var code)) keys[code] = key;
        }
        return keys;
    }
}
