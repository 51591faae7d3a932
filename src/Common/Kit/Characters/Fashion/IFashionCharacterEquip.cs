namespace Common.Kit.Characters.Fashion;

/// <summary>Can be dressed.</summary>
public interface IFashionCharacterEquip
{
    void EquipChangeItem(string itemSkin, ItemType itemType);
}

/// <summary>Remembers what it wears, because judges will look at it.</summary>
public interface IFashionCharacterParticipantEquip : IFashionCharacterEquip
{
    void EquipChangeItem(FashionChangeItemData fashionChangeItemData, string itemSkin, ItemType itemType);
}
