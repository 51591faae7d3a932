/*
 * Runs the workshop as a sequence of states that only moves forward: SelectAccessory,
 * SelectDecoration, BoxPacking. The complete button ends the first two stages; after the photo,
 * the collect effect's events start the packing, which ends the mini-game. Panels report a choice
 * by its number, which is passed on to AccessoryCustomization or to the accessory that it shows.
 * Feast accessories may arrive at any time, but they replace the panel only during the first
 * stage.
 */
namespace Game.MiniGames.Fashion.Accessories;

enum GameState { SelectAccessory, SelectDecoration, BoxPacking }

/// <summary>Leads through the workshop: the choice of an accessory, its stones, a photo of it, and the box.</summary>
sealed class GameController : Component
{
    const float UntilNear = 1, UntilPulse = 5, UntilReward = 1;

    DefaultHintService hints = null!;
    SelectableItemsPanel? accessories;
    SelectableItemsPanel decorations = null!;

    public required Action ComeNearer { get; init; }
    public required AccessoryKind Kind { get; init; }
    public required AccessoryCustomization AccessoryCustomization { get; init; }
    public required Node Canvas { get; init; }
    public required ScrollsController ScrollsController { get; init; }
    public required CompleteStepButton CompleteStepButton { get; init; }
    public required PhotoCamera PhotoCamera { get; init; }
    public required BoxPacking BoxPacking { get; init; }
    public required MiniGameController Game { get; init; }

    public GameState State { get; private set; }

    /// <summary>
    /// Null until a look has been selected, so the stages after the first rely on a choice having
    /// been made.
    /// </summary>
    Accessory Accessory => AccessoryCustomization.Accessory!;

    protected override void OnCreate()
    {
        hints = DefaultHintService.Of(Node);
        CompleteStepButton.OnClicked += CompleteStage;
        ScrollsController.OnAccessoriesAdded += OfferMore;
        PhotoCamera.PhotoCollectEffect!.OnCompleted += Pack;
        PhotoCamera.PhotoCollectEffect.OnSkip += Pack;
    }

    /// <summary>Opens the first panel. The first accessory is chosen from the start.</summary>
    protected override void OnStart()
    {
        accessories = AddPanel("Accessory", ScrollsController.AccessoryButtons);
        accessories.OnSelected += SelectAccessory;
        // Has to be subscribed before the panel is shown, or a choice made while opening would be
        // missed.
        ShowButtonAtFirstChoiceOf(accessories);
        accessories.Show();
        CompleteStepButton.Show(UntilPulse);
        hints.StartSelectionPanelHint(accessories, CompleteStepButton.Node);
        Run(async () =>
        {
            await Delay.Seconds(UntilNear);
            // The child may have reached the box within that second, and the packing moves the
            // camera itself.
            if (State != GameState.BoxPacking) ComeNearer();
        });
    }

    void SelectAccessory(int index)
    {
        // The index is the look's number, not its position in the panel: feast looks such as 6 are
        // inserted behind look 0.
        AccessoryCustomization.SelectAccessory(new(Kind.Type, index));
        Accessory.Node.PunchScale(0.08f, 0.4f, 4);
        AudioController.PlaySound("accessory-put");
    }

    /// <summary>Replaces the open panel by a larger one, when a feast's accessories have been loaded. The choice stays.</summary>
    void OfferMore()
    {
        // Without a panel yet, OnStart will build it from the extended list anyway; after the
        // first stage the panel is no longer needed.
        if (accessories is not { } former || State != GameState.SelectAccessory) return;
        // Must be read before the former panel is destroyed. The id still finds the same look
        // after new buttons have shifted the positions.
        var chosen = former.Selected?.Id;
        hints.CancelHint();
        former.Node.Destroy();
        accessories = AddPanel("Accessory", ScrollsController.AccessoryButtons);
        accessories.Mover.ShowPanel();
        AudioController.StopSound("sfx_side_panel_appearance", StreamGroup.FX);     // the panel only grows, so it makes no sound
        accessories.Open(preselects: false, accessories.SelectButtons.FirstOrDefault(button => button.Id == chosen));
        // Subscribed only after Open, so that restoring the choice can't select the accessory
        // again, with its sound and punch.
        accessories.OnSelected += SelectAccessory;
        hints.StartSelectionPanelHint(accessories, CompleteStepButton.Node);
    }

    SelectableItemsPanel AddPanel(string name, IReadOnlyList<ChoiceItem> items)
    {
        var panel = new SidePanel(Canvas, items.Count, name).Fill(items, apply: null);
        Canvas.AddCounterBeside(panel.Mover);
        return panel;
    }

    /// <summary>
    /// The handler removes itself at the first choice, so later choices in the same panel don't
    /// force the button to show again.
    /// </summary>
    void ShowButtonAtFirstChoiceOf(SelectableItemsPanel panel)
    {
        panel.OnSelected += ShowOnce;
        void ShowOnce(int index)
        {
            panel.OnSelected -= ShowOnce;
            CompleteStepButton.ShowForce();
        }
    }

    /// <summary>Ends a stage, because the child has pressed the button.</summary>
    void CompleteStage()
    {
        CompleteStepButton.Hide();
        hints.CancelHint();
        // In the BoxPacking state a press starts nothing, so the photo isn't taken twice.
        if (State == GameState.SelectAccessory) Decorate();
        else if (State == GameState.SelectDecoration) Photograph();
    }

    void Decorate()
    {
        State = GameState.SelectDecoration;
        accessories!.Hide();
        // This is a separate list, so decorations that a feast adds later don't shift it. Each
        // item's id is its position here, which lets the selection handler use the index directly.
        var accepted = ScrollsController.DecorButtonsFor(Accessory);
        decorations = AddPanel("Decoration", [.. accepted.Select((decoration, i) => new ChoiceItem(i, decoration.Icon)
        {
            Lock = decoration.Price > 0 ? LockType.Paid : LockType.Free, Price = decoration.Price, UniqueID = decoration.UniqueID,
        })]);
        decorations.OnSelected += index => Accessory.SetDecoration(accepted[index]);
        ShowButtonAtFirstChoiceOf(decorations);
        decorations.Mover.ShowPanel();
        decorations.Open(preselects: false);
        hints.StartSelectionPanelHint(decorations, CompleteStepButton.Node);
    }

    void Photograph()
    {
        State = GameState.BoxPacking;
        decorations.Hide();
        // Stones fall in one after the other, so an early press could find some missing. This puts
        // them all in place before the picture is taken.
        Accessory.FinishStones();
        PhotoCamera.TryToDoPhoto();
    }

    /// <summary>
    /// Runs whether the collect effect completes or is skipped. The task info is stored before the
    /// mini-game is completed, so it is ready for whatever follows.
    /// </summary>
    void Pack() => Run(async () =>
    {
        await BoxPacking.Pack(Accessory);
        Node.Require<AccessoryTaskChecker>().SetInfoAboutTask();
        Game.CompleteMiniGame(() => Delay.Seconds(UntilReward));
    });
}
