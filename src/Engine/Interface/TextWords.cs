namespace Engine.Interface;

/// <summary>A piece in one font and of one colour; <see cref="Color"/> is null where the label's own holds.</summary>
readonly record struct TextPiece(Glyphs Glyphs, Font Font, Color? Color);

/// <summary>A part of a text that is never broken, unless it is wider than a line.</summary>
sealed class TextWord
{
    public readonly List<TextPiece> Pieces = [];
    public float Width;
    public bool EndsLine;
}

/// <summary>
/// Cuts a text into shaped words and reads its tags: <c>&lt;color=#FF0000&gt;red&lt;/color&gt;</c> and <c>&lt;b&gt;stressed&lt;/b&gt;</c>.
/// </summary>
static class TextWords
{
    const string OpenColor = "<color=", CloseColor = "</color>", OpenBold = "<b>", CloseBold = "</b>";

    public static List<TextWord> Read(string text, Font font, bool readsTags = true)
    {
        var words = new List<TextWord> { new() };
        var colors = new Stack<Color>();
        var isBold = false;
        var start = 0;
        void Flush(int end)
        {
            if (end <= start) return;
            var letters = isBold ? Font.Black : font;
            var glyphs = letters.Shape(text[start..end]);
            words[^1].Pieces.Add(new(glyphs, letters, colors.TryPeek(out var color) ? color : null));
            words[^1].Width += glyphs.Width;
        }
        for (var i = 0; i < text.Length;)
        {
            var tag = readsTags && text[i] == '<' ? TagAt(text, i) : "";
            if (tag == "" && text[i] is not (' ' or '\n'))
            {
                i++;
                continue;
            }
            Flush(i);
            if (tag is OpenBold or CloseBold) isBold = tag == OpenBold;
            else if (tag == CloseColor) colors.TryPop(out _);
            else if (tag != "") colors.Push(Color.Hex(tag[OpenColor.Length..^1].Trim('"')));
            else
            {
                words[^1].EndsLine = text[i] == '\n';
                words.Add(new());
            }
            start = i += Math.Max(tag.Length, 1);
        }
        Flush(text.Length);
        return words;
    }

    /// <summary>The tag at a place, or an empty string for a "&lt;" that opens no tag and is drawn as text.</summary>
    static string TagAt(string text, int at)
    {
        foreach (var tag in (string[])[CloseColor, OpenBold, CloseBold])
            if (string.CompareOrdinal(text, at, tag, 0, tag.Length) == 0) return tag;
        if (string.CompareOrdinal(text, at, OpenColor, 0, OpenColor.Length) != 0) return "";
        var end = text.IndexOf('>', at);
        return end < 0 ? "" : text[at..(end + 1)];
    }
}
