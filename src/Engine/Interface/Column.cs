/*
 * Measures the widest member and the summed height first, since Fit needs both to give the corner
 * from which members are stacked downwards.
 */
namespace Engine.Interface;

/// <summary>Puts children below each other, from the top.</summary>
public sealed class Column : Layout
{
    protected override Vector2 Growth => Vector2.UnitY;

    protected override void Place()
    {
        var size = new Vector2(0, (Members.Count - 1) * Spacing);
        foreach (var member in Members) size = new(Math.Max(size.X, member.FullSize.X), size.Y + member.FullSize.Y);
        var corner = Fit(size);
        foreach (var member in Members)
        {
            // With heights 100 and 50 and spacing 24, the middles lie 50 and 149 below the first
            // corner.
            Put(member, corner + new Vector2(size.X, -member.FullSize.Y) / 2);
            corner.Y -= member.FullSize.Y + Spacing;
        }
    }
}
