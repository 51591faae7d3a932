/*
 * Spreads drops over the doll's head and torso, transparent at first. Activate shows one at full
 * strength and lets it fade within two seconds; it can be called again before the drop has dried.
 */
using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>A drop of water on the doll, which dries.</summary>
sealed class WaterDrop(Sprite spriteRenderer) : Component
{
    const float FadeTime = 2;

    /// <summary>None is below an eye, where it would be a tear.</summary>
    static readonly (string Slot, Vector2 Place, float Size)[] places =
    [
        ("head", new(-0.48f, -0.62f), 0.7f), ("head", new(0.2f, 0.22f), 0.6f), ("head", new(0.62f, 0.3f), 0.5f),
        ("head", new(-0.42f, -0.1f), 0.5f),
        ("torso", new(-0.3f, 0.5f), 0.8f), ("torso", new(0.25f, 0.1f), 0.6f), ("torso", new(-0.1f, -0.45f), 0.7f),
    ];

    Tween? tween;

    public static IReadOnlyList<WaterDrop> AddTo(Avatar avatar)
    {
        // Makes one bone-following node for each different slot, so the seven drops share two
        // nodes, and their places are relative to those.
        var parts = places.Select(place => place.Slot).Distinct()
            .ToDictionary(slot => slot, slot => avatar.Node.Add(slot).Add(new BoneFollower(avatar.Doll, slot)).Node);
        return [.. places.Select(place =>
        {
            var drop = Art.Put(parts[place.Slot], "drop", place.Place, Layers.Doll + 1);
            (drop.Node.Scale, drop.Tint) = (new(place.Size), Color.White.WithAlpha(0));
            return drop.Node.Add(new WaterDrop(drop));
        })];
    }

    public void Activate()
    {
        // Without this, a fade still running would go on thinning the drop that has just been
        // renewed.
        tween?.Kill();
        spriteRenderer.Tint = Color.White;
        tween = spriteRenderer.FadeTo(0, FadeTime);
    }
}
