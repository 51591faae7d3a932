namespace Engine.Skeletons;

public sealed partial class Skeleton
{
    /// <summary>Raised with the name of each named moment that an animation reaches.</summary>
    public event Action<string>? Moment;

    /// <summary>
    /// Raised when a looping animation comes to its end, before it starts anew or makes way for the next one in the queue.
    /// </summary>
    public event Action<Track>? LoopEnded;

    /// <summary>Raised when an animation that doesn't loop comes to its end; its last pose stays.</summary>
    public event Action<Track>? Ended;

    public Track Play(string animation, bool? loop = null, float mix = 0.15f, float speed = 1) => Play(0, animation, loop, mix, speed);

    /// <summary>Replaces what the track plays, and forgets its queue.</summary>
    /// <param name="track">Higher tracks lie over lower ones, bone by bone.</param>
    /// <param name="loop">null: as the animation was made.</param>
    /// <param name="mix">The seconds in which the old animation turns into the new one.</param>
    public Track Play(int track, string animation, bool? loop = null, float mix = 0.15f, float speed = 1)
    {
        poseIsOld = true;
        return playback.Play(NewTrack(track, animation, loop, mix, speed));
    }

    /// <summary>Plays an animation after everything before it in the queue. A loop ends its present round first.</summary>
    public Track Queue(int track, string animation, bool? loop = null, float mix = 0.15f, float speed = 1)
    {
        poseIsOld = true;
        return playback.Queue(NewTrack(track, animation, loop, mix, speed));
    }

    public void Clear(int track, float mix = 0.15f)
    {
        poseIsOld = true;
        playback.Clear(track, mix);
    }

    /// <summary>The animation that the track plays now, or null.</summary>
    public Track? Playing(int track = 0) => playback[track] is { Playing: not null } playing ? playing : null;

    Track NewTrack(int number, string name, bool? loop, float mix, float speed)
    {
        var animation = Data.Find(name, View);
        return new(number, animation, loop ?? animation.Loops, mix, speed);
    }

    /// <summary>
    /// Reports an error if the present view lacks the track's animation, which then moves nothing, but lasts as long as in the other view.
    /// </summary>
    internal void CheckView(Track track)
    {
        if (track.CheckedIn == view) return;
        track.CheckedIn = view;
        if (!view.Animations.ContainsKey(track.Animation))
            Log.Error($"{this}: the view \"{View}\" has no animation \"{track.Animation}\".");
    }

    internal void Report(string moment) => Guard.Call(() => Moment?.Invoke(moment), $"{this}, moment {moment}");

    internal void ReportEnd(Track track) =>
        Guard.Call(() => (track.Loop ? LoopEnded : Ended)?.Invoke(track), $"{this}, end of {track.Animation}");
}
