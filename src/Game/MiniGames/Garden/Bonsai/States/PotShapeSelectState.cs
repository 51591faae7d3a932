/*
 * Shows the pot, then passes the chosen id to Put. The id is an index into BonsaiPotShapeData.All,
 * so the panel must list the shapes in that order.
 */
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
        // PotColorSelectState takes its colours from this shape.
        Stage.PotShape = shape;
        Stage.Pot.HidePotGraphics();
        Stage.Home.SetPotShape(shape);
        // Keep this after SetPotShape, as the soil's position is read from Home.
        Stage.Tree!.SetInPosition(Stage.Home.SoilPosition + Stage.Tree.Data.PlaceIn(shape.Type));
        AudioController.PlaySound("bonsai-pot");
    }
}
