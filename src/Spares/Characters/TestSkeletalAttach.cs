namespace Spares.Characters;

/// <summary>Replaces one of a doll's pictures by any other one, such as painted cloth on a dress.</summary>
public sealed class TestSkeletalAttach : Component
{
    /// <param name="Slot">The slot that shows the picture.</param>
    /// <param name="Key">The doll's own picture whose place and size the new one gets.</param>
    public readonly record struct ChangePath(string Slot, string Key);

    /// <summary>The pictures that can be replaced, by the index that callers use.</summary>
    public List<ChangePath> changePats { get; init; } =
    [
        new("outfit_torso", "outfit/outfit_0.torso"), new("sleeve_near", "outfit/outfit_0.sleeve_near"),
        new("sleeve_far", "outfit/outfit_0.sleeve_far"), new("outfit_hips", "outfit/outfit_0.hips"),
    ];

    /// <param name="picture">null: the doll's own picture again.</param>
    public void ChangePathByIndex(int index, Picture? picture)
    {
        var (path, doll) = (changePats[index], Node.Require<Skeleton>());
        if (picture == null) doll.ClearSlot(path.Slot);
        else doll.FitSlot(path.Slot, path.Key, picture);
    }
}
