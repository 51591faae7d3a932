namespace Game.MiniGames.Fashion.Fitting;

sealed record HatsForHair(string hairkey, IReadOnlyList<string> hats)
{
    /// <summary>
    /// The hats that don't go with a hair: flaps over the ears and tight caps would hide or crush braids, buns and big curls.
    /// </summary>
    static readonly Dictionary<string, string[]> misfits = new()
    {
        ["hair_0"] = ["hat_9"], ["hair_2"] = ["hat_1", "hat_9"], ["hair_4"] = ["hat_9"], ["hair_5"] = ["hat_9"], ["hair_8"] = ["hat_9"],
        ["hair_15"] = ["hat_9"], ["hair_16"] = ["hat_9"], ["hair_17"] = ["hat_1", "hat_3", "hat_9"], ["hair_21"] = ["hat_9"],
        ["hair_27"] = ["hat_9"], ["hair_30"] = ["hat_9"], ["hair_33"] = ["hat_1", "hat_9"],
    };

    /// <summary>The hats for every hair that a doll can wear.</summary>
    public static IReadOnlyList<HatsForHair> All { get; } = Read();

    static List<HatsForHair> Read()
    {
        var doll = SkeletonData.Load("doll");
        var hats = AllOf(ItemType.Hat);
        return [.. AllOf(ItemType.Hair).Select(hair =>
        {
            var without = misfits.GetValueOrDefault(SkinNames.Read(hair).Name, []);
            return new HatsForHair(hair, [SkinVariant.Nothing, .. hats.Where(hat => !without.Contains(SkinNames.Read(hat).Name))]);
        })];

        List<string> AllOf(ItemType type) =>
        [
            .. SkinNames.All(doll, type),
            .. from feast in Enum.GetValues<Event>()
               let part = SkinNames.PartOf(type.ToEntry())
               from name in SkinNames.OfFeast(doll, part, feast)
               select SkinNames.Write(part, name),
        ];
    }
}
