namespace Common.Characters.GiftBox;

/// <summary>Lets a child decorate a gift box: first the lid, then the ribbons, then the bow, each confirmed with one press.</summary>
public sealed class BoxCustomizationUIControl(CustomizedBox box, Node canvas)
{
    const int Choices = 6;

    /// <summary>A lid, ribbon or bow was put on the box.</summary>
    public event Action? onItemChange;

    /// <summary>Runs until the child has confirmed the bow.</summary>
    public async Task Decorate()
    {
        var apply = ApplyButton.AddTo(canvas);
        var hints = DefaultHintService.Of(canvas);
        foreach (var part in Enum.GetValues<BoxPart>())
        {
            var picture = $"gift/choice-{part.ToString().ToLowerInvariant()}-";
            var panel = SelectableItemsPanel.AddTo(canvas, [.. Enumerable.Range(1, Choices).Select(i => new ChoiceItem(i, picture + i))],
                part.ToString(), apply);
            hints.StartSelectionPanelHint(panel);
            await panel.Choose(index =>
            {
                box.ChangeItem(part, index);
                onItemChange?.Invoke();
            });
            hints.CancelHint();
        }
    }
}
