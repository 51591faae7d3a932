namespace Common.Economy.Counters;

/// <summary>Makes the pieces that fly, on a canvas of their own in front of everything, and reuses them.</summary>
public sealed class ResourceItemFactory : Component
{
    const int CanvasOrder = 880;
    const float Size = 84;

    readonly List<Image> pool = [];
    Node? sky;

    /// <summary>Returns a piece that is visible at once. Deactivate it to give it back.</summary>
    public Node GetItem(ResourceType type)
    {
        sky ??= World.Scene!.Root.AddCanvas("Flying", CanvasOrder).Node;
        var item = pool.Find(image => !image.Node.Active);
        if (item == null) pool.Add(item = sky.AddImage(PictureOf(type), size: new(Size), name: "Item"));
        (item.Picture, item.TakesTouches, item.Node.Active, item.Node.Scale) = (Picture.Load(PictureOf(type)), false, true, Vector2.One);
        return item.Node;
    }

    public static string PictureOf(ResourceType type) => "ui/counters/" + type switch
    {
        ResourceType.Eggs => "egg",
        ResourceType.Sun => "sun",
        ResourceType.Pumpkin => "pumpkin",
        ResourceType.Snowflake => "snowflake",
        _ => "diamond",
    };

    protected override void OnDestroy() => sky?.Destroy();
}
