namespace Spares.Characters.Clients;

/// <summary>
/// A client of the salon with a skeleton. It wears one item of each kind, by its number. Its lids follow the named moments of its
/// animations.
/// </summary>
public class SkeletalClientClothAndMakeUpStateController : Component
{
    /// <summary>The number of the lashes with which a client comes.</summary>
    const int FullLashes = 27;

    readonly Dictionary<TypeSetOnPersItems, int> ids = [];
    EyeLids? lids;

    public Skeleton SkeletonAnimator { get => field ??= Node.Require<Skeleton>(); init; }

    private protected EyeLids Lids => lids ??= new(SkeletonAnimator);

    protected override void OnStart()
    {
        LoadItems();
        SkeletonAnimator.Moment += OnMoment;
    }

    protected override void OnDisable() => SkeletonAnimator.Moment -= OnMoment;

    protected override void OnDestroy() => lids?.Dispose();

    /// <summary>Moves the lids at the named moments of an animation. Other moments change nothing.</summary>
    protected virtual void OnMoment(string moment)
    {
        if (moment == "eyes_open") Lids.Show(EyeState.Open, EyeState.Open);
        else if (moment == "eyes_half") Lids.Show(EyeState.Half, EyeState.Half);
        else if (moment == "eyes_closed") Lids.Show(EyeState.Closed, EyeState.Closed);
    }

    /// <summary>The number of the item that is worn; -1 before the first one.</summary>
    public int GetId(TypeSetOnPersItems itemType) => ids.GetValueOrDefault(itemType, -1);

    /// <summary>Whether this client can wear items of that kind.</summary>
    protected virtual bool Has(TypeSetOnPersItems itemType) => itemType is not (TypeSetOnPersItems.None or TypeSetOnPersItems.Eyes);

    /// <summary>Puts an item on. A negative number changes nothing; a number without an item is stored, but nothing is shown.</summary>
    public virtual void PutOn(TypeSetOnPersItems itemType, int itemId)
    {
        if (itemId < 0 || !Has(itemType)) return;
        ids[itemType] = itemId;
        WearRemembered(itemType);
        lids?.Refresh();
    }

    public virtual void LoadItems() => PutOn(TypeSetOnPersItems.Eyeslashes, FullLashes);

    public virtual void SaveItems() { }

    protected void Remember(TypeSetOnPersItems itemType, int itemId) => ids[itemType] = itemId;

    protected void WearRemembered(TypeSetOnPersItems itemType)
    {
        var id = GetId(itemType);
        if (itemType == TypeSetOnPersItems.Eyeslashes && id == FullLashes) Wear("eyes", "lashes");
        else if (id >= 0 && itemType.Part is { } part && SkinNames.InOrder(SkeletonAnimator.Data, part) is var names && id < names.Count)
            Wear(part, names[id]);
    }

    protected void TakeOff(TypeSetOnPersItems itemType)
    {
        Remember(itemType, -1);
        if (itemType.Part is { } part) Wear(part, "");
        lids?.Refresh();
    }

    void Wear(string part, string name)
    {
        SkeletonAnimator.Wear(part, name);
        foreach (var slot in SkeletonAnimator.Slots.Where(slot => slot.Part == part)) SkeletonAnimator.ClearSlot(slot.Slot);
        if (part == "head" && name != "") Wear("body", name);
    }

    /// <summary>
    /// Shows an item in one slot only, until the client puts on something else there. An item that the slot doesn't have changes nothing.
    /// </summary>
    public void SetAttachment(string slotName, int itemId)
    {
        var (_, _, part, picture) = SkeletonAnimator.Slots.First(slot => slot.Slot == slotName);
        if (part != "" && itemId >= 0 && SkinNames.InOrder(SkeletonAnimator.Data, part) is var names && itemId < names.Count)
            SetAttachment(slotName, picture.Replace("*", names[itemId]));
    }

    /// <param name="attachmentName">The picture's name in the art, such as "hair/hair_3.front".</param>
    public void SetAttachment(string slotName, string attachmentName)
    {
        if (SkeletonAnimator.Piece(attachmentName) != null) SkeletonAnimator.FitSlot(slotName, attachmentName);
    }

    public void SetAttachment(IEnumerable<string> slots, int itemId)
    {
        foreach (var slot in slots) SetAttachment(slot, itemId);
    }

    public void UnsetAttachment(string slotName) => SkeletonAnimator.SetSlot(slotName, null);

    public void UnsetAllAttachments(IEnumerable<string> slots)
    {
        foreach (var slot in slots) UnsetAttachment(slot);
    }
}
