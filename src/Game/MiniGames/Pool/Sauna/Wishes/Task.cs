namespace Game.MiniGames.Pool.Sauna.Wishes;

/// <summary>Something that the doll can wish for.</summary>
abstract class Task
{
    /// <summary>Her pose while she waits for it.</summary>
    public required SaunaAnimationState AnimationOnCall { get; init; }

    public event Action? OnCompleted;

    /// <summary>What is seen in the thought cloud.</summary>
    public abstract EmojiReactionData EmojiReaction { get; }

    /// <summary>False while the wish would make no sense.</summary>
    public virtual bool IsCanCallTask => true;

    protected abstract void OnActivatedTask();

    protected abstract void OnCompletedTask();

    public void Activate() => OnActivatedTask();

    protected void Complete()
    {
        OnCompletedTask();
        OnCompleted?.Invoke();
    }
}
