/*
 * Ties each AvatarState except None to one named skeleton animation and a loop flag. The
 * constructor walks a static table shared by the dolls and registers one entry per row through the
 * inherited Add, bound to the skeleton it was given.
 */
namespace Common.Kit.Characters;

/// <summary>Makes a doll do what an <see cref="AvatarState"/> says, with the animation that belongs to it.</summary>
public sealed class AvatarSkeletalStateController : SkeletalStateController<AvatarState>
{
    /// <summary>
    /// The numbers in the two names don't always match: PoolBall1 plays "pool_hit_0", Dancing1
    /// plays "dance_0" and SitHappy plays "sit_idle_2". A new state needs a row here to get its
    /// animation from this table.
    /// </summary>
    static readonly (AvatarState State, string Animation, bool Loops)[] doll =
    [
        (AvatarState.Idle, "idle_0", true), (AvatarState.Walk, "walk_0", true), (AvatarState.Joy, "cheer", true),
        (AvatarState.GetItem, "want", false), (AvatarState.WalkWithBox, "carry", true),
        (AvatarState.IdlePool, "pool_idle", true), (AvatarState.JumpInPool, "pool_dive", false), (AvatarState.PoolSwim, "crawl", true),
        (AvatarState.PoolGymnastic0, "pool_gym_0", true), (AvatarState.PoolGymnastic1, "pool_gym_1", true),
        (AvatarState.PoolGymnastic2, "pool_gym_2", true), (AvatarState.PoolGymnastic3, "pool_gym_3", true),
        (AvatarState.PoolGymnastic4, "pool_gym_4", true),
        (AvatarState.SitChair, "sit_idle_0", true), (AvatarState.SitHappy, "sit_idle_2", true),
        (AvatarState.PoolBall1, "pool_hit_0", false), (AvatarState.PoolBall2, "pool_hit_1", false),
        (AvatarState.PoolHappy, "pool_happy", false), (AvatarState.PoolSad, "pool_sad", false),
        (AvatarState.PoolForwardMovement, "pool_forward", true), (AvatarState.PoolBackMovement, "pool_back", true),
        (AvatarState.Dancing1, "dance_0", true), (AvatarState.Dancing2, "dance_1", true), (AvatarState.Dancing3, "dance_2", true),
    ];

    public AvatarSkeletalStateController(Skeleton skeleton)
    {
        // The row's flag goes into Loop, so Walk repeats while JumpInPool is set not to.
        foreach (var (state, animation, loops) in doll) Add(state, new(skeleton, animation) { Loop = loops });
    }
}
