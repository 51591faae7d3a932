/*
 * Builds the ladle on its peg and wires its two activities, which share one SpoonWaterFiller.
 * Filling at the bucket is possible only while it is empty, and a finished DropWaterToBake calls
 * heat.
 */
using Game.MiniGames.Pool.Sauna.Activities;
using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>Adds the ladle, which hangs on the wall and carries water from the bucket to the stove.</summary>
static class Spoon
{
    public static void AddTo(Node root, Vector2 peg, Bucket bucket, Stove stove, Action heat, InteractiveZone water,
        InteractiveZone bake, InteractiveZone doll)
    {
        Art.Put(root, "peg", peg, Layers.Wall);
        // Drawn one step above the ladle's Wall + 5, so that the ladle seems to hang on the peg.
        Art.Put(root, "peg-end", peg, Layers.Wall + 6);
        var node = Art.Put(root, "ladle", peg - Art.Point("ladle", "hole")).Node;
        var filler = new SpoonWaterFiller(Art.Put(node, "ladle-water", Art.Point("ladle", "water"), 1));
        var tool = Tool.AddTo(node, new BoxCollider { Size = new(2, 3.9f), Offset = new(0.3f, 1.3f) }, Layers.Wall + 5,
            [water, bake, doll], Place);
        node.Require<DragNDrop2D>().IsNeededAt = at => Place().IsOnVessel(at);
        var lip = node.Add("Lip", Art.Point("ladle", "lip")).Add(new Spout { Sound = "", Width = 0.3f });
        node.Add(new GetWaterFromBucket(tool, filler, bucket));
        node.Add(new DropWaterToBake(tool, filler, lip, stove)).OnComplete += heat;

        // Asked anew each time, so the ladle's target changes from bucket to stove as soon as it
        // is filled.
        InteractiveZone Place() => filler.IsFilled ? bake : water;
    }
}
