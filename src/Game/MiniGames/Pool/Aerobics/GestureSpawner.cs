/*
 * Announces a bubble with particles, waits 1.2 seconds and then lets the GestureSystem produce it
 * slightly below this place. IsActive covers just this wait, so the place is free again as soon as
 * the bubble is there.
 */
namespace Game.MiniGames.Pool.Aerobics;

/// <summary>A place in the water where small bubbles come up, and then a large one.</summary>
sealed class GestureSpawner(GestureSystem producer, Particles particle) : Component
{
    const float DelayForSpawn = 1.2f, Height = -0.2f;

    Routine? spawning;

    public bool IsActive { get; private set; }

    public void ActivateSpawner()
    {
        if (IsActive) throw new InvalidOperationException("You can't activate Gesture Spawner which is active");
        IsActive = true;
        particle.Play();
        spawning = Run(Spawn());
    }

    IEnumerator Spawn()
    {
        yield return Wait.Seconds(DelayForSpawn);
        producer.Produce(Node.WorldPosition + new Vector2(0, Height));
        ResetState();
    }

    /// <summary>
    /// Cancels an announced bubble before it is produced.
    /// </summary>
    public void Disable()
    {
        spawning?.Stop();
        ResetState();
    }

    void ResetState()
    {
        particle.Stop();
        IsActive = false;
    }
}
