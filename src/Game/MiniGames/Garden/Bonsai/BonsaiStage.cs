using Game.MiniGames.Garden.Bonsai.Panels;
using Game.MiniGames.Garden.Bonsai.Pot;
using Game.MiniGames.Garden.Bonsai.Tools;
using Game.MiniGames.Garden.Bonsai.Tree;

namespace Game.MiniGames.Garden.Bonsai;

/// <summary>Everything that the steps work with, and what the child has chosen so far.</summary>
sealed class BonsaiStage
{
    public required BonsaiCameraService Camera { get; init; }
    public required DefaultPotModel Pot { get; init; }
    public required CustomPotGraphicController Home { get; init; }
    public required BonsaiInstrumentsProvider Tools { get; init; }
    public required InstrumentPanelShowcaseService Icons { get; init; }
    public required BonsaiCards Cards { get; init; }
    public required BonsaiSoundService Sounds { get; init; }
    public required BonsaiHintService Hints { get; init; }
    public required SelectableItemsPanel PotShapes { get; init; }
    public required Node Canvas { get; init; }
    public MiniGameController Game { get; set; } = null!;

    /// <summary>Null until a card is chosen.</summary>
    public BonsaiAnimator? Tree { get; set; }

    public BonsaiPotShapeData PotShape { get; set; } = BonsaiPotShapeData.All[0];

    /// <summary>Leaves nothing to touch or to choose, however early the end comes.</summary>
    public void ClearAway()
    {
        Hints.CancelHint();
        Hints.EndStoneHint();
        AudioLauncher.StopPlayingSounds();
        Tools.Node.Active = false;
        Pot.HideZones();
        Cards.Node.Active = false;
        foreach (var panel in Canvas.AllBelow<SelectableItemsPanel>()) panel.Hide();
        Icons.HideInstrumentPanel();
        Canvas.GetBelow<DefaultUIService>()!.ShowProgressBar(false);
    }
}
