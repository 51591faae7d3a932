namespace Game.Characters.Clients;

/// <summary>A client of whom only the head is seen. Here a negative number takes the thing off.</summary>
public class SkeletalClientClothAndMakeUpStateControllerHead : SkeletalClientClothAndMakeUpStateController
{
    public override void PutOn(TypeSetOnPersItems itemType, int itemId)
    {
        base.PutOn(itemType, itemId);
        if (itemId >= 0) return;
        SetId(itemType, itemId);
        TakeOff(itemType);
    }

    public int GetHairsId() => GetId(TypeSetOnPersItems.Hair);
}
