namespace Spares.Framework;

/// <summary>Keeps a part of the interface out of notches and round corners.</summary>
public sealed class SafeAreaContainer : Component
{
    /// <summary>Whether the part may reach the screen's left and right edges.</summary>
    public bool ignoreX { get; init; }

    /// <summary>Whether the part may reach the screen's upper and lower edges.</summary>
    public bool ignoreY { get; init; }

    /// <summary>The safe area in the world, as the main camera shows it.</summary>
    public static Box World =>
        GetScreen.FindCamera() is var camera ? new(camera.ToWorld(Screen.SafeArea.Min), camera.ToWorld(Screen.SafeArea.Max)) : default;

    protected override void OnEnable()
    {
        Screen.Resized += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Screen.Resized -= Refresh;

    void Refresh() => Refresh(Node.Frame, ignoreX, ignoreY);

    public static void Refresh(Frame rect, bool IgnoreX, bool IgnoreY)
    {
        Vector2 min = Screen.SafeArea.Min / Screen.Size, max = Screen.SafeArea.Max / Screen.Size;
        rect.AnchorMin = new(IgnoreX ? 0 : min.X, IgnoreY ? 0 : min.Y);
        rect.AnchorMax = new(IgnoreX ? 1 : max.X, IgnoreY ? 1 : max.Y);
    }
}
