namespace Game.Reception.Visitors;

/// <summary>How much the player has played with a doll. It is saved; who is played with least makes room first.</summary>
public sealed class PriorityAvatarController : Component
{
    int priorityIndex;

    /// <summary>A doll took over what was saved for it.</summary>
    public static event Action<int>? priorityInitialized;

    public bool PriorityNeedToSave { get; private set; }

    public void Initialize(int skinIndex)
    {
        if (SaveManager.GetPriority(skinIndex) is not (>= 1 and var saved)) return;
        (priorityIndex, PriorityNeedToSave) = (saved, true);
        priorityInitialized?.Invoke(saved);
    }

    public void UpPriorityIndex()
    {
        priorityIndex++;
        PriorityNeedToSave = true;
    }

    /// <summary>Adds to what there is: who comes later stays longer.</summary>
    public void SetPriorityIndex(int value) => priorityIndex += value;

    public int GetPriorityIndex() => priorityIndex;

    public void SavePriorityIndex(PersonageController doll)
    {
        if (PriorityNeedToSave && doll.GetSkinIndex() >= 0 && SaveManager.GetPriority(doll.GetSkinIndex()) != priorityIndex) SaveManager.SetPriority(doll, priorityIndex);
    }
}
