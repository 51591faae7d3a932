namespace Game.MiniGames.Pool.Sauna.Wishes;

/// <summary>Lets the doll make one wish after the other, with pauses in between. A wish stays until it is fulfilled.</summary>
sealed class TaskManager(Avatar avatar, AvatarAnimationsController animationsController, params Task[] tasks) : Component
{
    const float DelayForUpdateTask = 5;

    /// <summary>Called when the doll has got what she wished for.</summary>
    public event Action? OnTaskCompleted;

    /// <summary>Called when the doll has made a wish.</summary>
    public event Action<Task>? OnTaskCalled;

    /// <summary>The present wish; null while there is none.</summary>
    public Task? CurrentTask { get; private set; }

    protected override void OnStart() => Run(MakeWish());

    IEnumerator MakeWish()
    {
        Task? next = null;
        while (next == null)
        {
            yield return Wait.Seconds(DelayForUpdateTask);
            Task[] shuffled = [.. tasks];
            Chance.Shuffle(shuffled);
            next = Array.Find(shuffled, task => task.IsCanCallTask);
        }
        CurrentTask = next;
        next.OnCompleted += Rejoice;
        next.Activate();
        avatar.WishCloud.Show([next.EmojiReaction]);
        AudioController.PlaySound("wish");
        animationsController.ActivateTaskAnimation(next.AnimationOnCall);
        OnTaskCalled?.Invoke(next);
    }

    /// <summary>Ends the wishes, because the game is over.</summary>
    public void Finish()
    {
        StopRoutines();
        if (CurrentTask != null) CurrentTask.OnCompleted -= Rejoice;
        avatar.WishCloud.Hide();
    }

    void Rejoice()
    {
        var met = CurrentTask!;
        met.OnCompleted -= Rejoice;
        CurrentTask = null;
        ExclamationPlayer.Play(Chance.Range(0f, 1f) < 0.5f ? ExclamationType.SATISFIED : ExclamationType.DELIGHT);
        avatar.WishCloud.Hide();
        Run(MakeWish());
        animationsController.ActivateTaskCompleteReaction(met.AnimationOnCall);
        OnTaskCompleted?.Invoke();
    }
}
