namespace Game.MiniGames.Pool.Aerobics;

/// <summary>
/// Lets the other dolls do their exercises. The child's doll joins in after each right bubble, and after a stage all dance in step.
/// </summary>
sealed class AvatarsExercisesController(AvatarSkeletalStateController player, AvatarSkeletalStateController[] others) : Component
{
    const float PlayerExerciseDuration = 3;
    const int Series = 3;

    static readonly AvatarState[] exercises =
        [AvatarState.PoolGymnastic0, AvatarState.PoolGymnastic2, AvatarState.PoolGymnastic4, AvatarState.PoolGymnastic1,
            AvatarState.PoolGymnastic3];

    AvatarState currentExercise;
    Routine? joining;
    bool isJoining, isDancing;

    public event Action? OnSynchronousAnimationsCompleted;

    IEnumerable<AvatarSkeletalStateController> All => [.. others, player];

    protected override void OnStart() => SetDefault();

    void SetDefault()
    {
        player.ActivateState(AvatarState.Idle);
        currentExercise = Chance.Pick(exercises);
        foreach (var other in others) other.ActivateState(currentExercise);
    }

    public void Join(GestureInteractInfo info)
    {
        if (!info.IsClick(InteractionType.Default) || isJoining || isDancing) return;
        isJoining = true;
        player.ActivateState(currentExercise);
        player.CurrentState!.TrackTime = others[0].CurrentState!.TrackTime;
        joining = Run(StopLater());
    }

    IEnumerator StopLater()
    {
        yield return Wait.Seconds(PlayerExerciseDuration);
        SetDefault();
        isJoining = false;
    }

    public void PlaySynchronousAnimations()
    {
        joining?.Stop();
        (isJoining, isDancing) = (false, true);
        SetLoops(false);
        Dance(0);
    }

    /// <summary>Plays the movements of the dance one after the other, for all dolls in the pace of the child's doll.</summary>
    void Dance(int index)
    {
        if (index == Series)
        {
            SetLoops(true);
            isDancing = false;
            SetDefault();
            OnSynchronousAnimationsCompleted?.Invoke();
            return;
        }
        foreach (var doll in All) doll.ActivateState(exercises[index]);
        var state = player.CurrentState!;
        state.OnComplete += Next;

        void Next()
        {
            state.OnComplete -= Next;
            Dance(index + 1);
        }
    }

    void SetLoops(bool loops)
    {
        foreach (var state in All.SelectMany(doll => doll.GetAllStates())) state.Loop = loops;
    }
}
