namespace Common.Kit.Characters.Fashion;

/// <summary>A doll that is dressed for a fashion show: a judge, the player's doll or the rival.</summary>
public class FashionShowCharacter : Component, IFashionCharacterEquip
{
    public DollsSkinController dollsSkinController => field ??= Node.Require<DollsSkinController>();

    public AnimationControllerBase animationController => field ??= Node.Require<AnimationControllerBase>();

    /// <summary>
    /// Slots that stay empty because they would cover what is put on. None does: brows and lips lie above face paint, which the doll keeps.
    /// </summary>
    public IReadOnlyList<string> hatMasks { get; init; } = [];

    /// <summary>Adds a doll in its natural size, seen from the front. Scale the parent to change its size.</summary>
    protected static T AddTo<T>(Node parent, T character) where T : FashionShowCharacter
    {
        var doll = parent.AddDoll(-1, front: true, size: 1);
        doll.Node.Get<PersonageAnimationController>()!.Destroy();
        doll.Node.Add(new AnimationControllerBase(doll.Doll));
        return doll.Node.Add(character);
    }

    public virtual void EquipChangeItem(string itemSkin, ItemType itemType)
    {
        dollsSkinController.Equip(itemSkin, itemType);
        foreach (var slot in hatMasks) dollsSkinController.Doll.SetSlot(slot, null);
    }
}
