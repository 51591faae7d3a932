/*
 * Sums the members' widths and gaps, takes the greatest height, and places them from the corner
 * that Fit returns for that size.
 */
namespace Engine.Interface;

/// <summary>Puts children side by side, from left to right.</summary>
public sealed class Row : Layout
{
    protected override Vector2 Growth => Vector2.UnitX;

    protected override void Place()
    {
        var size = new Vector2((Members.Count - 1) * Spacing, 0);
        foreach (var member in Members) size = new(size.X + member.FullSize.X, Math.Max(size.Y, member.FullSize.Y));
        var corner = Fit(size);
        foreach (var member in Members)
        {
            // Half the row's height, not the member's, centres all on one line.
            Put(member, corner + new Vector2(member.FullSize.X, -size.Y) / 2);
            corner.X += member.FullSize.X + Spacing;
        }
    }
}
