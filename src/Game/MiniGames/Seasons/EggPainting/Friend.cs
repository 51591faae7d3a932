namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>An animal on the table that watches the painting. It hops for joy now and then, and whenever it is touched.</summary>
sealed class Friend : Component
{
    const float JumpHeight = 0.35f;

    static readonly (float From, float To) pause = (3.5f, 8);

    TweenEffectObject hop = null!;

    /// <param name="order">The sorting order, behind the stand.</param>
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
            if (!hop.IsPlaying) hop.Effect.Apply(Node); // applied directly, so that there is no sound
        }
    }
}
