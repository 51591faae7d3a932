/*
 * Repeats one step until it is stopped: wait 2.4 seconds, then start one or two spawners that
 * aren't active. Activate restarts the routine, and DisableSpawners ends it and cancels the
 * announcements still running.
 */
namespace Game.MiniGames.Pool.Aerobics;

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
                // Looked up anew in each round, since the spawner just started is no longer free
                // and would throw if activated again.
                GestureSpawner[] free = [.. spawners.Where(spawner => !spawner.IsActive)];
                if (free.Length > 0) Chance.Pick(free).ActivateSpawner();
            }
        }
    }
}
