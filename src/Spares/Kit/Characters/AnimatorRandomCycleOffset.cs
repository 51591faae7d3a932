namespace Spares.Kit.Characters;

/// <summary>Starts a figure's first animation at a random place, so that several figures don't move in step.</summary>
public sealed class AnimatorRandomCycleOffset : Component
{
    protected override void OnStart()
    {
        if (Node.Require<Skeleton>().Playing() is { } track) track.Time = Chance.Range(0, track.Duration);
    }
}
