/*
 * Names the states that AvatarSkeletalStateController's table maps to animations, with explicit
 * numbers, so reordering the names changes no value.
 */
namespace Common.Kit.Characters;

/// <summary>What dolls do as visitors and in the pool.</summary>
public enum AvatarState
{
    /// <summary>
    /// None is the enum's default value and has no animation in that table.
    /// </summary>
    None = 0, Idle = 1, Walk = 2, Joy = 3, GetItem = 4, WalkWithBox = 5,
    IdlePool = 6, JumpInPool = 7, PoolGymnastic0 = 8, PoolGymnastic1 = 9, PoolGymnastic2 = 10, PoolGymnastic3 = 11, PoolGymnastic4 = 12,
    PoolSwim = 13,
    SitChair = 14, SitHappy = 15, PoolBall1 = 16, PoolBall2 = 17, PoolHappy = 18, PoolSad = 19, PoolForwardMovement = 20,
    PoolBackMovement = 21,
    Dancing1 = 100, Dancing2 = 101, Dancing3 = 102,
}
