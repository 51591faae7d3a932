namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Brings a toy that has got out of the chamber back into its middle.</summary>
sealed class RespawnTrigger(PairItemProducer producer, Box chamber) : Component
{
    protected override void OnPhysicsStep()
    {
        foreach (var item in producer.PairItemsForBinding)
            if (!chamber.Contains(item.Node.Position)) item.Spawn(default);
    }
}
