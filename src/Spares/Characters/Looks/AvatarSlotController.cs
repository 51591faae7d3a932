namespace Spares.Characters.Looks;

/// <summary>A thing that is worn on several slots of a skeleton.</summary>
/// <param name="Slots">The slots that show the thing.</param>
/// <param name="Keys">The skeleton's picture for each of them, such as "outfit/outfit_3.torso".</param>
public sealed record DressSlots(int ID, string[] Slots, string[] Keys);

/// <summary>Dresses a skeleton slot by slot, over its other clothes. A new dress replaces the one before.</summary>
public sealed class AvatarSlotController : Component
{
    public required IReadOnlyList<DressSlots> AllDressData { get; init; }

    public DressSlots? currentDress { get; private set; }

    public void SetDress(int index)
    {
        var (next, doll) = (AllDressData[index], Node.Require<Skeleton>());
        foreach (var slot in currentDress?.Slots ?? AllDressData.SelectMany(dress => dress.Slots)) doll.SetSlot(slot, null);
        currentDress = next;
        foreach (var (slot, key) in next.Slots.Zip(next.Keys)) doll.FitSlot(slot, key);
    }
}
