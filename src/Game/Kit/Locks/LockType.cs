namespace Game.Kit.Locks;

/// <summary>What opens an option.</summary>
public enum LockType
{
    Free = 1,

    /// <summary>Bought once.</summary>
    Paid = 2,

    /// <summary>Won with its sidekick, or bought.</summary>
    SidekickPaid = 4,

    /// <summary>Only won with its sidekick.</summary>
    SidekickLockedVip = 8,
}
