namespace Game.Reception.Dolls.Dialogs;

/// <summary>A scene between dolls and masters, played step by step.</summary>
public interface IDialog
{
    /// <summary>Plays the next step and returns its seconds.</summary>
    float StartFinalDialog();

    bool IsAllPhrasesSad();

    /// <summary>The announced length in seconds; 0 for scenes that nobody waits for.</summary>
    float GetTime();
}

/// <param name="talk">The phrases, each a row of pictures.</param>
public abstract class ADialog(EmojiDialogueData talk) : IDialog
{
    readonly List<Func<float>> steps = [];
    int next, phrase;

    protected int PhrasesCount => talk.PhrasesCount;

    protected void Add(params Func<float>[] more) => steps.AddRange(more);

    /// <summary>The next phrase; null when all is said.</summary>
    protected EmojiReactionData[]? NextPhrase() => phrase < talk.PhrasesCount ? talk.GetDialoguePhrase(phrase++).Phrase : null;

    /// <summary>Plays the present step again instead of the next one.</summary>
    protected float Again()
    {
        next--;
        return 0;
    }

    public float StartFinalDialog() => steps[next++]();

    public bool IsAllPhrasesSad() => next == steps.Count;

    public virtual float GetTime() => 0;
}
