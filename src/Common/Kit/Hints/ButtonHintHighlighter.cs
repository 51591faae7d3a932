namespace Common.Kit.Hints;

/// <summary>Draws attention to a button: its picture changes colour and its icon grows, back and forth, until it is cancelled.</summary>
public sealed class ButtonHintHighlighter : Component
{
    static readonly Color highlightColor = new(0.38f, 0.86f, 0.85f);

    Tween? growing, tinting;
    Color ownColor;

    /// <summary>The button's own picture, unless another is given.</summary>
    public Graphic? Highlight { get; set; }

    /// <summary>The part of the button that grows. If null, the whole button does.</summary>
    public Node? Icon { get; init; }

    public float ScaleMult { get; init; } = 1.2f;

    /// <summary>The seconds of one growth. Shrinking takes as long.</summary>
    public float Duration { get; init; } = 0.5f;

    public bool IsAlreadyPlaying => growing is { IsOver: false };

    public void StartHighlight()
    {
        if (IsAlreadyPlaying) return;
        var icon = Icon ?? Node;
        growing = icon.PunchScale(icon.Scale * (ScaleMult - 1), 2 * Duration, vibrato: 0).Loop().InRealTime();
        Highlight ??= Node.Get<Graphic>();
        if (Highlight == null) return;
        ownColor = Highlight.Tint;
        tinting = Highlight.TintTo(highlightColor, Duration).Loop(mode: LoopMode.BackAndForth).InRealTime();
    }

    public void CancelHighlight()
    {
        if (!IsAlreadyPlaying) return;
        growing?.Kill();
        tinting?.Kill();
        if (Highlight != null) Highlight.Tint = ownColor;
    }

    protected override void OnDisable() => CancelHighlight();
}
