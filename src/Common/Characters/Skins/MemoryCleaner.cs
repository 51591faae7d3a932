namespace Common.Characters.Skins;

/// <summary>Gives back the pictures of clothes that nobody wears any more, once for a whole burst of changes.</summary>
public sealed class MemoryCleaner : Component
{
    const float DELAY_FOR_MEMORY_CLEAN = 1;

    static MemoryCleaner? instance;

    Routine? cleanRoutine;

    public static void Clear()
    {
        if (!World.Persistent.IsLive) return;
        instance ??= World.Persistent.Add(nameof(MemoryCleaner)).Add<MemoryCleaner>();
        instance.cleanRoutine?.Stop();
        instance.cleanRoutine = instance.Run(Clean());
    }

    static IEnumerator Clean()
    {
        yield return Wait.Seconds(DELAY_FOR_MEMORY_CLEAN);
        Skeleton.GiveBackTakenOff();
    }
}
