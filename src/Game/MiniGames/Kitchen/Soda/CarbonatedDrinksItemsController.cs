using Game.MiniGames.Kitchen.Soda.Items;

namespace Game.MiniGames.Kitchen.Soda;

/// <summary>Holds the items on the counter and moves them to their places.</summary>
sealed class CarbonatedDrinksItemsController : Component
{
    const float ItemsMoveTime = 1;

    static readonly Vector2 glassCenterPosition = StageArt.At(960, 880), waterMachineHidePosition = StageArt.At(-460, 922);

    CarbonatedDrinksGlass? glass;

    public required CarbonatedDrinksWaterPourMachine WaterPourMachine { get; init; }
    public required CarbonatedDrinksIceBucket IceBucket { get; init; }
    public required Raccoon Raccoon { get; init; }

    /// <summary>The chosen glass. It stands in the machine, and moves with it, until it is put on the table.</summary>
    public CarbonatedDrinksGlass Glass => glass ?? throw new InvalidOperationException("No glass has been chosen yet.");

    /// <summary>Puts the chosen glass into the machine, in place of the one before.</summary>
    public void PutGlass(int id)
    {
        glass?.Node.Destroy();
        glass = WaterPourMachine.Node.Add("Glass", WaterPourMachine.GlassUnderWater).Add(new CarbonatedDrinksGlass(id));
        Raccoon.Drink = glass.Node;
    }

    public Task MoveGlassToCarbonatedPosition() => Move(Glass.Node, WaterPourMachine.Node.PointToWorld(WaterPourMachine.GlassUnderGas));

    public async Task MoveGlassToCenterPosition()
    {
        Glass.Node.SetParent(Node);
        await Move(Glass.Node, Glass.Node.WorldPosition + new Vector2(0, 0.6f));
        await Move(Glass.Node, glassCenterPosition);
        Glass.PlayAnimationOfPlacing();
        Glass.ShowShadow();
    }

    public async Task HideWaterMachine()
    {
        await Move(WaterPourMachine.Node, waterMachineHidePosition);
        WaterPourMachine.Node.Active = false;
    }

    static Task Move(Node item, Vector2 to) => item.MoveTo(to, ItemsMoveTime).With(Ease.InOutSine).AsTask();
}
