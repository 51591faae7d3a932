namespace Game.MiniGames.Pool.Sauna.Wishes;

/// <summary>The base of everything that the doll can wish for.</summary>
abstract class Task
{
    /// <summary>The doll's pose while she waits.</summary>
    public required SaunaAnimationState AnimationOnCall { get; init; }

    public event Action? OnCompleted;

    /// <summary>The picture in the thought cloud.</summary>
    public abstract EmojiReactionData EmojiReaction { get; }

    /// <summary>Whether the wish makes sense now.</summary>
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
