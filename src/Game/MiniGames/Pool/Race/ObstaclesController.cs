/*
 * Puts each toy on a randomly drawn spawn point when created, and later unlocks or removes all
 * toys at once for the race controller.
 */
namespace Game.MiniGames.Pool.Race;

/// <summary>Lays out the toys, each time in another order.</summary>
sealed class ObstaclesController(Obstacle[] obstacles, Vector2[] spawnPoints) : Component
{
    public IReadOnlyList<Obstacle> Obstacles => obstacles;

    protected override void OnCreate()
    {
        // Shuffles the given array itself; with 3 toys and 5 points, two points stay empty.
        Chance.Shuffle(spawnPoints);
        for (var i = 0; i < Math.Min(obstacles.Length, spawnPoints.Length); i++) obstacles[i].Node.Position = spawnPoints[i];
    }

    /// <summary>Removes all toys.</summary>
    public void Clear()
    {
        // GiveWay, unlike Pop, raises no OnObstacleDestroyed and plays no sound.
        foreach (var toy in obstacles)
            if (toy.Node.Active) toy.GiveWay();
    }

    public void SetInteractable()
    {
        foreach (var toy in obstacles) toy.IsInteractable = true;
    }
}
