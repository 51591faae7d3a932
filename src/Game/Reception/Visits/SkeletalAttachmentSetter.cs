namespace Game.Reception.Visits;

/// <summary>A picture that somebody wears in a slot.</summary>
/// <param name="Offset">In pixels of the art, from the slot's bone.</param>
public sealed record SlotAttachment(string Slot, string Attachment, Vector2 Offset = default);

/// <summary>Gives a doll what only visitors wear.</summary>
public sealed class SkeletalAttachmentSetter : Component
{
    public required Skeleton Doll { get; init; }
    public required IReadOnlyList<SlotAttachment> slotAttachments { get; init; }

    protected override void OnCreate() => Set();

    public void Set()
    {
        foreach (var (slot, attachment, offset) in slotAttachments) Wear(slot, attachment, offset);
    }

    internal void Wear(string slot, string attachment, Vector2 offset) => Doll.SetSlot(slot, Picture.Load(attachment), offset: offset);
}
