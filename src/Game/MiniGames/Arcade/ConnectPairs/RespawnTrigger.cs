namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>A toy that has got out of the chamber pops up in its middle again.</summary>
sealed class RespawnTrigger(PairItemProducer producer, Box chamber) : Component
{
    protected override void OnPhysicsStep()
    {
        foreach (var item in producer.PairItemsForBinding)
            if (!chamber.Contains(item.Node.Position)) item.Spawn(default);
    }
}
