namespace Ovra;

/// <summary>Gives all children an equal share of the room, side by side or one below the other.</summary>
sealed class EqualShares(bool isVertical) : Layout
{
    protected override Vector2 Growth => isVertical ? Vector2.UnitY : Vector2.UnitX;

    protected override void Place()
    {
        var room = Frame.FullSize - new Vector2(Rims.X + Rims.Z, Rims.Y + Rims.W);
        var share = (room - (Members.Count - 1) * Spacing * Growth) / (Growth * (Members.Count - 1) + Vector2.One);
        var middle = Fit(room) + share * new Vector2(0.5f, -0.5f);
        foreach (var member in Members)
        {
            member.Size += share - member.FullSize;
            Put(member, middle);
            middle += (share + new Vector2(Spacing)) * Growth * new Vector2(1, -1);
        }
    }
}
