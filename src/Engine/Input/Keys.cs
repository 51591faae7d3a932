using System.Text;

namespace Engine.Input;

public enum Key
{
    None, Escape, Enter, Space, Tab, Backspace, Delete, Shift, Control, Left, Right, Up, Down, Home, End,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
}

/// <summary>The keyboard, frame by frame.</summary>
public static class Keys
{
    static readonly HashSet<Key> down = [], wentDown = [];
    static StringBuilder TypedNow => field ??= new();

    /// <summary>The text that was typed in this frame.</summary>
    public static string Typed => TypedNow.ToString();

    public static bool IsDown(Key key) => down.Contains(key);

    public static bool WentDown(Key key) => wentDown.Contains(key);

    /// <summary>The tilt of the device, -1 to 1 on both axes. The arrow keys stand for it.</summary>
    public static Vector2 Tilt => new(Axis(Key.Left, Key.Right), Axis(Key.Down, Key.Up));

    static float Axis(Key less, Key more) => (IsDown(more) ? 1 : 0) - (IsDown(less) ? 1 : 0);

    internal static void Press(Key key)
    {
        if (down.Add(key)) wentDown.Add(key);
    }

    internal static void Release(Key key) => down.Remove(key);

    internal static void Type(string text) => TypedNow.Append(text);

    internal static void EndFrame()
    {
        wentDown.Clear();
        TypedNow.Clear();
    }
}
