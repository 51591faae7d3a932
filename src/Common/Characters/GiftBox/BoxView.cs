namespace Common.Characters.GiftBox;

/// <summary>The pictures of a gift box. Its node is the floor below it.</summary>
sealed class BoxView
{
    /// <summary>The offset from the floor to the middle of the pictures.</summary>
    public static readonly Vector2 Middle = new(0, 2);

    readonly Dictionary<BoxPart, Sprite> parts = [];

    /// <param name="order">The sorting order of the body. Lid, ribbons and bow lie above it.</param>
    public BoxView(Node node, int order)
    {
        node.Add("Box", Middle).Add(new Sprite("gift/box", order));
        foreach (var part in Enum.GetValues<BoxPart>())
            parts[part] = node.Add(part.ToString(), Middle).Add(new Sprite { SortingOrder = order + 1 });
    }

    public Node this[BoxPart part] => parts[part].Node;

    /// <summary>Shows a lid, ribbon or bow. A number without a picture changes nothing.</summary>
    public Sprite Show(BoxPart part, int index)
    {
        var name = $"gift/{part.ToString().ToLowerInvariant()}-{index}";
        if (Picture.Exists(name)) parts[part].Picture = Picture.Load(name);
        return parts[part];
    }
}
