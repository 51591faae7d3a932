namespace Common.Infrastructure;

/// <summary>Starts the services that the first picture doesn't need, half a second later.</summary>
public sealed class InitExternalServices : Component
{
    const float Delay = 0.5f;

    protected override void OnStart()
    {
        Node.SetParent(World.Persistent);
        Run(Start());
    }

    static IEnumerator Start()
    {
        yield return Wait.Seconds(Delay);
        AnalyticsManager.LogStartApplication();
    }
}
