namespace Game.Characters.Clients;

/// <summary>A client of whom only the head is seen. Here a negative number takes the thing off.</summary>
public class SkeletalClientClothAndMakeUpStateControllerHead : SkeletalClientClothAndMakeUpStateController
{
    protected override bool Has(TypeSetOnPersItems itemType) => itemType is >= TypeSetOnPersItems.Hair and <= TypeSetOnPersItems.Skin or TypeSetOnPersItems.Eyes;

    public override void PutOn(TypeSetOnPersItems itemType, int itemId)
    {
        base.PutOn(itemType, itemId);
        if (itemId < 0 && Has(itemType)) TakeOff(itemType);
    }

    public override void LoadItems() { }

    /// <summary>Only remembers it.</summary>
    public virtual void SetId(TypeSetOnPersItems itemType, int itemId)
    {
        if (Has(itemType) && itemType != TypeSetOnPersItems.Eyes) Remember(itemType, itemId);
    }

    public int GetHairsId() => GetId(TypeSetOnPersItems.Hair);
}
