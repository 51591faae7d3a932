namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>A long wooden spoon that comes by itself, stirs, and leaves.</summary>
static class Stirrer
{
    const float TurnsPerSecond = 1.2f, Reach = 0.5f, Tilt = 22, High = 8;

    /// <param name="place">The place where the spoon's bowl moves, from the vessel.</param>
    /// <param name="order">The sorting order within the vessel.</param>
    public static async Task Stir(Node vessel, Liquid liquid, Vector2 place, int order, float seconds)
    {
        var spoon = KitchenEffects.Art.Put(vessel, "stirrer", place + new Vector2(0, High), order).Node;
        await spoon.MoveLocalTo(place, 0.8f).With(Ease.OutSine);
        liquid.Splash(spoon.WorldPosition.X, 0.5f);
        var sound = spoon.Add(new PlaySoundComponent("stir") { Loop = true });
        await spoon.SwayAlong(seconds, share =>
        {
            var (sin, cos) = MathF.SinCos(share * MathF.Round(seconds * TurnsPerSecond) * MathF.Tau);
            liquid.Ripple(0.5f + 0.35f * sin, 0.5f);
            return new(new Vector2(Reach * sin, 0.1f * (cos - 1)), -Tilt * sin, default);
        });
        sound.Enabled = false;
        await spoon.MoveBy(new(0, High), 0.8f).With(Ease.InSine);
        spoon.Destroy();
    }
}
