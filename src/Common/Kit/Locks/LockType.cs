namespace Common.Kit.Locks;

/// <summary>What opens an option.</summary>
public enum LockType
{
    Free = 1,

    /// <summary>Opened for good by buying it.</summary>
    Paid = 2,

    /// <summary>Opened by winning its sidekick, or by buying it.</summary>
    SidekickPaid = 4,

    /// <summary>Opened only by winning its sidekick.</summary>
    SidekickLockedVip = 8,
}
