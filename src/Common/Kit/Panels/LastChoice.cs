namespace Common.Kit.Panels;

/// <summary>
/// Puts chosen things on stage one after the other. Of several choices that come while one is being put there, only the last counts.
/// </summary>
sealed class LastChoice(Func<int, Task> put)
{
    int? wanted;

    public int Id { get; private set; }

    /// <summary>Whether there is something to confirm: false before the first choice, and after a choice that failed.</summary>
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
