namespace Common.Characters.Clients;

/// <summary>What can be changed about a doll that is served in the salon.</summary>
public enum TypeSetOnPersItems
{
    None = 0, Hair = 1, Brows = 2, Eyeshadows = 3, Eyeslashes = 4, Lips = 5, Skin = 6, Hats = 7, Shoes = 8, Clothes = 9,
    Glasses = 10, Bags = 11, Bows = 12, Necklaces = 13, Hoops = 14, Earrings = 15, Bracelets = 16, Eyes = 17,
}

static class TypeSetOnPersItemsParts
{
    extension(TypeSetOnPersItems type)
    {
        /// <summary>The part of the doll's skeleton that shows the change; null if there is none.</summary>
        public string? Part => type switch
        {
            TypeSetOnPersItems.Hair => "hair",
            TypeSetOnPersItems.Brows => "brows",
            TypeSetOnPersItems.Eyeshadows => "shadow",
            TypeSetOnPersItems.Eyeslashes => "eyes",
            TypeSetOnPersItems.Lips => "mouth",
            TypeSetOnPersItems.Skin => "head",
            TypeSetOnPersItems.Hats => "hat",
            TypeSetOnPersItems.Shoes => "shoes",
            TypeSetOnPersItems.Clothes => "outfit",
            TypeSetOnPersItems.Glasses => "glasses",
            TypeSetOnPersItems.Bags => "bag",
            TypeSetOnPersItems.Bows => "bow",
            TypeSetOnPersItems.Necklaces => "beads",
            TypeSetOnPersItems.Hoops => "hoop",
            TypeSetOnPersItems.Earrings => "earrings",
            TypeSetOnPersItems.Bracelets => "bracelet",
            TypeSetOnPersItems.Eyes => "iris",
            _ => null,
        };
    }
}
