namespace Game.Characters.Clients;

/// <summary>
/// A doll that is served in the salon: it wears one item of each kind, by its number. Lids and mouth follow by themselves when it blinks,
/// laughs or is surprised.
/// </summary>
public class SkeletalClientClothAndMakeUpStateController : Component
{
    /// <summary>The lashes with which a client comes.</summary>
    const int FullLashes = 27;

    readonly Dictionary<TypeSetOnPersItems, int> ids = [];

    public Skeleton SkeletonAnimator { get => field ??= Node.Require<Skeleton>(); init; }

    protected override void OnStart() => LoadItems();

    /// <summary>-1 until something was put on.</summary>
    public int GetId(TypeSetOnPersItems itemType) => ids.GetValueOrDefault(itemType, -1);

    /// <summary>What can be changed about this client.</summary>
    protected virtual bool Has(TypeSetOnPersItems itemType) => itemType is not (TypeSetOnPersItems.None or TypeSetOnPersItems.Eyes);

    /// <summary>A negative number changes nothing; one that no item has is only remembered.</summary>
    public virtual void PutOn(TypeSetOnPersItems itemType, int itemId)
    {
        if (itemId < 0 || !Has(itemType)) return;
        ids[itemType] = itemId;
        if (itemType == TypeSetOnPersItems.Eyeslashes && itemId == FullLashes) Wear("eyes", "lashes");
        else if (itemType.Part is { } part && SkinNames.InOrder(SkeletonAnimator.Data, part) is var names && itemId < names.Count) Wear(part, names[itemId]);
    }

    public virtual void LoadItems() => PutOn(TypeSetOnPersItems.Eyeslashes, FullLashes);

    public virtual void SaveItems() { }

    protected void Remember(TypeSetOnPersItems itemType, int itemId) => ids[itemType] = itemId;

    protected void TakeOff(TypeSetOnPersItems itemType)
    {
        Remember(itemType, -1);
        if (itemType.Part is { } part) Wear(part, "");
    }

    void Wear(string part, string name)
    {
        SkeletonAnimator.Wear(part, name);
        if (part == "head" && name != "") SkeletonAnimator.Wear("body", name);
    }
}
