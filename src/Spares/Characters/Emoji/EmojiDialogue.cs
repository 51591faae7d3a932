namespace Spares.Characters.Emoji;

/// <summary>A speaker in a conversation, and the bubble for its pictures.</summary>
public sealed record DialogueOpponent(int OpponentIndex, EmojiCloud Cloud);

/// <summary>Plays a conversation once while it is enabled. Only the present speaker's bubble is shown.</summary>
public sealed class EmojiDialogue : Component
{
    Routine? dialogue;

    public required EmojiDialogueData DialogueData { get; init; }
    public required DialogueOpponent[] DialogueOpponents { get; init; }
    public float PhraseDelay { get; init; } = 2;

    protected override void OnEnable() => dialogue = Run(Talk());

    protected override void OnDisable()
    {
        dialogue?.Stop();
        HideAll();
    }

    IEnumerator Talk()
    {
        for (var i = 0; i < DialogueData.PhrasesCount; i++)
        {
            var phrase = DialogueData.GetDialoguePhrase(i);
            var speaker = DialogueOpponents.First(opponent => opponent.OpponentIndex == phrase.OpponentIndex);
            foreach (var opponent in DialogueOpponents)
                if (opponent.OpponentIndex != phrase.OpponentIndex) opponent.Cloud.Hide();
            speaker.Cloud.Show(phrase.Phrase);
            yield return Wait.Seconds(PhraseDelay);
        }
        HideAll();
    }

    void HideAll()
    {
        foreach (var opponent in DialogueOpponents) opponent.Cloud.Hide();
    }
}
