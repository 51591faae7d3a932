/*
 * Looks up an item's skin and type in one shared table and passes them to the doll, which does the
 * dressing; the service itself keeps no state.
 */
namespace Common.Kit.Characters.Fashion;

/// <summary>Puts things to wear on the dolls of a show.</summary>
public sealed class FashionShowCharacterEquiperService : Component
{
    static FashionChangeItemsBySkinsData changeItemsBySkinsData => FashionChangeItemsBySkinsData.All;

    public void EquipCharacter(FashionShowCharacter character, FashionChangeItemData item)
    {
        var (type, skin) = changeItemsBySkinsData.GetSkinByFashionChangeItemData(item);
        // Thrown before the doll changes, so its look and its list of worn things stay as they
        // were.
        if (skin == null) throw new ArgumentException($"No skin shows {item}.");
        // A participant also notes the item in place of one of the same category and raises
        // OnEquipItem, but ignores one it already wears.
        if (character is FashionShowParticipant participant) participant.EquipChangeItem(item, skin, type);
        else character.EquipChangeItem(skin, type);
    }

    /// <summary>Puts on one random thing of every category.</summary>
    public void EquipCharacterRandomize(FashionShowCharacter character)
    {
        // Goes through EquipCharacter, so a participant notes these things too.
        foreach (var category in Enum.GetValues<FashionChangeCategory>())
            EquipCharacter(character, changeItemsBySkinsData.GetRandomFashionChangeItemData(category));
    }

    public bool IsHasSkinInData(string skin) => changeItemsBySkinsData.IsHasSkin(skin);

    public FashionChangeItemData GetDataBySkin(string skin) => changeItemsBySkinsData.GetDataBySkin(skin);

    public ItemType GetItemTypeByChangeType(FashionChangeCategory changeCategory) =>
        changeItemsBySkinsData.GetItemTypeByChangeType(changeCategory);
}
