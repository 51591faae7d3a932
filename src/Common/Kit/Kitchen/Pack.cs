namespace Common.Kit.Kitchen;

/// <summary>
/// A pack of milk, or a bottle of water or cream. It comes as an <see cref="Recipes.Ingredient"/> that is carried to its place and tips
/// over there; its spout then pours. Its node is at its middle.
/// </summary>
public sealed class Pack : Component
{
    const float Above = 0.5f;

    public required Spout Spout { get; init; }

    public Ingredient Ingredient => field ??= Node.Require<Ingredient>();

    /// <param name="show">Where the pack waits for the child.</param>
    /// <param name="hide">Where the pack comes from and leaves to.</param>
    public static Pack AddMilk(Node parent, Vector2 show, Vector2 hide, int order) => AddTo(parent, "milk", Liquid.Milk, show, hide, order);

    /// <inheritdoc cref="AddMilk"/>
    public static Pack AddWater(Node parent, Vector2 show, Vector2 hide, int order) =>
        AddTo(parent, "water", Liquid.Water, show, hide, order);

    /// <inheritdoc cref="AddMilk"/>
    public static Pack AddCream(Node parent, Vector2 show, Vector2 hide, int order) =>
        AddTo(parent, "cream", Liquid.Cream, show, hide, order);

    static Pack AddTo(Node parent, string name, Color color, Vector2 show, Vector2 hide, int order)
    {
        var art = KitchenEffects.Art;
        var item = parent.Add(name);
        item.Add(new SortingGroup { SortingOrder = order });
        var shadow = art.Put(item, name + "-shadow");
        var isClear = Picture.Exists(art[name + "-back"]);
        var front = isClear ? name + "-front" : name;
        Liquid? content = null;
        if (isClear)
        {
            art.Put(item, name + "-back", order: 1);
            content = Liquid.AddTo(item, art, name + "-back", 2);
            (content.Tint, content.Level) = (color, 0.72f);
        }
        art.Put(item, front, order: 5);
        item.Add(new BoxCollider(1.7f, 3.2f));
        var mouth = art.Point(front, "spout");
        Ingredient.AddTo(item, new()
        {
            ShowPosition = show, HidePosition = hide, Mouth = mouth, PourOffset = new(0, Above), PourAngle = 108, IsLight = true,
        });
        item.Add(new DraggableShadow(shadow));
        return item.Add(new Pack { Spout = item.Add("Spout", mouth).Add(new Spout { Color = color, Content = content }) });
    }
}
