namespace Common.Characters.Emoji;

/// <summary>What one speaker says at once.</summary>
public sealed record DialoguePhrase(int OpponentIndex, EmojiReactionData[] Phrase);

/// <summary>When something is said: between guests who meet, before a master's work, or after it.</summary>
public enum Occasion { Meeting, Greeting, Farewell }

/// <summary>A conversation in pictures.</summary>
public sealed class EmojiDialogueData(params DialoguePhrase[] phrases)
{
    static readonly Lazy<Dictionary<Occasion, List<string[]>>> texts = new(() =>
        Assets.ReadJson<Dictionary<Occasion, List<string[]>>>("data/dialogues.json", []));

    /// <summary>One of the conversations in <c>data/dialogues.json</c>: two speakers take turns, the master first.</summary>
    public static EmojiDialogueData LoadAny(Occasion occasion = Occasion.Meeting) =>
        texts.Value.GetValueOrDefault(occasion) is { Count: > 0 } known ? new([.. Chance.Pick(known).Select(Read)]) : new();

    public int PhrasesCount => phrases.Length;

    public DialoguePhrase GetDialoguePhrase(int index) => phrases[index];

    static DialoguePhrase Read(string line, int number) =>
        new(number % 2, [.. EmojiLoader.GetEmojiReactions([.. line.Split(' ').Select(EmojiLoader.Find)])]);
}
