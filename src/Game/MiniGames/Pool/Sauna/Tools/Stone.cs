/*
 * Builds the stove's stone as a draggable tool whose marked place is the stove zone, and runs the
 * heat callback when StoneToBake completes.
 */
using Game.MiniGames.Pool.Sauna.Activities;
using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>Adds the stone for the stove. There is always another one in the basket.</summary>
static class Stone
{
    public static Node AddTo(Node root, Vector2 basket, Stove stove, Action heat, InteractiveZone bake, InteractiveZone doll)
    {
        Art.Put(root, "basket", basket, Layers.Bucket + 10);
        var node = Art.Put(root, "stone", basket + Art.Point("basket", "stone")).Node;
        var tool = Tool.AddTo(node, new CircleCollider(0.8f), Layers.Bucket + 11, [bake, doll], () => bake);
        // Tool.AddTo has to run first, because it adds the DragNDrop2D that is required here.
        node.Require<DragNDrop2D>().IsNeededAt = bake.IsOnVessel;
        node.Add(new StoneToBake(tool, stove)).OnComplete += heat;
        return node;
    }
}
