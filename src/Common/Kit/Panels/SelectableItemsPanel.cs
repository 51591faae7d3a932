namespace Common.Kit.Panels;

/// <summary>
/// The panel at the right edge from which a child chooses. Opening it never buys; it chooses the first open item, unless the game wants
/// another one, or none. The simplest use is <see cref="Choose"/>; a panel without a confirm button reports each choice by <see
/// cref="OnSelected"/>.
/// </summary>
public sealed class SelectableItemsPanel : Component
{
    ShowHideButtonsController slots = null!;
    bool waits;

    /// <summary>Called with the number of the item that was chosen. The panel already shows it as chosen.</summary>
    public event Action<int>? OnSelected;

    public required IReadOnlyList<SelectableIdButton> SelectButtons { get; init; }
    public required PanelMover Mover { get; init; }

    /// <summary>The visible part of the list.</summary>
    public required FrameMask VisionMask { get; init; }

    /// <summary>The button that confirms. It shows a second after a choice.</summary>
    public ApplyButton? Apply { get; init; }

    /// <summary>Whether the child itself has chosen something since the panel was opened.</summary>
    public bool WasUsed { get; private set; }

    /// <summary>The point of the screen where the child has let go of the option that it chooses now; null for a tap.</summary>
    public Vector2? DroppedAt { get; private set; }

    /// <summary>
    /// Called after <see cref="OnSelected"/> with the point of the screen where the child has let go of an option, even of the one that was
    /// chosen already.
    /// </summary>
    public event Action<Vector2>? OnDropped;

    /// <summary>
    /// Puts the tool into the hand that pulls a choice out of the panel, so that it works on the way; null for what is laid down.
    /// </summary>
    public Action? HandOver { get; set; }

    public SelectableIdButton? Selected => SelectButtons.FirstOrDefault(button => button.IsSelected);

    /// <summary>Builds the whole panel on a canvas, hidden, with a confirm button beside it.</summary>
    /// <param name="apply">A confirm button that several panels share.</param>
    public static SelectableItemsPanel AddTo(Node canvas, IReadOnlyList<ChoiceItem> items, string name = "Panel",
        ApplyButton? apply = null) =>
        new SidePanel(canvas, items.Count, name).Fill(items, apply ?? ApplyButton.AddTo(canvas, name: name + "Apply"));

    protected override void OnCreate()
    {
        slots = new([.. SelectButtons.Select(button => button.Node)])
        {
            DelayBetweenButtonsShow = 0.04f, ShowHideTime = 0.3f, Ease = Ease.OutBack,
        };
        foreach (var button in SelectButtons) button.OnSelected += Select;
    }

    /// <summary>Who reaches for the chosen thing on stage sees which button gives it.</summary>
    protected override void OnUpdate()
    {
        if (waits && Apply!.IsShown && Pointer.WentDown && !Pointer.IsOnInterface) Apply.Node.PunchScale(0.3f, 0.5f, 4);
    }

    /// <param name="preselects">Whether the first open item is chosen at once.</param>
    public void Show(bool preselects = true)
    {
        Mover.ShowPanel();
        Open(preselects);
    }

    /// <summary>Enables the items, without moving the panel, and chooses one.</summary>
    /// <param name="preselects">Whether the first open item is chosen if <paramref name="chosen"/> is null.</param>
    internal void Open(bool preselects, SelectableIdButton? chosen = null)
    {
        Pointer.SeesAnew();
        Apply?.StandBeside(Mover.Panel.FullSize.X);
        AudioController.PlaySound("sfx_side_panel_appearance");
        slots.ShowAllButtons().Forget();
        foreach (var button in SelectButtons)
        {
            button.SetSelected(false);
            button.Enable();
        }
        (chosen ?? (preselects ? SelectButtons.FirstOrDefault(button => button.IsAvailable) : null))?.ForceSelect();
        WasUsed = false;
    }

    public void Hide()
    {
        Apply?.Hide();
        foreach (var button in SelectButtons) button.Disable();
        Mover.HidePanel();
    }

    /// <summary>Hides the panel at once, because another one takes its place.</summary>
    internal void Close()
    {
        foreach (var button in SelectButtons) button.Disable();
        Mover.Put(shown: false);
    }

    /// <summary>
    /// Returns a random item that is open, visible and not chosen, or null. It is never one below 0, such as "no mask", which only takes off.
    /// </summary>
    public SelectableIdButton? PickForHint()
    {
        var all = SelectButtons
            .Where(button => button is { Id: >= 0, IsAvailable: true, IsSelected: false } && VisionMask.Shows(button.Node)).ToArray();
        return all.Length > 0 ? Chance.Pick(all) : null;
    }

    internal void Drop(IChoice choice, Vector2 screen)
    {
        DroppedAt = screen;
        choice.ForceSelect();
        DroppedAt = null;
        OnDropped?.Invoke(screen);
    }

    void Select(int id)
    {
        WasUsed = true;
        foreach (var button in SelectButtons) button.SetSelected(button.Id == id);
        Selected?.Node.PunchScale(0.12f, 0.35f, 4);
        Apply?.ShowByTimer();
        OnSelected?.Invoke(id);
    }

    /// <summary>Resets the choice after the chosen thing could not appear, so that the child can choose again.</summary>
    void ForgetChoice()
    {
        Apply?.Hide();
        foreach (var button in SelectButtons)
        {
            button.SetSelected(false);
            button.Enable();
        }
    }

    /// <summary>
    /// Opens the panel, lets the child choose and change its mind, and closes it when the choice is confirmed and on stage.
    /// </summary>
    /// <param name="put">Puts the chosen thing on stage. While it runs, further choices wait, and only the last of them counts.</param>
    /// <param name="preselects">Whether the first open item is on stage from the start.</param>
    /// <returns>The number of the chosen item.</returns>
    public async Task<int> Choose(Func<int, Task> put, bool preselects = true)
    {
        var apply = Apply ?? throw new InvalidOperationException($"{this} has no button that confirms.");
        var choice = new LastChoice(put);
        var isConfirmed = false;
        void Confirm() => isConfirmed = true;
        OnSelected += choice.Want;
        apply.OnClicked += Confirm;
        try
        {
            Show(preselects);
            while (true)
            {
                waits = true;
                await Delay.Until(() => isConfirmed);
                waits = false;
                foreach (var button in SelectButtons) button.Disable();
                await Delay.Until(() => !choice.IsWorking);
                if (choice.HasAny) break;
                isConfirmed = false;
                ForgetChoice();
            }
            Hide();
            return choice.Id;
        }
        finally
        {
            OnSelected -= choice.Want;
            apply.OnClicked -= Confirm;
        }
    }

    public Task<int> Choose(Action<int> put) => Choose(id =>
    {
        put(id);
        return Task.CompletedTask;
    });
}
