namespace Engine.Hosts;

/// <summary>
/// Makes one finger of all mouse buttons: small hands press any of them, often two at once. The left one decides, so that another one that
/// a hand rests on neither ends its drags nor swallows its clicks.
/// </summary>
sealed class MouseButtons
{
    const int Left = 1;

    readonly HashSet<int> down = [];

    /// <summary>
    /// True from when the pressed mouse goes over to another program until a release is reported. That program may get the release, and
    /// then the next press isn't reported either.
    /// </summary>
    public bool AreUnsure { get; private set; }

    public bool AreDown => down.Count > 0;

    public bool IsDown(int button) => down.Contains(button);

    /// <summary>Returns whether the finger comes down with this button.</summary>
    public bool Press(int button)
    {
        down.Add(button);
        return button == Left || down.Count == 1;
    }

    /// <summary>Returns whether the finger leaves with this button.</summary>
    public bool Release(int button)
    {
        AreUnsure = false;
        return down.Remove(button) && !down.Contains(Left);
    }

    public void Doubt() => AreUnsure |= AreDown;

    public void Forget() => down.Clear();
}
