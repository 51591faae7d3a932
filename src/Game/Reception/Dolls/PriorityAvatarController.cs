namespace Game.Reception.Dolls;

/// <summary>How much the player has played with a doll. It is saved; who is played with least makes room first.</summary>
public sealed class PriorityAvatarController : Component
{
    /// <summary>A doll came with what was saved of it.</summary>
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

    /// <summary>Adds to what there is: who comes later stays longer.</summary>
    public void SetPriorityIndex(int value) => priorityIndex += value;

    public int GetPriorityIndex() => priorityIndex;

    public void SavePriorityIndex(PersonageController doll)
    {
        if (priorityNeedToSave && doll.GetSkinIndex() >= 0 && SaveManager.GetPriority(doll.GetSkinIndex()) != priorityIndex)
            SaveManager.SetPriority(doll, priorityIndex);
    }
}
