namespace Ovra;

/// <summary>A line of text above everything, such as the size of a download. The game draws it, see <see cref="Templates"/>.</summary>
public sealed class ServiceMessage : AgentObject<ServiceMessage>
{
    Routine? hiding;

    Label Message => Node.Require<Label>();

    /// <summary>
    /// Shows a message. It hides after so many seconds of game time; 0 lets it stay. Returns null if the game has no such line.
    /// </summary>
    public static ServiceMessage? Show(string message, float duration = 0)
    {
        if (!CheckUIAgent("ServiceMessage", add_beginning: false)) return null;
        Instance!.Node.Active = true;
        Instance.SetMessage(message).hiding.Kill();
        if (duration > 0) Hide(duration);
        return Instance;
    }

    public static void Hide(float delay = 0)
    {
        if (Instance is not { } line) return;
        line.hiding.Kill();
        if (delay > 0) line.hiding = DelayedCallHandler.DelayedCallScaled(() => Hide(), delay);
        else line.Node.Active = false;
    }

    /// <summary>Moves the line to a point of the screen, such as <see cref="At.Bottom"/>.</summary>
    public ServiceMessage SetPosition(Vector2 anchor)
    {
        (Message.Frame.Pivot, Message.Frame.Anchor) = (anchor, anchor);
        return this;
    }

    public ServiceMessage SetAlligment(Vector2 anchor)
    {
        Message.Align = anchor;
        return this;
    }

    public ServiceMessage SetMessage(string message)
    {
        Message.Text = message;
        return this;
    }
}
