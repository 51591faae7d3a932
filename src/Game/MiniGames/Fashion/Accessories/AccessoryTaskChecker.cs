namespace Game.MiniGames.Fashion.Accessories;

/// <summary>Remembers what was made, for a visitor who may have wished for that very kind.</summary>
sealed class AccessoryTaskChecker : Component
{
    public void SetInfoAboutTask() =>
        AccessoryTaskData.LastCreatedAccessoryType = TaskInfo.TaskInProgress ? SceneLoaderParams.AccessoryType : AccessoryType.None;
}
