namespace Game.MiniGames.Pool.Race;

/// <summary>Looks ahead of the swimmer. A toy there stops it, and when the way is free, it goes on with the next stroke.</summary>
sealed class ObstaclesChecker(Swimmer swimmer) : Component, ITriggerEnter, ITriggerExit
{
    readonly List<Obstacle> onTheWay = [];

    public bool IsObstaclesDetected => onTheWay.Count > 0;
    public Obstacle? FirstObstacle => onTheWay.FirstOrDefault();

    public static ObstaclesChecker AddTo(Swimmer swimmer, float line)
    {
        var node = swimmer.Node.Add("Ahead", new(0.45f, line - swimmer.Node.Y));
        node.Add(new BoxCollider(0.3f, 0.3f) { IsTrigger = true });
        return node.Add(new ObstaclesChecker(swimmer));
    }

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (other.Node.Get<Obstacle>() is not { } toy || onTheWay.Contains(toy)) return;
        onTheWay.Add(toy);
        if (onTheWay.Count == 1) swimmer.Body.Kind = BodyKind.Static;
    }

    void ITriggerExit.OnTriggerExit(Collider other)
    {
        if (other.Node.Get<Obstacle>() is { } toy && onTheWay.Remove(toy) && onTheWay.Count == 0) swimmer.Body.Kind = BodyKind.Dynamic;
    }
}
