namespace Common.Kit.Characters;

/// <summary>Plays a figure's animations by name, and calls back once when one of them has come to its end.</summary>
public sealed class AnimationControllerBase(Skeleton skeleton) : Component
{
    readonly Dictionary<string, Action> completeCallBacks = [], eventCallBacks = [];
    readonly Dictionary<int, float> pausedTracks = [];

    public Skeleton SkeletonAnimation => skeleton;

    public string? CurrentAnimation => GetCurrenAnimationByTrackIndex(0);

    public string? GetCurrenAnimationByTrackIndex(int trackIndex) => skeleton.Playing(trackIndex)?.Animation;

    /// <summary>Plays an animation. One that plays already goes on, unless <paramref name="breakIfCurrent"/> restarts it.</summary>
    /// <param name="randomFrame">The animation begins at a random frame, so that several figures do not move in step.</param>
    public void SetAnimation(string animation, bool loop, Action? callBack = null, int trackIndex = 0, bool randomFrame = false,
        float timeScale = 1, bool breakIfCurrent = false)
    {
        RemoveCurrentAnimationCompleteCallback(trackIndex);
        var isPlaying = skeleton.Playing(trackIndex) is { IsOver: false } current && current.Animation == animation;
        if (breakIfCurrent || !isPlaying)
        {
            var track = skeleton.Play(trackIndex, animation, loop);
            SetTrackTimescale(timeScale, trackIndex);
            if (randomFrame) track.Time = Chance.Range(0, track.Duration);
        }
        if (callBack != null) SetAnimationCompleteCallback(animation, callBack);
    }

    /// <summary>
    /// Plays the animations one after the other. Speed, looping and callback belong to the last one; a loop calls back after its first
    /// round.
    /// </summary>
    public void SetAnimations(IReadOnlyList<string> animations, Action? callback = null, float timeScale = 1, bool lastInLoop = false)
    {
        if (animations.Count == 1) SetAnimation(animations[0], lastInLoop, callback, timeScale: timeScale);
        else SetAnimation(animations[0], loop: false, () => SetAnimations([.. animations.Skip(1)], callback, timeScale, lastInLoop));
    }

    public void AddAnimation(string animation, bool loop, int trackIndex = 0, Action? callBack = null)
    {
        skeleton.Queue(trackIndex, animation, loop);
        if (callBack != null) SetAnimationCompleteCallback(animation, callBack);
    }

    public void SetEmptyAnimation(float mixDuration, int trackIndex = 0) => skeleton.Clear(trackIndex, mixDuration);

    public void ClearTrackIndex(int trackIndex) => skeleton.Clear(trackIndex, mix: 0);

    /// <param name="duration">Where the animation begins, as a share of its length (0 to 1).</param>
    public void SetAnimationWithDuration(string animation, bool loop, float duration, Action? callBack = null)
    {
        var track = skeleton.Play(animation, loop);
        track.Time = track.Duration * duration;
        if (callBack != null) SetAnimationCompleteCallback(animation, callBack);
    }

    public void SetAnimationCompleteCallback(string animation, Action callback) => completeCallBacks[animation] = callback;

    public void RemoveAnimationCompleteCallback(string animation) => completeCallBacks.Remove(animation);

    public void RemoveCurrentAnimationCompleteCallback(int trackIndex = 0)
    {
        if (GetCurrenAnimationByTrackIndex(trackIndex) is { } current) RemoveAnimationCompleteCallback(current);
    }

    public void SetCallBackToEvent(string eventName, Action callback) => eventCallBacks[eventName] = callback;

    public void PauseTrack(int track, bool pause)
    {
        if (skeleton.Playing(track) is not { } playing) return;
        if (pause && playing.Speed != 0) pausedTracks[track] = playing.Speed;
        playing.Speed = pause ? 0 : pausedTracks.Remove(track, out var before) ? before : 1;
    }

    /// <summary>Sets the track's speed. A paused track goes on with it at once.</summary>
    public void SetTrackTimescale(float value, int track)
    {
        if (pausedTracks.ContainsKey(track)) pausedTracks[track] = value;
        if (skeleton.Playing(track) is { } playing) playing.Speed = value;
    }

    /// <summary>Returns the animation's length in seconds. If the figure lacks it, returns 0 and logs an error.</summary>
    public float GetAnimationDuration(string animation)
    {
        if (skeleton.Data.Views.Any(view => skeleton.Data.Has(animation, view)))
            return skeleton.Data.Find(animation, skeleton.View).Duration;
        Log.Error($"{this} does not have the required animation: {animation}");
        return 0;
    }

    /// <summary>
    /// Returns the time of a named moment, in seconds from the beginning of the first animation that has it. If none has it, returns 0 and
    /// logs that.
    /// </summary>
    public float GetAnimationEventTime(string eventName)
    {
        foreach (var animation in skeleton.Data.AnimationsOf(skeleton.View))
            foreach (var moment in animation.Moments)
                if (moment.Name == eventName) return moment.Time;
        Log.Error($"{this} does not have the required event: {eventName}");
        return 0;
    }

    protected override void OnCreate()
    {
        skeleton.Ended += Complete;
        skeleton.LoopEnded += Complete;
        skeleton.Moment += Handle;
    }

    protected override void OnDisable() => completeCallBacks.Clear();

    protected override void OnDestroy()
    {
        skeleton.Ended -= Complete;
        skeleton.LoopEnded -= Complete;
        skeleton.Moment -= Handle;
    }

    /// <summary>The callback is removed before it is called, because it may start the same animation again.</summary>
    void Complete(Track track)
    {
        if (completeCallBacks.Remove(track.Animation, out var callback)) callback();
    }

    void Handle(string moment)
    {
        if (eventCallBacks.TryGetValue(moment, out var callback)) callback();
    }
}
