namespace Game.Reception.Dolls;

/// <summary>
/// Counts how much the player has played with a doll. The number is saved; the doll with the lowest one makes room first.
/// </summary>
public sealed class PriorityAvatarController : Component
{
    /// <summary>Raised with the saved number when a doll has come.</summary>
    public static event Action<int>? priorityInitialized;

    int priorityIndex;
    bool priorityNeedToSave;

    public void Initialize(int skinIndex)
    {
        if (SaveManager.GetPriority(skinIndex) is not (>= 1 and var saved)) return;
        (priorityIndex, priorityNeedToSave) = (saved, true);
        priorityInitialized?.Invoke(saved);
    }

    public void UpPriorityIndex()
    {
        priorityIndex++;
        priorityNeedToSave = true;
    }

    /// <summary>Adds to the number, so that a doll that comes later stays longer.</summary>
    public void SetPriorityIndex(int value) => priorityIndex += value;

    public int GetPriorityIndex() => priorityIndex;

    public void SavePriorityIndex(PersonageController doll)
    {
        if (priorityNeedToSave && doll.GetSkinIndex() >= 0 && SaveManager.GetPriority(doll.GetSkinIndex()) != priorityIndex)
            SaveManager.SetPriority(doll, priorityIndex);
    }
}
