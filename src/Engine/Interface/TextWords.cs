namespace Engine.Interface;

/// <summary>A piece of one colour; <see cref="Color"/> is null where the label's own holds.</summary>
readonly record struct TextPiece(Glyphs Glyphs, Color? Color);

/// <summary>What is never broken apart, unless it is a line's end.</summary>
sealed class TextWord
{
    public readonly List<TextPiece> Pieces = [];
    public float Width;
    public bool EndsLine;
}

/// <summary>Cuts a text into shaped words and reads its colour tags: <c>&lt;color=#FF0000&gt;red&lt;/color&gt;</c>.</summary>
static class TextWords
{
    const string Open = "<color=", Close = "</color>";

    public static List<TextWord> Read(string text, Font font, bool readsColors = true)
    {
        var words = new List<TextWord> { new() };
        var colors = new Stack<Color>();
        var start = 0;
        void Flush(int end)
        {
            if (end <= start) return;
            var glyphs = font.Shape(text[start..end]);
            words[^1].Pieces.Add(new(glyphs, colors.TryPeek(out var color) ? color : null));
            words[^1].Width += glyphs.Width;
        }
        for (var i = 0; i < text.Length;)
        {
            var tag = readsColors && text[i] == '<' ? TagLength(text, i) : 0;
            if (tag == 0 && text[i] is not (' ' or '\n'))
            {
                i++;
                continue;
            }
            Flush(i);
            if (tag > Close.Length) colors.Push(Color.Hex(text[(i + Open.Length)..(i + tag - 1)].Trim('"')));
            else if (tag > 0) colors.TryPop(out _);
            else
            {
                words[^1].EndsLine = text[i] == '\n';
                words.Add(new());
            }
            start = i += Math.Max(tag, 1);
        }
        Flush(text.Length);
        return words;
    }

    /// <summary>0 for a "&lt;" that opens no tag: it is text like any other.</summary>
    static int TagLength(string text, int at)
    {
        if (string.CompareOrdinal(text, at, Close, 0, Close.Length) == 0) return Close.Length;
        if (string.CompareOrdinal(text, at, Open, 0, Open.Length) != 0) return 0;
        var end = text.IndexOf('>', at);
        return end < 0 ? 0 : end - at + 1;
    }
}
