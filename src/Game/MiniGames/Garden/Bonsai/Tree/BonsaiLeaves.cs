using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Tree;

/// <summary>A cluster of leaves, with the wild twigs that the scissors cut off.</summary>
sealed class BonsaiLeaves(BonsaiData tree) : Component
{
    Node neat = null!, wild = null!;

    public bool IsTrimmed { get; private set; }

    /// <summary>
    /// The place where the blades cut, in the world, and the angle by which they turn for it. They come from outside, never across the
    /// trunk.
    /// </summary>
    public Vector2 CutPosition => Node.WorldPosition + new Vector2(IsLeft ? -0.6f : 0.6f, -0.3f);
    public float CutRotation => IsLeft ? -80 : 0;

    bool IsLeft => Node.X < 0;

    public static BonsaiLeaves AddTo(Node trunk, BonsaiData tree, int id, Vector2 place)
    {
        var node = trunk.Add($"Leaves{id}", place);
        var wild = Art.Put(node, $"{tree.Name}-wild-{id}", order: 14 + 2 * id).Node;
        var neat = Art.Put(node, $"{tree.Name}-leaves-{id}", order: 15 + 2 * id).Node;
        (wild.Scale, neat.Scale) = (Vector2.Zero, Vector2.Zero);
        var phase = id * 0.2f;
        node.SwayAlong(4.5f + 0.4f * id, share =>
            new(new(0, 0.02f * MathF.Sin((share + phase) * MathF.Tau)), 1.6f * MathF.Sin((share + phase) * MathF.Tau), default)).Loop();
        return node.Add(new BonsaiLeaves(tree) { neat = neat, wild = wild });
    }

    public void Unfold()
    {
        neat.ScaleTo(1, 0.9f).With(Ease.OutBack);
        neat.PunchRotation(8, 1, 3);
        AudioController.PlaySound("bonsai-leaves");
    }

    public void RunWild() => wild.ScaleTo(1, 0.8f).With(Ease.OutElastic);

    public void SetTrimmed()
    {
        IsTrimmed = true;
        Particles.Show(BonsaiEffects.Leaves(tree), Node.WorldPosition, order: 70);
        wild.ScaleTo(0.5f, 0.45f).With(Ease.InBack).OnDone(() => wild.Active = false);
        neat.PunchScale(new Vector2(0.09f, -0.07f), 0.9f, 5);
    }
}
