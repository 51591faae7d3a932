/*
 * Answers the item's OnChangedView, while enabled, with a burst of stars on the visible part of
 * each piece and one sound for them all.
 */
using Game.Reception.Halls;

namespace Game.Reception.Customization.Choosing;

/// <summary>A look that the player has chosen comes with sparks all over the thing.</summary>
public sealed class ParticleEffectOnChange(CustomizedItem item) : Component
{
    const int LeastSparks = 14, MostSparks = 60;
    /// <summary>
    /// Counted per square unit of the visible area: 2 by 3 units give 30 sparks, while 1 by 1 would
    /// give 5 and is raised to 14.
    /// </summary>
    const float SparksOfUnit = 5;

    protected override void OnEnable() => item.OnChangedView += Sparkle;

    protected override void OnDisable() => item.OnChangedView -= Sparkle;

    void Sparkle()
    {
        var seen = Camera.Main!.View;
        foreach (var area in item.Areas.Where(seen.Overlaps)) Sparkle(Vector2.Max(area.Min, seen.Min), Vector2.Min(area.Max, seen.Max));
        AudioController.PlaySound("sparkle");
        // Walls and floors stay still; chairs and the categories numbered after them bounce.
        if (item.ItemCategory > ItemCategory.Floor)
            foreach (var part in item.Parts) part.PunchScale(0.06f, 0.35f, 4);
    }

    static void Sparkle(Vector2 from, Vector2 to)
    {
        var size = to - from;
        Particles.Show(Effects.Stars with
        {
            Source = ParticleSource.Rectangle,
            Area = size,
            Speed = (0.3f, 1.6f),
            Burst = (int)Math.Clamp(size.X * size.Y * SparksOfUnit, LeastSparks, MostSparks),
        }, (from + to) / 2, order: FloorDepth.Cloud + 5);
    }
}
