namespace Game.Reception.Visits;

/// <summary>
/// A doll that turns round is mirrored, with all that she wears. Pictures with writing have a second version, whose name ends in "_flip"
/// and which is worn while she looks to the right.
/// </summary>
public sealed class SkeletalAttachmentFlip : Component
{
    const string FLIP_KEY = "_flip";

    public required SkeletalAttachmentSetter Attachments { get; init; }
    public required CharacterFlip CharacterFlip { get; init; }

    protected override void OnEnable() => CharacterFlip.OnFlip += FlipTo;

    protected override void OnDisable() => CharacterFlip.OnFlip -= FlipTo;

    public void FlipTo(RotationDirection direction)
    {
        foreach (var (slot, attachment, offset) in Attachments.slotAttachments)
            if (attachment.Contains(FLIP_KEY))
                Attachments.Wear(slot, direction == RotationDirection.Left ? attachment[..^FLIP_KEY.Length] : attachment, offset);
    }
}
