namespace Common.Kit.Painting;

/// <summary>
/// One bubble of <see cref="FoamController">foam</see>. It lies on the painting layer, where particles of water touch it.
/// </summary>
public sealed class BubbleWash : Component
{
    public const string Tag = "Bubble";

    const float LongestWait = 0.5f, WashSeconds = 0.2f;

    /// <summary>The bubble's full size; null until the bubble is first shown.</summary>
    Vector2? grown;
    Tween? size;

    public bool IsBubbleActive { get; private set; }

    /// <summary>Called when the bubble begins to grow, and when it is washed away.</summary>
    public event Action<BubbleWash>? OnBubbleActive, OnBubbleDeActive;

    protected override void OnCreate()
    {
        grown ??= Node.Scale;
        if (!IsBubbleActive) Node.Scale = Vector2.Zero;
        Node.Rotation = Chance.Range(0, 360);
        (Node.Layer, Node.Tag) = (APaintProcessController.Layer, Tag);
    }

    /// <summary>Shows the bubble at once, without an event.</summary>
    public void CreateBubble()
    {
        if (IsBubbleActive) return;
        IsBubbleActive = true;
        Node.Scale = grown ??= Node.Scale;
    }

    /// <summary>Lets the bubble grow, after a short random delay.</summary>
    public void ActiveBubble()
    {
        if (IsBubbleActive) return;
        IsBubbleActive = true;
        size?.Kill();
        size = Node.ScaleTo(grown ??= Node.Scale, Chance.Range(0.1f, LongestWait))
            .With(Ease.OutBack).After(Chance.Range(0, LongestWait / 2));
        OnBubbleActive?.Invoke(this);
    }

    public void DeactiveBubble()
    {
        if (!IsBubbleActive) return;
        IsBubbleActive = false;
        size?.Kill();
        size = Node.ScaleTo(0, WashSeconds);
        OnBubbleDeActive?.Invoke(this);
    }
}
