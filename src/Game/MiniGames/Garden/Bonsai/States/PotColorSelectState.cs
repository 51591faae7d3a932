namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>Lets the child choose one of the colours in which the pot's shape comes.</summary>
sealed class PotColorSelectState(BonsaiStage stage) : BonsaiState(stage)
{
    protected override async Task Play()
    {
        var colors = Stage.PotShape.Colors;
        var panel = SelectableItemsPanel.AddTo(Stage.Canvas, [.. colors.Select((color, id) => ChoiceItem.Colour(id, color))], "PotColors");
        await Until(Choose(panel, id =>
        {
            Stage.Home.SetPotColor(colors[id]);
            AudioController.PlaySound("bonsai-glaze");
        }));
    }
}
