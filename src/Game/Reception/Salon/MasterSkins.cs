namespace Game.Reception.Salon;

/// <summary>The things that masters take into their hands, by the names under which other code asks for them.</summary>
static class MasterSkins
{
    public const string None = "default";

    static readonly Dictionary<string, string> things = new()
    {
        ["bottle_shampoo"] = "shampoo", ["hair_dryer"] = "barber-dryer", ["hairbrush"] = "hairbrush", ["scissors"] = "scissors",
        ["curlingHair"] = "curling-iron", ["towel"] = "towel", ["twisted"] = "twisted", ["textile"] = "scissors", ["meter"] = "meter",
        ["handCream"] = "hand-cream", ["powder"] = "powder", ["perfume"] = "atomizer-1", ["cake"] = "snack-2", ["decanter"] = "decanter-",
    };

    /// <summary>The pictures in the other hand, which reaches further. The first may hold something, too.</summary>
    static readonly Dictionary<string, string> others = new() { ["textile"] = "textile", ["shower"] = "barber-shower" };

    /// <param name="glasses">What the master usually wears.</param>
    /// <param name="variant">The number of the variant, such as the kind of a juice, from 0.</param>
    public static void Take(Skeleton doll, string skin, string glasses, int variant)
    {
        doll.ClearSlot("prop_near");
        doll.ClearSlot("prop_far");
        if (others.TryGetValue(skin, out var other)) doll.SetSlot("prop_far", Load(other), upright: true);
        doll.Wear("glasses", skin == "glasses" ? "glasses_2" : glasses);
        if (!things.TryGetValue(skin, out var thing)) return;
        doll.SetSlot("prop_near", Load(thing.EndsWith('-') ? thing + (variant + 1) : thing));
    }

    static Picture Load(string thing) => Picture.Load("doll/props/" + thing);
}
