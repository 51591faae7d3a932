namespace Engine.Interface;

/// <summary>Puts children in equal cells, row by row from the upper left.</summary>
public sealed class Grid : Layout
{
    /// <summary>The size of a cell; 0: that of the first child.</summary>
    public Vector2 Cell { get; set; }

    /// <summary>The number of columns; 0: as many as the frame has room for.</summary>
    public int Columns { get; set; }

    protected override Vector2 Growth => Columns > 0 ? Vector2.One : Vector2.UnitY;

    protected override void Place()
    {
        var step = (Cell == default ? Members[0].FullSize : Cell) + new Vector2(Spacing);
        var room = Frame.FullSize.X - Rims.X - Rims.Z + Spacing;
        var columns = Math.Clamp(Columns > 0 ? Columns : (int)(room / step.X + 0.001f), 1, Members.Count);
        var rows = (Members.Count + columns - 1) / columns;
        var corner = Fit(new Vector2(columns, rows) * step - new Vector2(Spacing));
        for (var i = 0; i < Members.Count; i++)
            Put(Members[i], corner + new Vector2(i % columns, -(i / columns)) * step + new Vector2(step.X - Spacing, Spacing - step.Y) / 2);
    }
}
