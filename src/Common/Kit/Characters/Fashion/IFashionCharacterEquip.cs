namespace Common.Kit.Characters.Fashion;

/// <summary>A doll that can be dressed.</summary>
public interface IFashionCharacterEquip
{
    void EquipChangeItem(string itemSkin, ItemType itemType);
}

/// <summary>A doll that remembers what it wears, because judges will look at it.</summary>
public interface IFashionCharacterParticipantEquip : IFashionCharacterEquip
{
    void EquipChangeItem(FashionChangeItemData fashionChangeItemData, string itemSkin, ItemType itemType);
}
