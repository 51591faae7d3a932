namespace Game.MiniGames.Pool.Aerobics;

/// <summary>A place in the water: it bubbles there, and then a large bubble rises.</summary>
sealed class GestureSpawner(GestureSystem producer, Particles particle) : Component
{
    const float DelayForSpawn = 2, Height = -0.2f;

    Routine? spawning;

    public bool IsActive { get; private set; }

    public void ActivateSpawner(float timeMultiplier)
    {
        if (IsActive) throw new InvalidOperationException("You can't activate Gesture Spawner which is active");
        IsActive = true;
        particle.Play();
        spawning = Run(Spawn(DelayForSpawn / timeMultiplier));
    }

    IEnumerator Spawn(float delay)
    {
        yield return Wait.Seconds(delay);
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

/// <summary>Lets one or two places bubble every three seconds, and sooner towards the end of a stage.</summary>
sealed class GesturesSpawnersController(GestureSpawner[] spawners, StageClock clock) : Component
{
    const float DelayForSpawnerActivation = 3;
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
            yield return Wait.Seconds(DelayForSpawnerActivation / clock.TimeMultiplier);
            for (var count = Chance.Range(1, MaxTogetherSpawns + 1); count > 0; count--)
            {
                GestureSpawner[] free = [.. spawners.Where(spawner => !spawner.IsActive)];
                if (free.Length > 0) Chance.Pick(free).ActivateSpawner(clock.TimeMultiplier);
            }
        }
    }
}
