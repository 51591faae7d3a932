using System.Text.Json;

namespace Game.Characters.Emoji;

/// <summary>What one speaker says at once.</summary>
public sealed record DialoguePhrase(int OpponentIndex, EmojiReactionData[] Phrase);

/// <summary>A conversation in pictures.</summary>
public sealed class EmojiDialogueData(params DialoguePhrase[] phrases)
{
    static readonly Lazy<IReadOnlyList<string[]>> texts = new(() => JsonSerializer.Deserialize<List<string[]>>(Assets.ReadText("data/dialogues.json"))!);

    /// <summary>All small talk of the house, from <c>data/dialogues.json</c>: two speakers take turns.</summary>
    public static IReadOnlyList<EmojiDialogueData> LoadAll() => [.. texts.Value.Select(lines => new EmojiDialogueData([.. lines.Select(Read)]))];

    public static EmojiDialogueData LoadAny() => texts.Value.Count > 0 ? new([.. Chance.Pick(texts.Value).Select(Read)]) : new();

    public int PhrasesCount => phrases.Length;

    public DialoguePhrase GetDialoguePhrase(int index) => phrases[index];

    static DialoguePhrase Read(string line, int number) =>
        new(number % 2, [.. EmojiLoader.GetEmojiReactions([.. line.Split(' ').Select(EmojiLoader.Find)])]);
}
