namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The interface while the dress is painted: prints, colours, and the button that ends it.</summary>
sealed class UIController : Component
{
    SelectableItemsPanel prints = null!;
    ColorPanelController colors = null!;

    public required PaintProcessController Paint { get; init; }

    public CompleteStepButton ButtonFinishDress { get; private set; } = null!;

    /// <summary>A print or a colour was chosen.</summary>
    public event Action? Chosen;

    protected override void OnCreate()
    {
        prints = new SidePanel(Node, Print.All.Count, "Prints")
            .Fill([.. Print.All.Select(print => new ChoiceItem(print.Id, print.Swatch))], apply: null);
        Node.AddCounterBeside(prints.Mover);
        colors = ColorPanelController.AddTo(Node);
        ButtonFinishDress = CompleteStepButton.AddTo(Node, "FinishDress");
        prints.OnSelected += id =>
        {
            Paint.ChoosePrint(Print.All[id]);
            colors.Mark(Print.All[id].MainColor);
            Chosen?.Invoke();
        };
        colors.Chosen += color =>
        {
            Paint.ChooseColor(color);
            colors.Mark(color);
            Chosen?.Invoke();
        };
    }

    /// <summary>Shows or hides the prints and colours. The first print is chosen from the start.</summary>
    public void ShowCreatingElements(bool show)
    {
        colors.Show(show);
        if (show) prints.Show();
        else prints.Hide();
        if (show) Pointer.SeesAnew(amongButtons: true); // the other parts of the dress stay beside the one that was tapped
    }
}
