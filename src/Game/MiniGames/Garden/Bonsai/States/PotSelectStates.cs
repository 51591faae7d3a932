namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>Moves the finished tree into a pot of the child's choice.</summary>
sealed class PotShapeSelectState(BonsaiStage stage) : BonsaiState(stage)
{
    protected override async Task Play()
    {
        await Until(Stage.Camera.Show(BonsaiCameraService.PotChose));
        await Until(Choose(Stage.PotShapes, id => Put(BonsaiPotShapeData.All[id])));
    }

    void Put(BonsaiPotShapeData shape)
    {
        Stage.PotShape = shape;
        Stage.Pot.HidePotGraphics();
        Stage.Home.SetPotShape(shape);
        Stage.Tree!.SetInPosition(Stage.Home.SoilPosition + Stage.Tree.Data.PlaceIn(shape.Type));
        AudioController.PlaySound("bonsai-pot");
    }
}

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

/// <summary>Shows the child what it has grown, and praises it. The reward is paid before.</summary>
sealed class FinalState(BonsaiStage stage) : BonsaiState(stage)
{
    const float LookSeconds = 1.2f;

    protected override Enum? AnalyticsStep => null;

    protected override Task Play()
    {
        Stage.ClearAway();
        if (Stage.Tree is { } tree)
        {
            var leaves = BonsaiEffects.Leaves(tree.Data) with { Burst = 40, Area = new(6, 3), Life = (1.6f, 2.6f) };
            Particles.Show(leaves, tree.Node.PointToWorld(new(0, 3.6f)));
        }
        Stage.Game.CompleteMiniGame<WellDoneState>(Stage.Game.RewardCount, celebration: BonsaiCameraService.Final.Duration + LookSeconds);
        return Stage.Camera.Show(BonsaiCameraService.Final);
    }
}
