namespace Common.Kit.Panels;

/// <summary>
/// One option of a panel. A locked option handles a tap with its lock; an open one tells its owner, who decides what shows as chosen. It
/// ignores taps until <see cref="Enable"/>.
/// </summary>
public class SelectableDataButton<T> : Component, IChoice
{
    const float ScaleDuration = 0.5f;

    /// <summary>Seconds until a tap may buy the option. The price can be seen only then, so that a hasty tap buys nothing.</summary>
    const float PriceIsSeenAfter = 0.7f;

    Button button = null!;
    Tween? scaling;
    double enabledAt;

    /// <summary>Called when a tap has chosen the option, if it was not chosen before.</summary>
    public event Action<T>? OnSelected;

    public required T Data { get; init; }

    public ISelectable View =>
        field ??= Node.GetBelow<ISelectable>()
            ?? throw new InvalidOperationException($"{this} has nothing that shows whether it is chosen.");

    public ContentItem? ContentItem => Node.Get<ContentItem>();

    /// <summary>Whether the option isn't locked.</summary>
    public bool IsAvailable => ContentItem?.IsAvailable ?? true;

    public bool IsSelected => View.IsSelected;

    /// <summary>Whether the option takes taps.</summary>
    public bool IsEnabled { get; private set; }

    protected override void OnPlaced() => button = Node.Require<Button>();

    public void SetSelected(bool selected) => View.SetSelected(selected);

    public void Enable()
    {
        if (IsEnabled) return;
        (IsEnabled, enabledAt) = (true, Time.RealNow);
        button.Clicked += Tap;
        if (ContentItem != null) ContentItem.OnSucceededClick += NotifySelected;
    }

    public void Disable()
    {
        IsEnabled = false;
        button.Clicked -= Tap;
        if (ContentItem != null) ContentItem.OnSucceededClick -= NotifySelected;
    }

    void Tap()
    {
        if (ContentItem == null) NotifySelected();
        else if (IsAvailable || Time.RealNow - enabledAt >= PriceIsSeenAfter) ContentItem.Click();
    }

    /// <summary>Chooses the option without a tap. A locked one is ignored, because only a tap may buy.</summary>
    public void ForceSelect()
    {
        if (IsAvailable) NotifySelected();
    }

    void NotifySelected()
    {
        if (!IsSelected) OnSelected?.Invoke(Data);
    }

    /// <summary>Lets the button grow into view, or shrink and vanish.</summary>
    public Tween Show(bool show)
    {
        scaling?.Kill();
        if (show && !Node.Active) (Node.Active, Node.Scale) = (true, Vector2.Zero);
        if (!show) button.Interactable = false;
        return scaling = Node.ScaleTo(show ? 1 : 0, ScaleDuration).With(show ? Ease.OutBack : Ease.InBack).InRealTime()
            .OnDone(() => Node.Active = button.Interactable = show);
    }
}

/// <summary>An option that is known by its number.</summary>
public sealed class SelectableIdButton : SelectableDataButton<int>
{
    public int Id => Data;
}
