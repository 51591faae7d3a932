namespace Common.Kit.Panels;

/// <summary>One kind of things on a <see cref="CategoryBar"/>, such as hats.</summary>
/// <param name="Picture">The picture on the category's button.</param>
public sealed record Category(string Picture, IReadOnlyList<ChoiceItem> Items)
{
    /// <summary>
    /// Whether the first open item is chosen when the category is first opened. Use false if the doll already has something of the kind,
    /// such as hair.
    /// </summary>
    public bool Preselects { get; init; } = true;

    /// <summary>Whether the tapped item stays chosen. False for things like stickers, of which each tap adds another one.</summary>
    public bool StaysChosen { get; init; } = true;
}

/// <summary>
/// Buttons at the left edge, each of which opens its category of things at the right one. Every category keeps its choice, and reports it
/// again when it is reopened.
/// </summary>
public sealed class CategoryBar : Component
{
    const float Step = 150, ButtonSize = 156, Rim = 26, Width = 186;

    /// <summary>The bar's distance from the upper edge, which leaves room for the home button, and from the lower one.</summary>
    const float Top = 182, Bottom = 20;

    readonly List<SelectableIdButton?> chosen = [];
    readonly HashSet<int> visited = [];
    IReadOnlyList<Category> categories = [];

    /// <summary>Called with the number of the category that has opened. The camera can move there.</summary>
    public event Action<int>? OnCategory;

    /// <summary>Called with the category and the item that was chosen in it.</summary>
    public event Action<int, int>? OnSelected;

    public IReadOnlyList<SelectableItemsPanel> Panels { get; private set; } = [];
    public IReadOnlyList<SelectableIdButton> Buttons { get; private set; } = [];
    public required PanelMover Mover { get; init; }

    /// <summary>The button that confirms everything. It shows after the first choice.</summary>
    public required ApplyButton Apply { get; init; }

    /// <summary>The number of the open category; -1 while the bar is closed.</summary>
    public int Current { get; private set; } = -1;

    /// <summary>
    /// The button to point at when the child has chosen enough here: a category that it hasn't seen, or the button that confirms.
    /// </summary>
    internal Node Next => Buttons.FirstOrDefault(button => !WasOpened(button.Id))?.Node ?? Apply.Node;

    /// <summary>Whether the child has seen a category since the bar was shown.</summary>
    internal bool WasOpened(int category) => visited.Contains(category);

    /// <summary>
    /// Builds the bar with its panels on a canvas, hidden. The buttons are named after the bar and their number; the items after the bar,
    /// their category and their number: "Look2-0".
    /// </summary>
    public static CategoryBar AddTo(Node canvas, IReadOnlyList<Category> categories, string name = "Category", ApplyButton? apply = null)
    {
        var step = Math.Min(Step, (1080 - Top - Bottom - 2 * Rim) / categories.Count);
        var frame = canvas.AddImage("ui/panels/side-panel", size: new(Width, categories.Count * step + 2 * Rim), at: At.Left,
            name: name).Node;
        frame.Frame.Pivot = At.Right;
        frame.Scale = new(-1, 1); // mirrored, because the picture is drawn for the right edge
        var y = Math.Min(0, (Bottom - Top) / 2 + (1080 - Top - Bottom - frame.Frame.Size.Y) / 2);
        var mover = frame.Add(new PanelMover { ShowPosition = new(0, y), HidePosition = new(-Width - 40, y) });
        var bar = frame.Add(new CategoryBar { Mover = mover, Apply = apply ?? ApplyButton.AddTo(canvas, name + "Apply") });
        bar.Build(canvas, categories, step);
        frame.Add<MakesNothing>();
        return bar;
    }

    void Build(Node canvas, IReadOnlyList<Category> all, float step)
    {
        categories = all;
        chosen.AddRange(all.Select(_ => (SelectableIdButton?)null));
        Buttons = [.. all.Select((category, i) =>
            AddButton(category, i, new(10, ((all.Count - 1) / 2f - i) * step + 4), Math.Min(ButtonSize, step * 1.08f)))];
        var rows = all.Max(category => SidePanel.RowsFor(category.Items.Count));
        Panels = [.. all.Select((category, i) =>
            new SidePanel(canvas, category.Items.Count, $"{Node.Name}{i}-", rows).Fill(category.Items, Apply))];
        for (var i = 0; i < all.Count; i++)
        {
            var category = i;
            Panels[i].OnSelected += item => Select(category, item);
        }
    }

    SelectableIdButton AddButton(Category category, int number, Vector2 place, float size)
    {
        var button = Node.AddButton("ui/panels/slot-normal", position: place, size: new(size), name: Node.Name + number);
        button.Node.Scale = new(-1, 1);
        button.StepsOn = true; // the next category is near, and a quick hand has seen it before the panel opened
        var picture = new ChoiceItem(number, category.Picture).AddTo(button.Face!.Node, 0.66f * size);
        SelectedIconChanger.AddTo(button);
        var made = button.Node.Add(new SelectableIdButton { Data = number });
        made.OnSelected += ShowCategory;
        button.Node.Add(new PulledChoice(made, picture));
        return made;
    }

    /// <summary>Shows the bar and opens the first category.</summary>
    public void Show()
    {
        Mover.ShowPanel();
        foreach (var button in Buttons) button.Enable();
        visited.Clear();
        ShowCategory(0);
    }

    public void Hide()
    {
        if (Current >= 0) Panels[Current].Hide();
        foreach (var button in Buttons) button.Disable();
        Apply.Hide();
        Mover.HidePanel();
        Current = -1;
    }

    /// <summary>Closes the open category. The bar stays, and each category can be opened again.</summary>
    public void CloseCategory()
    {
        if (Current < 0) return;
        Panels[Current].Hide();
        Buttons[Current].SetSelected(false);
        Current = -1;
    }

    /// <summary>Opens a category: the panel at the right shows its items.</summary>
    public void ShowCategory(int number)
    {
        if (number == Current) return;
        var before = Current;
        Current = number;
        visited.Add(number);
        foreach (var button in Buttons) button.SetSelected(button.Id == number);
        if (before >= 0)
        {
            Panels[before].Close();
            Panels[number].Mover.Put(shown: true);
            Buttons[number].Node.PunchScale(0.12f, 0.35f, 4);
        }
        else Panels[number].Mover.ShowPanel();
        OnCategory?.Invoke(number);
        Panels[number].Open(categories[number].Preselects, chosen[number]);
    }

    /// <summary>Unmarks what was chosen in a category, because it isn't on stage. The category then opens as at first.</summary>
    public void Forget(int category)
    {
        Panels[category].Selected?.SetSelected(false);
        chosen[category] = null;
    }

    void Select(int category, int item)
    {
        var button = Panels[category].Selected;
        if (categories[category].StaysChosen) chosen[category] = button;
        else button?.SetSelected(false);
        OnSelected?.Invoke(category, item);
    }

    /// <summary>
    /// Opens the bar, lets the child choose from all categories as often as it likes, and closes it when the whole is confirmed.
    /// </summary>
    /// <param name="put">Puts an item of a category on stage, in place of the one before.</param>
    public async Task Choose(Action<int, int> put)
    {
        var isConfirmed = false;
        void Confirm() => isConfirmed = true;
        OnSelected += put;
        Apply.OnClicked += Confirm;
        try
        {
            Show();
            await Delay.Until(() => isConfirmed);
            Hide();
        }
        finally
        {
            OnSelected -= put;
            Apply.OnClicked -= Confirm;
        }
    }
}
