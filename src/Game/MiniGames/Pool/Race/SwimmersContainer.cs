namespace Game.MiniGames.Pool.Race;

/// <param name="player">The child's doll, in the nearest lane.</param>
sealed class SwimmersContainer(Swimmer player, Swimmer[] enemies)
{
    public Swimmer Player => player;
    public Swimmer[] Enemies => enemies;

    /// <summary>All swimmers: first the opponents, then the player.</summary>
    public IReadOnlyList<Swimmer> Swimmers { get; } = [.. enemies, player];
}
