namespace Engine.Skeletons;

public sealed partial class Skeleton
{
    /// <summary>An animation got to one of its named moments.</summary>
    public event Action<string>? Moment;

    /// <summary>A looping animation came to its end and starts anew, or makes way for the next one in the queue.</summary>
    public event Action<Track>? LoopEnded;

    /// <summary>An animation that does not loop came to its end; its last pose stays.</summary>
    public event Action<Track>? Ended;

    public Track Play(string animation, bool? loop = null, float mix = 0.15f, float speed = 1) => Play(0, animation, loop, mix, speed);

    /// <summary>Replaces what the track plays, and forgets its queue.</summary>
    /// <param name="track">Higher tracks lie over lower ones, bone by bone.</param>
    /// <param name="loop">As the animation was made, unless it is said.</param>
    /// <param name="mix">Seconds in which the old movement turns into the new one.</param>
    public Track Play(int track, string animation, bool? loop = null, float mix = 0.15f, float speed = 1)
    {
        poseIsOld = true;
        return playback.Play(NewTrack(track, animation, loop, mix, speed));
    }

    /// <summary>Follows when everything before it has come to its end; a loop ends its round first.</summary>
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

    /// <summary>What the track plays now, if anything.</summary>
    public Track? Playing(int track = 0) => playback[track] is { Playing: not null } playing ? playing : null;

    Track NewTrack(int number, string name, bool? loop, float mix, float speed)
    {
        var animation = Data.Find(name, View);
        return new(number, animation, loop ?? animation.Loops, mix, speed);
    }

    /// <summary>An animation that only another view has lasts as long as there, but moves nothing.</summary>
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
