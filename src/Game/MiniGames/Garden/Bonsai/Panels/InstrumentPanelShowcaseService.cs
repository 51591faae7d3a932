/*
 * Shows the player's progress through the tools in a masked window over a long column of icons.
 * Steps mark a tool as current or passed; passing the last tool of a group sets the next scroll
 * position in nextY and sends the window away. The column is moved during hiding or just before
 * showing, so the next group is in place when the window returns.
 */
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Panels;

/// <summary>
/// The tools as a column of icons at the left edge. It shows those of the nine that come next, and scrolls on in three steps.
/// </summary>
sealed class InstrumentPanelShowcaseService : Component
{
    /// <summary>
    /// Three icons fit into the height: the outer ones are 174 from the middle, which leaves 76 to
    /// each edge.
    /// </summary>
    const float StartY = 332, Step = 174, Height = 500, Width = 176, Left = 104;

    /// <summary>The column's positions after the seed, the insecticide and the pliers.</summary>
    public const float FirstTimePanelContentMoveY = 916, SecondTimePanelContentMoveY = 1500, ThirdTimePanelContentMoveY = 1920;

    /// <summary>
    /// Y counts downwards and equals the scroll position that brings the icon to the middle. At 916
    /// the fertilizer is in the middle, with the watering can 174 above and the insecticide 174
    /// below, while the seed, at 506, is 410 above and masked. The last tool of a group must match
    /// the cases in SetInstrumentAsPassed.
    /// </summary>
    static readonly (BonsaiInstrumentType Type, string Picture, float Y)[] places =
    [
        (BonsaiInstrumentType.SoilPack, "soil-pack", StartY - Step), (BonsaiInstrumentType.Shovel, "shovel", StartY),
        (BonsaiInstrumentType.Seed, "seed", StartY + Step),
        (BonsaiInstrumentType.WateringCan, "watering-can", FirstTimePanelContentMoveY - Step),
        (BonsaiInstrumentType.Fertilizer, "fertilizer", FirstTimePanelContentMoveY),
        (BonsaiInstrumentType.Insecticide, "insecticide", FirstTimePanelContentMoveY + Step),
        (BonsaiInstrumentType.Wire, "wire", SecondTimePanelContentMoveY - Step / 2),
        (BonsaiInstrumentType.ScissorsWire, "scissors-wire", SecondTimePanelContentMoveY + Step / 2),
        (BonsaiInstrumentType.ScissorsLeaves, "scissors-leaves", ThirdTimePanelContentMoveY),
    ];

    /// <summary>Seconds for which the column stays after a tick, so that the child sees it.</summary>
    const float LeavesAfter = 0.7f;

    StageIcon[] icons = [];
    PanelMover mover = null!;
    /// <summary>
    /// Where the column is to stand next; it takes effect when MoveInstrumentContentY runs.
    /// </summary>
    float nextY = StartY;

    public Frame Content { get; private set; } = null!;

    public static InstrumentPanelShowcaseService AddTo(Node canvas)
    {
        var window = canvas.AddFrame("Instruments", new(-Left, 0), new(Width, Height), At.Left).Node;
        window.Add(new FrameMask { Radius = 70 });
        var content = window.AddFrame("Content", new(0, StartY));
        // Centred at -1126, midway between the first and last scroll positions. The length is the
        // 1588 between them plus 468 to spare.
        var way = content.Node.AddSlider("ui/progress/bar-frame", "ui/progress/bar-fill",
            position: new(0, -(StartY + ThirdTimePanelContentMoveY) / 2),
            length: ThirdTimePanelContentMoveY - StartY + 2 * Step + 120, name: "Way");
        // The slider is mere decoration here, so it must not catch touches.
        foreach (var image in way.Node.AllBelow<Image>()) image.TakesTouches = false;
        way.Node.Find("Track")!.Active = false;
        return window.Add(new InstrumentPanelShowcaseService
        {
            Content = content, icons = [
                .. places.Select(place => StageIcon.AddTo(content.Node, (int)place.Type, Art[place.Picture], new(0, -place.Y)))],
            mover = window.Add(new PanelMover { ShowPosition = new(Left, 0), HidePosition = new(-Left, 0) }),
        });
    }

    protected override void OnStart()
    {
        foreach (var icon in icons) icon.SetAsNeedToPass();
    }

    public void ShowInstrumentPanel()
    {
        // Repeated here because the panel may be shown before a delayed hide has moved the column.
        MoveInstrumentContentY();
        mover.ShowPanel();
    }

    /// <summary>
    /// The scroll is handed over as a callback: done at once, it would make the icons jump in full
    /// view during the wait.
    /// </summary>
    public void HideInstrumentPanel() => mover.HidePanel(MoveInstrumentContentY).After(LeavesAfter);

    void MoveInstrumentContentY() => Content.Position = Content.Position with { Y = nextY };

    public void SetInstrumentAsCurrentHandled(BonsaiInstrumentType type)
    {
        // Each icon is told yes or no, so marking one tool also clears the mark of the one before.
        foreach (var icon in icons) icon.SetAsCurrentInteracted(icon.Id == (int)type);
    }

    /// <summary>Ticks off a tool. After the last one of a group the column leaves, and comes back with the next group.</summary>
    public void SetInstrumentAsPassed(BonsaiInstrumentType type)
    {
        Array.Find(icons, icon => icon.Id == (int)type)?.SetAsPassed();
        // Other tools keep the position. ScissorsLeaves also hides the panel below but sets no new
        // position, as no group follows it.
        nextY = type switch
        {
            BonsaiInstrumentType.Seed => FirstTimePanelContentMoveY,
            BonsaiInstrumentType.Insecticide => SecondTimePanelContentMoveY,
            BonsaiInstrumentType.ScissorsWire => ThirdTimePanelContentMoveY,
            _ => nextY,
        };
        if (type is BonsaiInstrumentType.Seed or BonsaiInstrumentType.Insecticide or BonsaiInstrumentType.ScissorsWire
            or BonsaiInstrumentType.ScissorsLeaves)
            HideInstrumentPanel();
    }
}
