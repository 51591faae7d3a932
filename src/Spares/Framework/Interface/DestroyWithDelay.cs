namespace Spares.Framework;

/// <summary>Destroys its node some seconds of game time after the start.</summary>
public sealed class DestroyWithDelay : Component
{
    public float seconds { get; init; } = 3;

    protected override void OnStart() => Run(DestroyLater());

    IEnumerator DestroyLater()
    {
        yield return Wait.Seconds(seconds);
        Node.Destroy();
    }
}
