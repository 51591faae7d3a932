namespace Spares.Characters;

/// <summary>Puts any picture in place of one of a doll's own, such as painted cloth on a dress.</summary>
public sealed class TestSkeletalAttach : Component
{
    /// <param name="Slot">Where it is seen.</param>
    /// <param name="Key">The doll's own picture whose place and size it takes.</param>
    public readonly record struct ChangePath(string Slot, string Key);

    /// <summary>What can be changed, by the number that callers use.</summary>
    public List<ChangePath> changePats { get; init; } =
    [
        new("outfit_torso", "outfit/outfit_0.torso"), new("sleeve_near", "outfit/outfit_0.sleeve_near"),
        new("sleeve_far", "outfit/outfit_0.sleeve_far"), new("outfit_hips", "outfit/outfit_0.hips"),
    ];

    /// <param name="picture">Null gives the doll its own back.</param>
    public void ChangePathByIndex(int index, Picture? picture)
    {
        var (path, doll) = (changePats[index], Node.Require<Skeleton>());
        if (picture == null) doll.ClearSlot(path.Slot);
        else doll.FitSlot(path.Slot, path.Key, picture);
    }
}
