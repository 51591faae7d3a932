namespace Game.Reception.Salon;

/// <summary>What masters take into their hands, by the name under which others ask for it.</summary>
static class MasterSkins
{
    /// <summary>Things of the floor are drawn in the floor's size, a doll's own in the doll's.</summary>
    const float FloorThing = 2.3f;

    public const string None = "default";

    static readonly Dictionary<string, string> things = new()
    {
        ["bottle_shampoo"] = "floor1/shampoo", ["hair_dryer"] = "floor1/dryer", ["hairbrush"] = "floor1/hairbrush",
        ["scissors"] = "floor1/scissors",
        ["curlingHair"] = "floor1/curling-iron", ["shower"] = "doll/props/barber-shower", ["towel"] = "floor1/towel-unfolded",
        ["twisted"] = "floor1/twisted",
        ["textile"] = "floor1/scissors", ["meter"] = "floor1/meter", ["handCream"] = "doll/props/hand-cream",
        ["powder"] = "doll/props/powder",
        ["perfume"] = "doll/props/perfume-1", ["cake"] = "floor1/cake", ["decanter"] = "doll/props/decanter-",
    };

    /// <summary>What the other hand has meanwhile.</summary>
    static readonly Dictionary<string, string> others = new() { ["textile"] = "doll/props/textile" };

    /// <param name="glasses">What the master usually wears.</param>
    /// <param name="variant">Which one of the kind, such as a juice, from 0.</param>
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
