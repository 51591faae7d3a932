namespace Common.Kit.Locks;

/// <summary>The ways to open an option.</summary>
public enum LockType
{
    Free = 1,

    /// <summary>The option is opened for good by buying it.</summary>
    Paid = 2,

    /// <summary>The option is opened by winning its sidekick, or by buying it.</summary>
    SidekickPaid = 4,

    /// <summary>The option is opened only by winning its sidekick.</summary>
    SidekickLockedVip = 8,
}
