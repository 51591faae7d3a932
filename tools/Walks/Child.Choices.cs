namespace Walks;

/// <summary>How a child chooses: it takes something that is open and in sight, and sometimes changes its mind.</summary>
public sealed partial class Child
{
    /// <summary>
    /// The last choice from each panel, by the panel's name. For a bar of categories, the key is its name with the category, such as
    /// "Look2".
    /// </summary>
    public Dictionary<string, int> Chosen { get; } = [];

    /// <returns>The number of the item.</returns>
    public int Choose(SelectableItemsPanel panel)
    {
        bool IsOver() => panel is not { Node.IsLive: true, Mover.IsShown: true };
        var taken = PickFrom(panel, IsOver);
        if (panel.Apply is { } apply) Confirm(apply, IsOver);
        return Note(panel.Node.Name, panel, taken);
    }

    public void Choose(CategoryBar bar)
    {
        bool IsOver() => bar is not { Node.IsLive: true, Current: >= 0 };
        foreach (var i in Row([.. Enumerable.Range(0, bar.Panels.Count)]))
        {
            if (IsOver()) break;
            if (bar.Current != i) Tap(bar.Buttons[i].Node);
            Note(bar.Node.Name + i, bar.Panels[i], PickFrom(bar.Panels[i], IsOver));
        }
        Confirm(bar.Apply, IsOver);
    }

    /// <summary>Turns a ring of cards until this one is in the middle, and confirms it.</summary>
    public void Choose(CardList cards, int number)
    {
        while (cards.Centred != number)
        {
            var side = Habit == Habit.OtherWay ? -1 : 1;
            var (middle, next) = (cards.MiddleCard, (cards.Centred + side + cards.Count) % cards.Count);
            float Beside(Node card) => side * (card.WorldPosition.X - middle.WorldPosition.X);
            Tap(cards.Node.AllBelow<Button>().Select(card => card.Node)
                .Where(card => Beside(card) > 0 && card.Name != cards.Node.Name + "Apply").MinBy(Beside)!);
            Await(() => cards.Centred == next, $"card {next}");
        }
        Tap(cards.Node.Find(cards.Node.Name + "Apply")!);
    }

    /// <returns>The last item that the panel gave, for things like stickers, which don't stay chosen.</returns>
    int? PickFrom(SelectableItemsPanel panel, Func<bool> isOver)
    {
        int? taken = null;
        panel.OnSelected += item => taken = item;
        for (var tries = 1 + Pick(2); tries > 0; tries--)
        {
            Wait(0.8f);
            if (isOver()) break; // the last touch has confirmed the choice
            var slots = panel.SelectButtons.Where(button => button.IsAvailable && IsInSight(panel, button.Node)).ToArray();
            if (slots.Length > 0) Tap(Pick(slots).Node);
            else throw new StuckException($"nothing in {panel.Node.Name} can be chosen");
        }
        return taken;
    }

    void Confirm(ApplyButton apply, Func<bool> isOver)
    {
        Await(() => apply.IsShown || isOver(), "button that confirms");
        if (!isOver()) Tap(apply.Node);
        Await(isOver, "end of the choice");
    }

    int Note(string name, SelectableItemsPanel panel, int? taken) =>
        Chosen[name] = panel.Selected?.Id ?? taken ?? throw new StuckException($"nothing is chosen in {name}");

    static bool IsInSight(SelectableItemsPanel panel, Node slot) =>
        panel.VisionMask.Area.Contains(panel.VisionMask.Node.FromWorld(slot.WorldPosition));
}
