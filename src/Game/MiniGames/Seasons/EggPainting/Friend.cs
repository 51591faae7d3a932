namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>An animal on the table that watches the painting. It hops for joy now and then, and whenever it is touched.</summary>
sealed class Friend : Component
{
    const float JumpHeight = 0.35f;

    static readonly (float From, float To) pause = (3.5f, 8);

    /// <summary>The place beside the basket, at its right. It is so near that the animals don't hide the hen behind them.</summary>
    static readonly Vector2 besideBasket = new(3.95f, -4.5f);

    TweenEffectObject hop = null!;

    /// <param name="order">The sorting order, behind the stand.</param>
    public static Friend AddTo(Node root, string picture, Vector2 at, int order)
    {
        var node = EggPaintingScene.Art.Put(root, picture, at, order).Node;
        node.Add(new PolygonCollider());
        return node.Add(new Friend { hop = FunTouchItem.AddTo(node, JumpHeight) });
    }

    /// <summary>Makes room for the basket, behind which only ears and feet would be seen.</summary>
    public void StepAside(float seconds) =>
        Node.MoveLocalTo(besideBasket with { X = MathF.CopySign(besideBasket.X, Node.X) }, seconds).With(Ease.InOutSine);

    protected override void OnStart() => Run(Watch());

    IEnumerator Watch()
    {
        for (; ; )
        {
            yield return Wait.Seconds(Chance.Range(pause.From, pause.To));
            if (!hop.IsPlaying) hop.Effect.Apply(Node); // applied directly, so that there is no sound
        }
    }
}
