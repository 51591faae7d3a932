/*
 * Creates six eggs under one node and shows the chosen one. Select switches the eggs and drops
 * their common node onto the place given by the stand, so the stand must have its final kind by
 * then. The scene hands Eggs to the drawing state.
 */
namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>The eggs to choose from. Each keeps its own paint, between its white shell and the shine.</summary>
sealed class PaintedEgg : Component
{
    public const int Kinds = 6;

    const float Size = 0.8f, DropHeight = 2.4f, DropSeconds = 0.45f;

    EggStand stand = null!;

    public IReadOnlyList<DrawableObject> Eggs { get; private set; } = [];

    public static PaintedEgg AddTo(Node root, EggStand stand)
    {
        var node = root.Add("Egg");
        node.Scale = new(Size);
        return node.Add(new PaintedEgg { stand = stand, Eggs = [.. Enumerable.Range(0, Kinds).Select(kind => AddEgg(node, kind))] });
    }

    /// <summary>
    /// Layers shell, paint and shine at the orders 20, 21 and 22. The paint uses the shell's
    /// picture but starts empty, and takes its touches through the shell's larger collider.
    /// </summary>
    static DrawableObject AddEgg(Node parent, int kind)
    {
        var node = parent.Add($"Egg{kind}");
        node.Active = false;
        var shell = EggPaintingScene.Art.Put(node, $"egg-{kind}", order: EggDepth.Egg).Node;
        shell.Add(new BoxCollider(10, 12) { Offset = new(0, 4.2f) }); // lets a stroke also begin beside the egg
        var paint = EggPaintingScene.Art.Put(node, $"egg-{kind}", order: EggDepth.Egg + 1).Node
            .Add(new Drawable { HitTarget = shell, StartsEmpty = true, DrawRadius = 40, SoftEdge = 7 });
        EggPaintingScene.Art.Put(node, $"egg-{kind}-shine", order: EggDepth.Egg + 2);
        return node.Add(new DrawableObject(paint) { ID = kind });
    }

    /// <summary>Drops the chosen egg into the stand.</summary>
    public void Select(int id)
    {
        foreach (var egg in Eggs)
            if (egg.ID == id) egg.Select();
            else egg.Deselect();
        // Stops a drop that is still running when another egg is chosen, so that two tweens don't
        // pull at the same node.
        Node.KillTweens();
        (Node.Position, Node.Scale) = (stand.EggPlace, new(Size));
        Node.MoveLocalTo(stand.EggPlace, DropSeconds).From(stand.EggPlace + new Vector2(0, DropHeight)).With(Ease.OutBounce);
        AudioController.PlaySound("egg-drop");
    }
}
