namespace Spares.Kit.Characters;

/// <summary>A figure's first animation begins anywhere, so that several of them don't move in step.</summary>
public sealed class AnimatorRandomCycleOffset : Component
{
    protected override void OnStart()
    {
        if (Node.Require<Skeleton>().Playing() is { } track) track.Time = Chance.Range(0, track.Duration);
    }
}
