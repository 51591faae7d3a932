namespace Game.Kit.Panels;

/// <summary>Puts one chosen thing on stage after the other. Of choices that come while it works, only the last one counts.</summary>
sealed class LastChoice(Func<int, Task> put)
{
    int? wanted;

    public int Id { get; private set; }

    /// <summary>False also when the last one failed: then nothing is there to be confirmed.</summary>
    public bool HasAny => wanted != null;

    public bool IsWorking { get; private set; }

    public void Want(int id)
    {
        wanted = id;
        if (!IsWorking) Work().Forget("a choice");
    }

    async Task Work()
    {
        IsWorking = true;
        while (wanted is { } next)
        {
            Id = next;
            try
            {
                await put(next);
                if (wanted == next) break;
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"putting choice {next} on stage");
                if (wanted == next) wanted = null;
            }
        }
        IsWorking = false;
    }
}
