namespace Game.MiniGames.Seasons.Drinks;

/// <summary>The panel with the toppings, which shows one kind at a time.</summary>
sealed class ContentItemsController(Node canvas, DefaultHintService hints)
{
    public const int Variants = 4;

    /// <summary>The seconds in which a topping can be exchanged: a child has to see it first, and then to find another one.</summary>
    const float SecondThought = 2.8f;

    /// <summary>Ends when the last panel has left. Only the next panel waits for it; a finished drink doesn't.</summary>
    Task closing = Task.CompletedTask;

    /// <summary>The kind that is offered now; null while there is no panel.</summary>
    public DishType? Type { get; private set; }

    /// <summary>
    /// Lets the child take one topping, which is put on the drink at once. While it falls and for a moment after it, the child may still
    /// choose another one.
    /// </summary>
    public async Task Take(DishType kind, Func<int, Task> put)
    {
        await closing;
        var panel = SetType(kind, apply: null);
        var choice = new LastChoice(put);
        var chosenAt = 0d;
        panel.OnSelected += choice.Want;
        panel.OnSelected += _ =>
        {
            chosenAt = Time.Now;
            hints.CancelHint();
        };
        panel.Mover.ShowPanel();
        panel.Open(preselects: false);
        hints.StartTapHint(panel.SelectButtons[Chance.Range(0, Variants)].Node);
        await Delay.Until(() => choice.HasAny && !choice.IsWorking && Time.Now - chosenAt > SecondThought
            && !panel.Node.AllBelow<PulledChoice>().Any(option => option.IsOut));
        panel.OnSelected -= choice.Want;
        closing = Close(panel);
    }

    /// <summary>Lets the child try as many toppings as it likes, and confirm one. None comes by itself.</summary>
    public async Task Choose(DishType kind, Func<int, Task> put)
    {
        await closing;
        var panel = SetType(kind, ApplyButton.AddTo(canvas, name: kind + "Apply"));
        hints.StartSelectionPanelHint(panel);
        await panel.Choose(put, preselects: false);
        closing = Close(panel);
    }

    SelectableItemsPanel SetType(DishType kind, ApplyButton? apply)
    {
        Type = kind;
        ChoiceItem[] items = [.. Enumerable.Range(0, Variants).Select(i => new ChoiceItem(i, ToppingPlace.ButtonOf(kind, i)))];
        return new SidePanel(canvas, items.Length, kind.ToString()).Fill(items, apply);
    }

    async Task Close(SelectableItemsPanel panel)
    {
        hints.CancelHint();
        Type = null;
        if (panel.Mover.IsShown) panel.Hide();
        await Delay.RealSeconds(panel.Mover.HideTime);
        panel.Node.Destroy();
        panel.Apply?.Node.Destroy();
    }
}
