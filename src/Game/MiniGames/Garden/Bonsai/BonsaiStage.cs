using Game.MiniGames.Garden.Bonsai.Panels;
using Game.MiniGames.Garden.Bonsai.Pot;
using Game.MiniGames.Garden.Bonsai.Tools;
using Game.MiniGames.Garden.Bonsai.Tree;

namespace Game.MiniGames.Garden.Bonsai;

/// <summary>The things on stage that the steps work with, and the child's choices so far.</summary>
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

    /// <summary>The tree; null until its card is chosen.</summary>
    public BonsaiAnimator? Tree { get; set; }

    public BonsaiPotShapeData PotShape { get; set; } = BonsaiPotShapeData.All[0];

    /// <summary>Removes everything that could still be touched or chosen, however early the game ends.</summary>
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
