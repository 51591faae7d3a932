/*
 * Builds the same hall each time from fixed numbers: a camera, a tiled wall and floor, two of each
 * piece of furniture, and dolls that differ in hair and outfit.
 */
namespace Bench;

/// <summary>A busy hall: twelve dolls walk past furniture under a ceiling of lights.</summary>
sealed class DollsScene : Scene
{
    const int Count = 12;
    const float GameSize = 0.34f;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera());
        Root.Add("Wall", new(0, 2.2f)).Add(new Sprite("room/hall-wall") { Mode = SpriteMode.Tiled, Size = new(28.8f, 6.5f) });
        Root.Add("Floor", new(0, -3.2f)).Add(new Sprite("room/hall-floor") { Mode = SpriteMode.Tiled, Size = new(28.8f, 4.4f) });
        string[] things = ["window", "ceiling-light", "sofa-back", "plant", "coffee-counter", "armchair-back", "floor-lamp", "rug"];
        // Halving i places each thing twice in a row, 1.2 apart; the first two names hang at
        // height 3.
        for (var i = 0; i < things.Length * 2; i++)
            Root.Add(things[i / 2], new(i * 1.2f - 9, i / 2 < 2 ? 3 : -1)).Add(new Sprite("room/" + things[i / 2]));
        for (var i = 0; i < Count; i++)
        {
            var node = Root.Add("Doll", new(i * 1.5f - 8.2f, -3 - i % 3 * 0.4f));
            // A negative width mirrors every second doll.
            node.Scale = new(i % 2 == 0 ? GameSize : -GameSize, GameSize);
            // The lower a doll stands, by i % 3, the higher its order.
            node.Add(new SortingGroup { SortingOrder = i % 3 });
            var doll = node.Add(new Skeleton("doll"));
            doll.Wear("hair", $"hair_{i + 1}");
            doll.Wear("outfit", $"outfit_{i + 1}");
            doll.Play("walk_0");
        }
    }
}
