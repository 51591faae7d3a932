namespace Game.MiniGames.Arcade;

/// <summary>Draws the game room around a machine: its wall and floor, and other machines far away.</summary>
static class GameHall
{
    /// <remarks>The machines aren't tinted, because that would cost a third of a frame.</remarks>
    public static void AddTo(Node parent, StageArt art, float floor, float scale, params ReadOnlySpan<(string Name, float X)> machines)
    {
        art.Put(parent, "1-room", order: -100);
        FarMachines.AddTo(parent, floor, scale, Color.White, order: -95, machines);
    }
}
