namespace Common.Kit.Panels;

/// <summary>Lets things of an interface pop in one after the other, and out again.</summary>
public sealed class ShowHideButtonsController(params IReadOnlyList<Node> buttons)
{
    Tween[] running = [];

    /// <summary>Real seconds between the start of one node and the start of the next.</summary>
    public float DelayBetweenButtonsShow { get; init; } = 0.1f;

    public float ShowHideTime { get; init; } = 0.5f;
    public Ease Ease { get; init; } = Ease.OutElastic;

    /// <summary>Shows all nodes. Returns false if they were hidden before the last one was shown.</summary>
    public Task<bool> ShowAllButtons()
    {
        foreach (var button in buttons) button.Scale = Vector2.Zero;
        return ScaleAll(1, Ease);
    }

    public Task<bool> HideAllButtons() => ScaleAll(0, Ease.InBack);

    public void HideAllButtonsImmediate()
    {
        Stop();
        foreach (var button in buttons) button.Scale = Vector2.Zero;
    }

    async Task<bool> ScaleAll(float scale, Ease ease)
    {
        Stop();
        running = [.. buttons.Select((button, i) => button.ScaleTo(scale, ShowHideTime).With(ease).After(i * DelayBetweenButtonsShow)
            .InRealTime())];
        var all = await Task.WhenAll(running.Select(tween => tween.AsTask()));
        return all.All(arrived => arrived);
    }

    void Stop()
    {
        foreach (var tween in running) tween.Kill();
    }
}
