using Game.Kit.Motion;

namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>An ice cube or a fruit: it falls into the drink, splashes, and bobs there.</summary>
sealed class CarbonatedDrinksFloatingItem : Component
{
    Drink? below;

    public static CarbonatedDrinksFloatingItem AddTo(Node parent, string picture, Vector2 at, float scale = 1)
    {
        var item = parent.Add("Item", at);
        item.Scale = new(scale);
        item.Add(new Sprite(picture, Depth.InWater));
        item.Add<FloatingItemAnimator>();
        return item.Add<CarbonatedDrinksFloatingItem>();
    }

    /// <param name="path">In the world. Its last point is where it comes to rest.</param>
    public async Task Fall(Drink drink, float seconds, params Vector2[] path)
    {
        below = drink;
        if (!await Node.MoveAlong(path, seconds).With(Ease.InSine)) return;
        if (await Node.PunchPosition(new(0, -0.12f), 0.5f, vibrato: 4, elasticity: 0.6f)) Node.Require<FloatingItemAnimator>().StartFloatingAnimation();
    }

    protected override void OnUpdate()
    {
        if (below == null || Node.WorldPosition.Y > below.Surface.Y) return;
        below.Splash(Node.WorldPosition.X);
        below = null;
    }
}
