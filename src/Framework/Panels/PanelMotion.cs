namespace Ovra;

/// <summary>
/// The movement with which every panel opens and closes: the screen behind it dims while it bounces in, and clears while it shrinks away.
/// It runs in real time, so that a pause panel moves too. A closing panel ignores touches.
/// </summary>
sealed class PanelMotion(Node whole, Node body)
{
    const float Smallest = 0.7f;

    readonly AlphaGroup look = whole.Get<AlphaGroup>() ?? whole.Add<AlphaGroup>();
    Tween? tween;
    float openness;

    public void Set(bool open)
    {
        tween?.Kill();
        look.Interactable = open;
        Show(open ? 1 : 0);
    }

    /// <summary>Opens or closes the panel, from wherever it is.</summary>
    public void Move(bool open, float seconds, Action? done = null)
    {
        tween?.Kill();
        look.Interactable = open;
        tween = Tween.To(() => openness, Show, open ? 1 : 0, seconds).With(open ? Ease.OutBack : Ease.InQuad).InRealTime().BoundTo(whole);
        if (done != null) tween.OnDone(done);
    }

    void Show(float value)
    {
        openness = value;
        look.Alpha = Math.Clamp(value, 0, 1);
        body.Scale = new(float.Lerp(Smallest, 1, value));
    }
}
