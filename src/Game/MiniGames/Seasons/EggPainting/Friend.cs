namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>
/// An animal on the table that watches how the egg is painted. Now and then it hops for joy, and always when it is touched.
/// </summary>
sealed class Friend : Component
{
    const float JumpHeight = 0.35f;

    static readonly (float From, float To) pause = (3.5f, 8);

    TweenEffectObject hop = null!;

    /// <param name="order">Behind the stand.</param>
    public static void AddTo(Node root, string picture, Vector2 at, int order)
    {
        var node = EggPaintingScene.Art.Put(root, picture, at, order).Node;
        node.Add(new PolygonCollider());
        node.Add(new Friend { hop = FunTouchItem.AddTo(node, JumpHeight) });
    }

    protected override void OnStart() => Run(Watch());

    IEnumerator Watch()
    {
        for (; ; )
        {
            yield return Wait.Seconds(Chance.Range(pause.From, pause.To));
            if (!hop.IsPlaying) hop.Effect.Apply(Node); // silently
        }
    }
}
