namespace Common.Kit.Painting;

/// <summary>Hangs a cape round the neck of a doll that is served in the salon, and hides the arms below it.</summary>
public static class Cape
{
    /// <param name="picture">The cape's picture in the doll's own size, 420 pixels high.</param>
    public static void PutOn(Skeleton doll, string picture)
    {
        foreach (var slot in ArmsOf(doll)) doll.SetSlot(slot, null);
        doll.SetSlot("beads", Picture.Load(picture), offset: new(0, -40));
    }

    public static void TakeOff(Skeleton doll)
    {
        foreach (var slot in ArmsOf(doll)) doll.ClearSlot(slot);
        doll.ClearSlot("beads");
        AudioController.PlaySound("sfx_apron");
    }

    static IEnumerable<string> ArmsOf(Skeleton doll) =>
        from slot in doll.Slots where slot.Bone.StartsWith("arm_") || slot.Bone.StartsWith("hand_") select slot.Slot;
}
