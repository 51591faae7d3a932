namespace Ovra;

/// <summary>
/// Shows how far the next scene has come. What it shows glides after the real progress, the faster the farther it is behind: at the end it
/// is full while the cover can still be seen.
/// </summary>
public abstract class LoadingDisplay : Component
{
    const float FullInSeconds = 0.5f, Swiftness = 12;

    float goal, shown;

    /// <summary>0 to 1.</summary>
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
