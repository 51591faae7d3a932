namespace Common.Kit.Seasons.Kitchen;

/// <summary>One step of a game, and what happens on stage when it begins and ends.</summary>
public sealed class Steps
{
    public event Action? Complete;

    public Action? OnStart { get; init; }
    public Action? OnEnd { get; init; }

    public void OnComplete() => Complete?.Invoke();
}
