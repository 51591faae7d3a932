namespace Game.Characters;

/// <summary>Puts any picture in place of one of a doll's own, such as painted cloth on a dress.</summary>
public sealed class TestSkeletalAttach : Component
{
    /// <param name="Slot">Where it is seen.</param>
    /// <param name="Key">The doll's own picture whose place and size it takes.</param>
    public readonly record struct ChangePath(string Slot, string Key);

    /// <summary>What can be changed, by the number that callers use.</summary>
    public IReadOnlyList<ChangePath> changePats { get; init; } = [.. ((string[])["torso", "sleeve_near", "sleeve_far", "hips"])
        .Select(part =>
        new ChangePath(part is "torso" or "hips" ? $"outfit_{part}" : part, $"outfit/outfit_0.{part}"))];

    /// <param name="picture">Null gives the doll its own back.</param>
    public void ChangePathByIndex(int index, Picture? picture)
    {
        var (path, doll) = (changePats[index], Node.Require<Skeleton>());
        if (picture == null) doll.ClearSlot(path.Slot);
        else doll.FitSlot(path.Slot, path.Key, picture);
    }
}
