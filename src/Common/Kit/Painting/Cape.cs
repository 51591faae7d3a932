namespace Common.Kit.Painting;

/// <summary>Hangs a cape round the neck of a doll that is served in the salon, and hides the arms below it.</summary>
public static class Cape
{
    static readonly string[] below =
    [
        "arm_upper_near", "arm_lower_near", "hand_near", "cuff_near", "sleeve_near",
        "arm_upper_far", "arm_lower_far", "hand_far", "cuff_far", "sleeve_far",
    ];

    /// <param name="picture">The cape's picture in the doll's own size, 420 pixels high.</param>
    public static void PutOn(Skeleton doll, string picture)
    {
        foreach (var slot in below) doll.SetSlot(slot, null);
        doll.SetSlot("beads", Picture.Load(picture), offset: new(0, -40));
    }

    public static void TakeOff(Skeleton doll)
    {
        foreach (var slot in below) doll.ClearSlot(slot);
        doll.ClearSlot("beads");
        AudioController.PlaySound("sfx_apron");
    }
}
