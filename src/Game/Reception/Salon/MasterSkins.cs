namespace Game.Reception.Salon;

/// <summary>The things that masters take into their hands, by the names under which other code asks for them.</summary>
static class MasterSkins
{
    /// <summary>The scale of a thing from the floor in a master's hand. Pictures of the doll's own things fit as they are.</summary>
    const float FloorThing = 2.3f;

    public const string None = "default";

    static readonly Dictionary<string, string> things = new()
    {
        ["bottle_shampoo"] = "floor1/shampoo", ["hair_dryer"] = "floor1/dryer", ["hairbrush"] = "floor1/hairbrush",
        ["scissors"] = "floor1/scissors",
        ["curlingHair"] = "floor1/curling-iron", ["towel"] = "floor1/towel-unfolded",
        ["twisted"] = "floor1/twisted",
        ["textile"] = "floor1/scissors", ["meter"] = "floor1/meter", ["handCream"] = "doll/props/hand-cream",
        ["powder"] = "doll/props/powder",
        ["perfume"] = "doll/props/perfume-1", ["cake"] = "floor1/cake", ["decanter"] = "doll/props/decanter-",
    };

    /// <summary>The pictures in the other hand, which reaches further. The first may hold something, too.</summary>
    static readonly Dictionary<string, string> others = new()
    {
        ["textile"] = "doll/props/textile", ["shower"] = "doll/props/barber-shower",
    };

    /// <param name="glasses">What the master usually wears.</param>
    /// <param name="variant">The number of the variant, such as the kind of a juice, from 0.</param>
    public static void Take(Skeleton doll, string skin, string glasses, int variant)
    {
        doll.ClearSlot("prop_near");
        doll.ClearSlot("prop_far");
        if (others.TryGetValue(skin, out var other)) doll.SetSlot("prop_far", Picture.Load(other), upright: true);
        doll.Wear("glasses", skin == "glasses" ? "glasses_2" : glasses);
        if (!things.TryGetValue(skin, out var picture)) return;
        if (picture.EndsWith('-')) picture += variant + 1;
        doll.SetSlot("prop_near", Picture.Load(picture),
            picture.StartsWith("doll/", StringComparison.Ordinal) ? 1 : FloorThing, upright: true);
    }
}
