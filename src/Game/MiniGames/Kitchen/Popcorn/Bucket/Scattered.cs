/*
 * Places small pictures with Add and lets them all fall with Drop, which first stops the falls
 * before it.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>Small things that fall onto the popcorn one after the other.</summary>
sealed class Scattered
{
    readonly List<Tween> drops = [];

    public List<Node> Points { get; } = [];

    public void Add(Node parent, string picture, Vector2 place, float turn, float size, int order)
    {
        var point = CookingPopCornScene.Art.Put(parent, picture, place, order).Node;
        (point.Rotation, point.Scale) = (turn, new(size));
        Points.Add(point);
    }

    public void Drop()
    {
        Stop();
        // The falls start together; random durations let them land one by one.
        foreach (var point in Points) drops.Add(point.DoDrop(new(0, Chance.Range(1.2f, 2.6f)), Chance.Range(0.3f, 0.55f)));
    }

    public void Stop()
    {
        foreach (var drop in drops) drop.Kill();
        // Forgets the killed tweens but keeps Points, so that Drop can be called again.
        drops.Clear();
    }
}
