namespace Ovra;

/// <summary>Its node is gone some seconds of game time after it has come on stage.</summary>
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
