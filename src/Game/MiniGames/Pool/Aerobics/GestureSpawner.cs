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

/// <summary>Lets one or two places bubble at a time, always at the same pace.</summary>
sealed class GesturesSpawnersController(GestureSpawner[] spawners) : Component
{
    const float DelayForSpawnerActivation = 2.4f;
    const int MaxTogetherSpawns = 2;

    Routine? routine;

    public void Activate()
    {
        routine?.Stop();
        routine = Run(Spawn());
    }

    public void DisableSpawners()
    {
        routine?.Stop();
        foreach (var spawner in spawners) if (spawner.IsActive) spawner.Disable();
    }

    IEnumerator Spawn()
    {
        while (true)
        {
            yield return Wait.Seconds(DelayForSpawnerActivation);
            for (var count = Chance.Range(1, MaxTogetherSpawns + 1); count > 0; count--)
            {
                GestureSpawner[] free = [.. spawners.Where(spawner => !spawner.IsActive)];
                if (free.Length > 0) Chance.Pick(free).ActivateSpawner();
            }
        }
    }
}
