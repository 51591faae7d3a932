using Game.Kit.Accessories;
using Game.Kit.Hints;
using Game.Kit.Missions;
using Game.Kit.Panels;
using Game.Kit.Photos;
using Game.Kit.Winning;

namespace Game.MiniGames.Fashion.Accessories;

enum GameState { SelectAccessory, SelectDecoration, BoxPacking }

/// <summary>Leads through the workshop: an accessory, its stones, a photo of it, and the box.</summary>
sealed class GameController : Component
{
    const float UntilNear = 1, UntilPulse = 5, UntilReward = 1;

    DefaultHintService hints = null!;
    SelectableItemsPanel accessories = null!, decorations = null!;

    public required Action ComeNearer { get; init; }
    public required AccessoryKind Kind { get; init; }
    public required AccessoryCustomization AccessoryCustomization { get; init; }
    public required Node Canvas { get; init; }
    public required CompleteStepButton CompleteStepButton { get; init; }
    public required PhotoCamera PhotoCamera { get; init; }
    public required BoxPacking BoxPacking { get; init; }
    public required MiniGameController Game { get; init; }

    public GameState State { get; private set; }

    Accessory Accessory => AccessoryCustomization.Accessory!;

    protected override void OnCreate()
    {
        hints = DefaultHintService.Of(Node);
        CompleteStepButton.OnClicked += CompleteStage;
        PhotoCamera.PhotoCollectEffect!.OnCompleted += Pack;
        PhotoCamera.PhotoCollectEffect.OnSkip += Pack;
    }

    /// <summary>The first accessory stands there from the start.</summary>
    protected override void OnStart()
    {
        var looks = Enumerable.Range(0, AccessoryKind.Shapes * AccessoryKind.Looks);
        accessories = AddPanel("Accessory", [.. looks.Select(i => new ChoiceItem(i, Workshop.Art[Kind.Picture(i)]))]);
        accessories.OnSelected += index =>
        {
            AccessoryCustomization.SelectAccessory(new(Kind.Type, index));
            Accessory.Node.PunchScale(0.08f, 0.4f, 4);
            AudioController.PlaySound("accessory-put");
        };
        ShowButtonAtFirstChoiceOf(accessories);
        accessories.Show();
        CompleteStepButton.Show(UntilPulse);
        hints.StartSelectionPanelHint(accessories);
        Run(async () =>
        {
            await Delay.Seconds(UntilNear);
            if (State != GameState.BoxPacking) ComeNearer();
        });
    }

    SelectableItemsPanel AddPanel(string name, IReadOnlyList<ChoiceItem> items) =>
        new SidePanel(Canvas, items.Count, name).Fill(items, apply: null);

    void ShowButtonAtFirstChoiceOf(SelectableItemsPanel panel)
    {
        panel.OnSelected += ShowOnce;
        void ShowOnce(int index)
        {
            panel.OnSelected -= ShowOnce;
            CompleteStepButton.ShowForce();
        }
    }

    /// <summary>The child is content with what it has done so far.</summary>
    void CompleteStage()
    {
        CompleteStepButton.Hide();
        hints.CancelHint();
        if (State == GameState.SelectAccessory) Decorate();
        else if (State == GameState.SelectDecoration) Photograph();
    }

    void Decorate()
    {
        State = GameState.SelectDecoration;
        accessories.Hide();
        var accepted = Accessory.DecorationsData;
        decorations = AddPanel("Decoration", [.. accepted.Select((decoration, i) => new ChoiceItem(i, decoration.Icon))]);
        decorations.OnSelected += index =>
        {
            Accessory.SetDecoration(accepted[index]);
            hints.StartTapHint(CompleteStepButton.Node);
        };
        ShowButtonAtFirstChoiceOf(decorations);
        decorations.Mover.ShowPanel();
        decorations.Open(preselects: false);
        hints.StartSelectionPanelHint(decorations);
    }

    void Photograph()
    {
        State = GameState.BoxPacking;
        decorations.Hide();
        Accessory.FinishStones();
        PhotoCamera.TryToDoPhoto();
    }

    void Pack() => Run(async () =>
    {
        await BoxPacking.Pack(Accessory);
        await Delay.Seconds(UntilReward);
        AccessoryTaskData.LastCreatedAccessoryType = TaskInfo.TaskInProgress ? Kind.Type : AccessoryType.None;
        Game.CompleteMiniGame();
    });
}
