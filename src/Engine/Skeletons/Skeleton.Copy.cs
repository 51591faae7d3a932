/*
 * Copies a skeleton: the twin shares its data and view, then takes over worn names and each
 * track's current animation.
 */
namespace Engine.Skeletons;

public sealed partial class Skeleton
{
    protected internal override Component MakeTwin() => new Skeleton(Data, View);

    protected internal override void OnCopied(Component original)
    {
        var other = (Skeleton)original;
        foreach (var part in Data.DefaultSkin.Keys) Wear(part, other.Worn(part));
        // Mix 0 skips the blend, so the twin starts at the copied time in full pose.
        for (var i = 0; i < other.playback.Count; i++)
            if (other.Playing(i) is { } track) Play(i, track.Animation, track.Loop, mix: 0, track.Speed).Time = track.Time;
        poseIsOld = true;
    }
}
