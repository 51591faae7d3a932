namespace Walks;

/// <summary>Reads all texts that stand still on the screen while a game is played, until it is disposed.</summary>
public sealed class LabelReader : IDisposable
{
    const float Interval = 0.3f;

    readonly HeadlessHost host;
    readonly Action<SeenText> read;
    HashSet<(string Text, Box Place)> before = [];
    double next;

    /// <param name="read">Called with each text, also repeatedly with the same one.</param>
    public LabelReader(HeadlessHost host, Action<SeenText> read)
    {
        (this.host, this.read) = (host, read);
        host.Stepped += Look;
    }

    public void Dispose() => host.Stepped -= Look;

    void Look()
    {
        if (World.Scene == null || (Time.RealNow < next && next - Time.RealNow < Interval) || Child.IsScreenCovered) return;
        next = Time.RealNow + Interval;
        if (host.IsMinimised)
        {
            before = []; // what flies stands still meanwhile, but nobody sees it
            return;
        }
        var texts = TextCheck.Look();
        foreach (var text in texts)
            if (before.Contains((text.Label.Text, text.Place))) read(text);
        before = [.. texts.Select(text => (text.Label.Text, text.Place))];
    }
}
