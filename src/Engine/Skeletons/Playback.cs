namespace Engine.Skeletons;

/// <summary>The tracks of one skeleton: what plays, what is queued, and how everything mixes into one pose.</summary>
sealed class Playback(Skeleton skeleton)
{
    /// <summary>The most animations of a track that fade into each other; those replaced still earlier are dropped.</summary>
    const int MostMixed = 4;

    readonly List<Track?> tracks = [];
    readonly List<Queue<Track>> queues = [];

    public int Count => tracks.Count;

    public Track? this[int number] => number < tracks.Count ? tracks[number] : null;

    public Track Play(Track track)
    {
        while (tracks.Count <= track.Number)
        {
            tracks.Add(null);
            queues.Add(new());
        }
        Track[] dropped = [.. queues[track.Number]];
        queues[track.Number].Clear();
        foreach (var waiting in dropped) waiting.Finish(false);
        Start(track);
        foreach (var waiting in dropped) waiting.Release();
        return track;
    }

    public Track Queue(Track track)
    {
        if (this[track.Number] is not { Playing: not null } before || (before.IsOver && queues[track.Number].Count == 0))
            return Play(track);
        queues[track.Number].Enqueue(track);
        return track;
    }

    public void Clear(int number, float mix)
    {
        if (this[number] != null) Play(new(number, null, false, mix, 1));
    }

    /// <summary>
    /// Starts a track's animation. The first one of a skeleton appears at once; on higher tracks an animation fades in over the lower ones.
    /// </summary>
    void Start(Track track)
    {
        var before = tracks[track.Number];
        if (track.Mix > 0 && (before != null || track.Number > 0)) track.From = before ?? new(track.Number, null, false, 0, 1);
        tracks[track.Number] = track;
        before?.Finish(false);
        for (var (mixed, count) = (track, 0); mixed != null; mixed = mixed.From)
            if (++count == MostMixed) mixed.ReleaseFrom();
        before?.Interrupt();
        if (track.Mix <= 0) before?.Release();
    }

    public void Advance(float seconds)
    {
        for (var i = 0; i < tracks.Count; i++)
        {
            if (tracks[i] is not { } track) continue;
            track.Grow(seconds);
            if (track.Playing != null) Advance(track, seconds * track.Speed);
            else if (track.From == null && tracks[i] == track) tracks[i] = null;
        }
    }

    void Advance(Track track, float seconds)
    {
        skeleton.CheckView(track);
        while (!track.IsOver)
        {
            seconds = track.Advance(seconds, skeleton.Report, out var atEnd);
            if (!atEnd || track.IsOver) return;
            if (!track.Loop) track.Finish(true);
            skeleton.ReportEnd(track);
            if (tracks[track.Number] != track) return;
            if (queues[track.Number].TryDequeue(out var next))
            {
                track.Finish(true);
                Start(next);
                Advance(next, track.Speed > 0 ? seconds / track.Speed * next.Speed : 0);
                return;
            }
            if (!track.Loop || track.Duration <= 0) return;
            track.Rewind();
        }
    }

    /// <summary>Continues all tracks after a change of view, with that view's own animations.</summary>
    public void ChangeView(Func<string, Animation> find)
    {
        for (var i = 0; i < tracks.Count; i++)
        {
            for (var track = tracks[i]; track != null; track = track.From) Change(track);
            foreach (var waiting in queues[i]) Change(waiting);
        }

        void Change(Track track)
        {
            if (track.Playing == null) return;
            track.Playing = find(track.Animation);
            track.Time = track.Time;
        }
    }

    public void Pose(SkeletonView view, Span<BoneMove> pose)
    {
        foreach (var track in tracks)
            if (track != null) Pose(track, view, pose);
    }

    /// <param name="pose">The pose of the lower tracks, to which this track is added.</param>
    static void Pose(Track track, SkeletonView view, Span<BoneMove> pose)
    {
        if (track.From == null)
        {
            Apply(track, view, pose);
            return;
        }
        Span<BoneMove> before = stackalloc BoneMove[pose.Length];
        pose.CopyTo(before);
        Pose(track.From, view, before);
        Apply(track, view, pose);
        for (var i = 0; i < pose.Length; i++) pose[i] = BoneMove.Mix(before[i], pose[i], track.Share);
    }

    static void Apply(Track track, SkeletonView view, Span<BoneMove> pose)
    {
        if (track.Playing == null || !view.Owns(track.Playing)) return;
        foreach (var bone in track.Playing.Bones) bone.Apply(track.Time, pose);
    }

    /// <summary>Sets the slots' pictures and their order. They change at once, however long the bones are mixed.</summary>
    public void Dress(SkeletonView view, Span<int> wishes, ref int order, ref string grip)
    {
        foreach (var track in tracks)
        {
            if (track?.Playing is not { } animation || !view.Owns(animation)) continue;
            foreach (var slot in animation.Slots)
                if (slot.At(track.Time) is >= 0 and var wish) wishes[slot.Target] = wish;
            if (animation.Order != null) order = animation.Order.At(track.Time);
            if (animation.Grip != null) grip = animation.Grip;
        }
    }

    public void End()
    {
        foreach (var track in tracks) track?.Finish(false);
        foreach (var queue in queues)
            foreach (var track in queue) track.Finish(false);
    }
}
