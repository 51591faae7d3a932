namespace Ovra;

/// <summary>
/// Shows the progress of the next scene. The display follows the real progress smoothly, and faster the farther it is behind, so that it is
/// full while the cover can still be seen.
/// </summary>
public abstract class LoadingDisplay : Component
{
    const float FullInSeconds = 0.5f, Swiftness = 12;

    float goal, shown;

    /// <summary>Displays a progress from 0 to 1.</summary>
    protected abstract void Show(float progress);

    protected override void OnEnable()
    {
        (goal, shown) = (0, 0);
        Show(0);
        SceneLoaderBase.OnLoadProgressChange += SetGoal;
    }

    protected override void OnDisable() => SceneLoaderBase.OnLoadProgressChange -= SetGoal;

    protected override void OnUpdate()
    {
        if (shown >= goal) return;
        shown = Math.Min(goal, shown + (goal - shown) * (1 - MathF.Exp(-Swiftness * Time.RealDelta)) + Time.RealDelta / FullInSeconds);
        Show(shown);
    }

    void SetGoal(float progress) => goal = progress;
}
