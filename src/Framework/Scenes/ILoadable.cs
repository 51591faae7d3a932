namespace Ovra;

/// <summary>
/// Something that must be there before the next scene may appear. The scene loader runs its routine while the screen is covered.
/// </summary>
public interface ILoadable : IEnumerable, IDisposable
{
    string identifier { get; }

    bool isDone { get; }

    /// <summary>0 to 1.</summary>
    float progress { get; }

    /// <summary>How much of how much, such as "1.5/3.25 Mb"; empty when there is nothing to show.</summary>
    string GetProgressBytesString();
}
