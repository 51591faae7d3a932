namespace Game.Reception.Visits;

/// <summary>A picture that a doll wears in a slot.</summary>
/// <param name="Offset">The picture's offset from the slot's bone, in pixels of the art.</param>
public sealed record SlotAttachment(string Slot, string Attachment, Vector2 Offset = default);

/// <summary>Gives a doll the pictures that only visitors wear.</summary>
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
