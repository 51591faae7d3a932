namespace Game.MiniGames.Fashion.Photo;

/// <param name="NeedFront">Whether the pose is shown from the front.</param>
sealed record AnimationPose(string poseAmination, bool NeedFront);

/// <summary>Plays the doll's poses before the camera.</summary>
sealed class PersonAnimationcontroller : Component
{
    static readonly AnimationPose hi = new("wave", true), idle = new("idle_0", true), giggle = new("laugh", true);

    static readonly AnimationPose[] poses =
    [
        new("photo_star", true), new("photo_disco", true), new("photo_cute", true), new("photo_curtsy", true), new("photo_model", false),
        new("photo_plane", true),
    ];

    /// <summary>The ways of standing while the child makes up its mind.</summary>
    static readonly AnimationPose[] _poseAnimations = [idle, new("idle_1", true), new("idle_2", true), new("idle_3", true)];

    readonly List<AnimationPose> usedPoses = [];
    Routine? playing;
    AnimationPose curent = idle;

    public required DollsSkinController controller { get; init; }

    Skeleton Skeleton => controller.Doll;

    protected override void OnPlaced() => Skeleton.LoadAllViews();

    /// <summary>Lets the doll greet, and then stand and wait.</summary>
    public void ShowHiAnimation()
    {
        PlayThenWait(hi);
        ExclamationPlayer.Play(ExclamationType.HI);
    }

    /// <summary>Lets the doll stand about in different ways, until it gets something else to do.</summary>
    public void Init()
    {
        usedPoses.Clear();
        playing?.Stop();
        playing = Run(Routine());

        IEnumerator Routine()
        {
            while (true)
            {
                Play(Chance.Pick(_poseAnimations));
                yield return Wait.Seconds(DurationOf(curent));
            }
        }
    }

    /// <summary>Plays a random pose that wasn't used yet. After the last one, all can be used again.</summary>
    public void SetPoseState()
    {
        if (usedPoses.Count == poses.Length) usedPoses.RemoveRange(0, usedPoses.Count - 1);
        var pose = Chance.Pick([.. poses.Except(usedPoses)]);
        usedPoses.Add(pose);
        playing?.Stop();
        Play(pose);
    }

    public void PlayCurentAnimation() => PlayThenWait(curent);

    public void Giggle()
    {
        if (!_poseAnimations.Contains(curent)) return;
        PlayThenWait(giggle);
        ExclamationPlayer.Play(ExclamationType.LAUGH);
    }

    public void Stop()
    {
        playing?.Stop();
        Play(idle);
    }

    /// <summary>Shows a random way of standing for a moment, for developers.</summary>
    public void EditorRandomAnimation()
    {
        playing?.Stop();
        Play(Chance.Pick(_poseAnimations));
        playing = Run(ClearTrak());
    }

    /// <summary>Ends the pose after a moment.</summary>
    public IEnumerator ClearTrak()
    {
        yield return Wait.Seconds(0.1f);
        Skeleton.Clear(0, 0.1f);
    }

    float DurationOf(AnimationPose pose) => Skeleton.Data.Find(pose.poseAmination, Skeleton.View).Duration;

    void Play(AnimationPose pose, bool loop = false)
    {
        curent = pose;
        if (controller.IsFront != pose.NeedFront) controller.Front(pose.NeedFront);
        Skeleton.Play(pose.poseAmination, loop);
    }

    void PlayThenWait(AnimationPose pose)
    {
        playing?.Stop();
        playing = Run(Routine());

        IEnumerator Routine()
        {
            Play(pose);
            yield return Wait.Seconds(DurationOf(pose));
            Play(idle, loop: true);
        }
    }
}
