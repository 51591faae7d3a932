/*
 * Holds what differs between ingredients in one table, and builds the draggable nodes from it.
 * Make looks up a type's entry, assembles the node with its picture and drag components, and lets
 * StyleFor choose the component that acts when the ingredient is added to the cup. A new type
 * needs an entry in the table, and its style must suit the functional that the cup holds for it.
 */
using Game.MiniGames.Kitchen.Coffee.Data;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>
/// Pour and Kettle look for an AddPourIngredientFunctional in the cup, Jar for an
/// AddJarPowderFunctional and Honey for an AddHoneyFunctional. Drop only hides the ingredient in
/// the hand.
/// </summary>
enum AddStyle { Pour, Kettle, Jar, Honey, Drop }

/// <summary>The look of an ingredient, and the way in which it gets into the cup.</summary>
/// <param name="Sound">The sound of pouring, whose length is that of the pour.</param>
/// <param name="Angle">The angle of the tipped vessel, in degrees.</param>
sealed record IngredientKit(string Picture, AddStyle Style, string Color = "#FFFFFF", string Sound = "coffee-pour", float Angle = 62)
{
    const string ThickSound = "coffee-pour-thick";

    /// <summary>
    /// MakingCoffeeScene calls Make for each enum value, so a type without an entry throws while
    /// the scene is built. Only Pour and Kettle use Sound and Angle, and Drop ignores the colour
    /// too.
    /// </summary>
    public static readonly IReadOnlyDictionary<GeneralIngredientType, IngredientKit> All = new Dictionary<GeneralIngredientType, IngredientKit>
    {
        [GeneralIngredientType.Cocoa] = new("cocoa", AddStyle.Jar, "#8A5236"),
        [GeneralIngredientType.Milk] = new("milk", AddStyle.Pour, "#FFFBF4"),
        [GeneralIngredientType.Coffee] = new("coffee", AddStyle.Kettle, "#6B3A2A", Angle: 48),
        [GeneralIngredientType.Caramel] = new("caramel", AddStyle.Pour, "#EE9A36", ThickSound, Angle: 138),
        [GeneralIngredientType.Chocolate] = new("chocolate", AddStyle.Pour, "#5E2C1C", ThickSound),
        [GeneralIngredientType.OrangeJuice] = new("orange-juice", AddStyle.Pour, "#FFA22E", Angle: 74),
        [GeneralIngredientType.Crema] = new("crema", AddStyle.Pour, "#FFF0D8", ThickSound),
        [GeneralIngredientType.Honey] = new("honey", AddStyle.Honey, "#FFB52E"),
        [GeneralIngredientType.OrangeSlices] = new("orange-slices", AddStyle.Drop),
        [GeneralIngredientType.Ice] = new("ice", AddStyle.Drop),
        [GeneralIngredientType.TopOrangeSlice] = new("top-orange", AddStyle.Drop),
        [GeneralIngredientType.SakuraPowder] = new("sakura-powder", AddStyle.Jar, "#FF9CC4"),
        [GeneralIngredientType.LavenderPowder] = new("lavender-powder", AddStyle.Jar, "#A98BF0"),
        [GeneralIngredientType.MatchaTeaPowder] = new("matcha-powder", AddStyle.Jar, "#8CCB4E"),
        [GeneralIngredientType.SakuraFlower] = new("sakura-flower", AddStyle.Drop),
        [GeneralIngredientType.Candies] = new("candies", AddStyle.Drop),
    };

    /// <summary>Creates the ingredient that is pulled out of the panel.</summary>
    public static GeneralCoffeeIngredient Make(GeneralIngredientType type)
    {
        var (kit, art) = (All[type], MakingCoffeeScene.Art);
        var node = new Node(type.ToString());
        node.Add(new SortingGroup { SortingOrder = CoffeeDepth.Hand });
        var vessel = art.Put(node, kit.Picture);
        node.Add(new BoxCollider(1.5f, 1.8f));
        node.Add<DragNDrop2D>();
        node.Add(new DragNDrop2DByTargets { IsClearTargetsInDisable = false });
        // The order of adding matters: this component requires both drag components when it is
        // enabled, and the style added next requires this one.
        var ingredient = node.Add(new GeneralCoffeeIngredient(type));
        node.Add(kit.StyleFor(vessel));
        return ingredient;
    }

    IngredientStyle StyleFor(Sprite vessel)
    {
        var (art, color) = (MakingCoffeeScene.Art, Drawing(Color));
        // The last arm serves Drop, and would also take a new style that has no arm of its own.
        return Style switch
        {
            AddStyle.Pour => new PourGeneralIngredient
            {
                Mouth = art.Point(Picture, "spout"), Color = color,
                PouringSound = Sound, Angle = Angle
            },
            AddStyle.Kettle => new CoffeeKettle(vessel)
            {
                Mouth = art.Point(Picture, "spout"), Color = color,
                PouringSound = Sound, Angle = Angle
            },
            AddStyle.Jar => new JarGeneralIngredient { Mouth = art.Point(Picture, "mouth"), Color = color },
            AddStyle.Honey => new HoneyJar { Mouth = art.Point(Picture, "mouth"), Color = color },
            _ => new SimpleDragGeneralIngredient(),
        };
    }

    /// <summary>
    /// Inside this record Color means the hex string, so the engine's type is reached through its
    /// namespace.
    /// </summary>
    static Color Drawing(string hex) => Engine.Color.Hex(hex);
}
