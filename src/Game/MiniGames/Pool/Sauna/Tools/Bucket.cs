using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>The bucket, whose water never runs out. Things that dip into it are drawn between its two pictures.</summary>
sealed class Bucket : Component
{
    public Vector2 Water => Node.PointToWorld(Art.Point("bucket", "water"));

    public static Bucket AddTo(Node root, Vector2 place)
    {
        Art.Put(root, "bucket-front", place, Layers.Bucket + 2);
        return Art.Put(root, "bucket", place, Layers.Bucket).Node.Add(new Bucket());
    }

    public void Splash() => Particles.Show(Effects.Splash, Water, order: Layers.Bucket + 3);
}
