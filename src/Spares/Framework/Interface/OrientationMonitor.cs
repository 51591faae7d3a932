/*
 * Follows Screen.Resized only while it has subscribers, and calls them just when IsLandscape
 * differs from the remembered value; a square screen counts as landscape.
 */
namespace Spares.Framework;

/// <summary>Reports when the screen changes between upright and wide.</summary>
public static class OrientationMonitor
{
    static SafeEvent<Action>? changed;
    static bool landscape;

    public static event Action OnOrientationChanged
    {
        add
        {
            if (!changed)
            {
                // Read afresh for the first subscriber, because resizes weren't followed until
                // now.
                landscape = IsLandscape;
                Screen.Resized += Follow;
            }
            changed += value;
        }
        remove
        {
            changed -= value;
            if (!changed) Screen.Resized -= Follow;
        }
    }

    public static bool IsLandscape => Screen.Width >= Screen.Height;

    static void Follow()
    {
        if (landscape == IsLandscape) return;
        landscape = IsLandscape;
        changed.Invoke();
    }
}
