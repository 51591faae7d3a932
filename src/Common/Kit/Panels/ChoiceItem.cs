namespace Common.Kit.Panels;

/// <summary>One thing to choose from, with its number, picture and lock.</summary>
/// <param name="Picture">A square picture that can be recognised at a height of 90 pixels.</param>
public sealed record ChoiceItem(int Id, string Picture)
{
    /// <summary>The name of a smaller picture that is drawn on top.</summary>
    public string? Motif { get; init; }

    /// <summary>The name of a picture of the same size that is drawn on top without the tint.</summary>
    public string? Cover { get; init; }

    /// <summary>The tint of a picture that is drawn in light greys.</summary>
    public Color Tint { get; init; } = Color.White;

    public LockType Lock { get; init; } = LockType.Free;

    /// <summary>The name under which a locked item is saved in the player's data. It must never change.</summary>
    public string UniqueID { get; init; } = "";

    public int SidekickID { get; init; } = -1;

    /// <summary>The price in diamonds; 0 means the usual price of its lock.</summary>
    public int Price { get; init; }

    /// <summary>An item that shows a drop of colour, for paint or nail polish.</summary>
    public static ChoiceItem Colour(int id, Color colour) => new(id, "ui/panels/swatch") { Tint = colour };

    /// <summary>An item that has to be bought for the usual 30 diamonds.</summary>
    public static ChoiceItem Paid(int id, string picture, string uniqueID) =>
        new(id, picture) { Lock = LockType.Paid, UniqueID = uniqueID };

    /// <summary>Adds the picture and its motif to a slot.</summary>
    internal Image AddTo(Node slot, float size)
    {
        var isColour = Picture == "ui/panels/swatch";
        if (isColour) size *= 1.15f;
        var image = slot.AddImage(Picture, size: new(size), name: "Picture");
        (image.KeepsShape, image.Tint, image.TakesTouches) = (true, Tint, false);
        if (isColour) image.Node.AddImage("ui/panels/swatch-gloss", size: new(size)).TakesTouches = false;
        if (Cover != null) image.Node.AddImage(Cover, size: new(size)).TakesTouches = false;
        if (Motif == null) return image;
        var motif = image.Node.AddImage(Motif, new(0, -0.11f * size), new(0.56f * size));
        (motif.KeepsShape, motif.TakesTouches) = (true, false);
        return image;
    }
}
