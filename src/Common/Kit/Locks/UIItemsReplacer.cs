namespace Common.Kit.Locks;

/// <summary>Puts what a feast adds to a panel in front of everything else there, for as long as the feast lasts.</summary>
public sealed class UIItemsReplacer : Component
{
    public required Event currentEvent { get; init; }
    public required EventContentItemsLoader evenButtonsLoader { get; init; }

    /// <summary>How many buttons stay before them, such as the one for nothing.</summary>
    public int First { get; init; }

    protected override void OnEnable() => evenButtonsLoader.OnSpawned += Replace;

    protected override void OnDisable() => evenButtonsLoader.OnSpawned -= Replace;

    void Replace(IReadOnlyList<Node> buttons)
    {
        if (EventsDataProvider.GetCurrentEvent() != currentEvent) return;
        for (var i = 0; i < buttons.Count; i++) buttons[i].SiblingIndex = First + i;
    }
}
