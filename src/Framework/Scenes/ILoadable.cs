namespace Ovra;

/// <summary>
/// Content that must be loaded before the next scene appears. The scene loader runs its routine while the screen is covered.
/// </summary>
public interface ILoadable : IEnumerable, IDisposable
{
    string identifier { get; }

    bool isDone { get; }

    /// <summary>The loaded share, 0 to 1.</summary>
    float progress { get; }

    /// <summary>The loaded and the whole size, such as "1.5/3.25 Mb"; empty when there is nothing to show.</summary>
    string GetProgressBytesString();
}
