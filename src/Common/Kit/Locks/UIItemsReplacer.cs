namespace Common.Kit.Locks;

/// <summary>Moves a feast's additions to the front of a panel while the feast lasts.</summary>
public sealed class UIItemsReplacer : Component
{
    public required Event currentEvent { get; init; }
    public required EventContentItemsLoader evenButtonsLoader { get; init; }

    /// <summary>The number of buttons that stay in front of the additions, such as the one for nothing.</summary>
    public int First { get; init; }

    protected override void OnEnable() => evenButtonsLoader.OnSpawned += Replace;

    protected override void OnDisable() => evenButtonsLoader.OnSpawned -= Replace;

    void Replace(IReadOnlyList<Node> buttons)
    {
        if (EventsDataProvider.GetCurrentEvent() != currentEvent) return;
        for (var i = 0; i < buttons.Count; i++) buttons[i].SiblingIndex = First + i;
    }
}
