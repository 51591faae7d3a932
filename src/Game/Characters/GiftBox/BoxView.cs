namespace Game.Characters.GiftBox;

/// <summary>The pictures of a gift box. Its node is the floor below it.</summary>
sealed class BoxView
{
    /// <summary>From the floor to the middle of the pictures.</summary>
    static readonly Vector2 middle = new(0, 2);

    readonly Dictionary<BoxPart, Sprite> parts = [];

    public BoxView(Node node, int order)
    {
        node.Add("Box", middle).Add(new Sprite("gift/box", order));
        foreach (var part in Enum.GetValues<BoxPart>()) parts[part] = node.Add(part.ToString(), middle).Add(new Sprite { SortingOrder = order });
    }

    /// <summary>A number without a picture changes nothing.</summary>
    public Sprite Show(BoxPart part, int index)
    {
        var name = $"gift/{part.ToString().ToLowerInvariant()}-{index}";
        if (Picture.Exists(name)) parts[part].Picture = Picture.Load(name);
        return parts[part];
    }
}
