/*
 * Builds three stem joints, each the child of the one before, with a coil and two leaves on each,
 * all scaled to zero. Grow then reveals one joint with its leaves, and Wind reveals the coils.
 * Grow must be called for 0, 1 and 2 in that order, because a joint stays invisible while its
 * parent's scale is zero.
 */
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Tree;

/// <summary>The young plant. Each joint stands on the one before, so that the whole plant sways together.</summary>
sealed class Sprout : Component
{
    /// <summary>The angles by which the pairs of leaves are turned up.</summary>
    static readonly float[] spread = [12, 24, 34];

    readonly List<Node> joints = [], coils = [];
    readonly List<Node[]> pairs = [];

    public static Sprout AddTo(Node tree, BonsaiData data, float size)
    {
        var node = tree.Add("Sprout");
        node.Scale = new(size);
        var sprout = node.Add<Sprout>();
        sprout.Build(data.Name);
        return sprout;
    }

    void Build(string name)
    {
        var tip = Art.Point(name + "-stem", "tip");
        for (var i = 0; i < 3; i++)
        {
            var joint = Art.Put(i == 0 ? Node : joints[^1], name + "-stem", i == 0 ? default : tip, order: 10).Node;
            joints.Add(joint);
            coils.Add(Art.Put(joint, "coil", order: 12).Node);
            pairs.Add([.. new[] { 1, -1 }.Select(side =>
            {
                var leaf = Art.Put(joint, name + "-sprout-leaf", tip, order: 11).Node;
                // This is the leaf's final angle, which Grow reads back as the target of its turn.
                leaf.Rotation = side * spread[i];
                return leaf;
            })]);
            foreach (var part in (Node[])[joint, coils[i], .. pairs[i]]) part.Scale = Vector2.Zero;
        }
        Node.SwayAlong(3.2f, share => new(default, 2 * MathF.Sin(share * MathF.Tau), default)).Loop();
    }

    /// <summary>Pushes out the next joint and unfolds its two leaves.</summary>
    public async Task Grow(int joint)
    {
        // Scales multiply down the chain: at 0.9 each, the second joint shows at 0.9 and the third
        // at 0.81 of the first.
        await joints[joint].ScaleTo(joint == 0 ? 1 : 0.9f, 0.9f).From(new(0.4f, 0)).With(Ease.OutBack);
        for (var i = 0; i < 2; i++)
        {
            // The sides come in the same order as in Build, 1 and then -1.
            var (leaf, side) = (pairs[joint][i], i == 0 ? 1 : -1);
            AudioController.PlaySound("bonsai-leaves");
            leaf.TurnTo(leaf.Rotation, 0.8f).From(side * 75).With(Ease.OutBack);
            // A negative width mirrors the picture for the second leaf. On joint 0 that leaf turns
            // from -75 to -12 degrees.
            leaf.ScaleTo(new Vector2(side, 1), 0.8f).With(Ease.OutBack);
            await Delay.Seconds(0.35f);
        }
        await Delay.Seconds(0.6f);
    }

    public async Task Wind()
    {
        foreach (var coil in coils)
        {
            // Awaited one by one, so the wire climbs from the lowest joint upwards.
            await coil.ScaleTo(1, 0.45f).From(new(1.5f, 0)).With(Ease.OutQuad);
        }
        await Node.PunchScale(new Vector2(-0.05f, 0.06f), 0.5f, 4);
    }
}
