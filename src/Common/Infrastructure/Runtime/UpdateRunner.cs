namespace Common.Infrastructure;

public interface ITickSource : IService
{
    void AddListener(ITickListener listener);
}

/// <summary>Calls objects that are no components once a frame. Those that join or leave during a tick count from the next one on.</summary>
public sealed class UpdateRunner : Component, ITickSource
{
    readonly List<ITickListener> tickListeners = [];

    public void AddListener(ITickListener listener)
    {
        if (!tickListeners.Contains(listener)) tickListeners.Add(listener);
    }

    public void AddListener(params ITickListener[] listenersToAdd)
    {
        foreach (var listener in listenersToAdd) AddListener(listener);
    }

    public void RemoveListener(params ITickListener[] listenersToRemove)
    {
        foreach (var listener in listenersToRemove) tickListeners.Remove(listener);
    }

    protected override void OnUpdate()
    {
        foreach (var listener in tickListeners.ToArray()) listener.Tick(Time.Delta);
    }
}
