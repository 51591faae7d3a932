using System.Text.RegularExpressions;

namespace Walks;

/// <summary>A text that the player sees.</summary>
/// <param name="Place">Its area on the screen, in pixels from the lower left corner.</param>
/// <param name="Fault">Why it can't be read, or "".</param>
public sealed record SeenText(Label Label, Box Place, string Fault)
{
    public override string ToString() => $"\"{Label.Text}\"{(Fault == "" ? "" : ": " + Fault)}";
}

/// <summary>
/// Finds texts that a player can't read: missing, in another language, too small, cut off, on top of others, or larger than their place.
/// </summary>
public static partial class TextCheck
{
    /// <summary>The least height of a capital, on a screen with 720 lines.</summary>
    const float SmallestCapital = 10;

    const float CapitalShare = 0.7f;

    /// <summary>The name of the game, which is the same in every language.</summary>
    const string GameName = "Sparkle Tower";

    static Box Edge => new(Vector2.Zero, Screen.Size);

    /// <summary>Matches two letters in a row, so that "x2" is no text to check, and the mark of a missing text.</summary>
    [GeneratedRegex(@"\p{L}{2}|####")]
    private static partial Regex Word();

    /// <summary>All visible texts, except for numbers.</summary>
    public static IReadOnlyList<SeenText> Look()
    {
        var labels = (from root in (Node?[])[World.Scene?.Root, World.Persistent]
                      from label in root?.AllBelow<Label>(inactiveToo: false) ?? []
                      where label is { Enabled: true, Tint.A: > 0 } && Word().IsMatch(label.Text)
                      let place = PlaceOf(label)
                      where place.Height > 1 && Edge.Contains(place.Center)
                      select (Label: label, Place: place)).ToArray();
        return [.. labels.Select(seen => new SeenText(seen.Label, seen.Place, string.Join(", ", Faults(seen.Label, seen.Place,
            labels.Where(other => CanvasOf(other.Label) == CanvasOf(seen.Label)).Select(other => other.Place)))))];
    }

    /// <summary>The nearest canvas around a label. A panel has one of its own, and may cover others.</summary>
    static Canvas? CanvasOf(Label label) => label.Node.GetInParents<Canvas>();

    static Box PlaceOf(Label label) => label.TextArea.Transform(label.Node.ToWorld * Interface.ToScreen(label.Node));

    static IEnumerable<string> Faults(Label label, Box place, IEnumerable<Box> beside)
    {
        var (size, room) = (label.TextSize, label.Frame.Area.Size);
        if (label.Text.Contains(LocalizationText.empty)) yield return "missing";
        if (Languages.GetLanguage() == Languages.Language.Russian && label.Text.Replace(GameName, "").Any(char.IsAsciiLetter))
            yield return "not translated";
        if (size.X > room.X + 1 || size.Y > room.Y + 1)
            yield return FormattableString.Invariant($"{size.X:0} x {size.Y:0} in a frame of {room.X:0} x {room.Y:0}");
        var isInRing = label.Node.GetInParents<CircularList>() != null; // things at the sides are smaller there
        var capital = label.LetterSize * CapitalShare * place.Size.X / size.X * 720 / Screen.Height;
        if (!isInRing && capital < SmallestCapital) yield return FormattableString.Invariant($"letters only {capital:0} pixels high");
        var isFixed = !isInRing && CanvasOf(label) is { InWorld: false } && label.Node.GetInParents<ScrollView>() == null;
        if (isFixed && Edge.Join(place) != Edge) yield return "beyond the screen";
        if (beside.Count(place.Overlaps) > 1) yield return "on other words";
    }
}
