namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>Shows how rested the doll is. The bar fills in short steps, and reports once that it is full.</summary>
sealed class MassageChairProgressBar : Component
{
    const float StepSeconds = 0.5f;

    /// <summary>The progress from which on the bar looks full, and so is.</summary>
    const float Enough = 0.97f;

    Tween? progressTween;

    public event Action? OnProgressComplete;

    public required PanelMover PanelMover { get; init; }
    public required Slider Fill { get; init; }

    public static MassageChairProgressBar AddTo(Node canvas)
    {
        var slider = canvas.AddSlider("ui/loading/bar-frame", "ui/loading/bar-fill", "icons/relieved-face", new(0, 120),
            720, At.Top, "Rest");
        slider.Interactable = false;
        foreach (var image in slider.Node.AllBelow<Image>()) image.TakesTouches = false;
        var mover = slider.Node.Add(new PanelMover { ShowPosition = new(-90, -96), HidePosition = new(-90, 120) });
        return slider.Node.Add(new MassageChairProgressBar { PanelMover = mover, Fill = slider });
    }

    /// <summary>Adds progress. A running step stops where it is, and the new one continues from there.</summary>
    public void AddProgress(float value)
    {
        progressTween?.Kill();
        if (Fill.Value >= 1) return;
        var next = Fill.Value + value;
        progressTween = Fill.ValueTo(next < Enough ? next : 1, StepSeconds).With(Ease.Linear).OnDone(CheckCompleteProgress);
    }

    public void Reset() => Fill.Value = 0;

    void CheckCompleteProgress()
    {
        if (Fill.Value >= 1) OnProgressComplete?.Invoke();
    }
}
