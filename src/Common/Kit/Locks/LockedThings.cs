namespace Common.Kit.Locks;

/// <summary>
/// Knows the games' things that are locked at first: those of <c>data/sidekicks.json</c>, which the ball machines open, and those of
/// <c>data/paid-things.json</c>, which diamonds open. Both files name a thing by the picture on its button, so that games needn't know
/// about locks.
/// </summary>
static class LockedThings
{
    static readonly Lazy<HashSet<string>> paid = new(() => Assets.ReadJson<HashSet<string>>("data/paid-things.json", []));

    /// <summary>Locks an item if one of the files names it. Items with a lock of their own keep it.</summary>
    public static ChoiceItem Lock(ChoiceItem item)
    {
        if (item.Lock != LockType.Free) return item;
        if (SidekickSystem.FindFor(item.Picture) is { } sidekick)
            return item with
            {
                Lock = sidekick.IsOnlyWon ? LockType.SidekickLockedVip : LockType.SidekickPaid,
                SidekickID = sidekick.ID,
                UniqueID = item.Picture,
            };
        return paid.Value.Contains(item.Picture) ? item with { Lock = LockType.Paid, UniqueID = item.Picture } : item;
    }
}
