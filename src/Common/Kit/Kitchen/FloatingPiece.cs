namespace Common.Kit.Kitchen;

/// <summary>A piece that floats, such as ice, fruit or a marshmallow: it falls into a liquid, splashes once, and bobs there.</summary>
public sealed class FloatingPiece : Component
{
    Liquid? below;

    /// <param name="order">The sorting order, between the liquid and its veil.</param>
    public static FloatingPiece AddTo(Node parent, string picture, Vector2 at, float scale = 1, int order = 0)
    {
        var item = parent.Add("Item", at);
        item.Scale = new(scale);
        item.Add(new Sprite(picture, order));
        item.Add<FloatingItemAnimator>();
        return item.Add<FloatingPiece>();
    }

    /// <param name="path">The way of the fall in the world. The piece comes to rest at the last point.</param>
    public async Task Fall(Liquid into, float seconds, params Vector2[] path)
    {
        below = into;
        if (!await Node.MoveAlong(path, seconds).With(Ease.InSine)) return;
        if (await Node.PunchPosition(new(0, -0.12f), 0.5f, vibrato: 4, elasticity: 0.6f))
            Node.Require<FloatingItemAnimator>().StartFloatingAnimation();
    }

    protected override void OnUpdate()
    {
        if (below == null || Node.WorldPosition.Y > below.Surface.Y) return;
        below.Splash(Node.WorldPosition.X);
        below = null;
    }
}
