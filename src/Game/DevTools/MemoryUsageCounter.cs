/*
 * Rewrites the label twice per real second from a routine that starts when the component is
 * enabled and stops when it is disabled.
 */
using System.Globalization;

namespace Game.DevTools;

/// <summary>Megabytes in use by the game's objects, and by the whole program.</summary>
sealed class MemoryUsageCounter : Component
{
    const float UpdateRate = 0.5f;

    public required Label Text { get; init; }

    protected override void OnEnable() => Run(Count());

    protected override void OnDisable() => StopRoutines();

    IEnumerator Count()
    {
        while (true)
        {
            // False forces no collection, so dead objects not yet collected are counted.
            Text.Text = $"{Megabytes(GC.GetTotalMemory(false))} // {Megabytes(Environment.WorkingSet)}";
            yield return Wait.RealSeconds(UpdateRate);
        }
    }

    static string Megabytes(long bytes) => (bytes / 1024f / 1024f).ToString("0.00", CultureInfo.InvariantCulture);
}
