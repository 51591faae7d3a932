namespace Common.Kit.Winning;

/// <summary>A visitor's wish for an accessory of one kind.</summary>
public sealed class AccessoryTaskData(int id, AccessoryType accessoryType) : TaskData(id)
{
    /// <summary>The kind of accessory that was made last while a visitor waited.</summary>
    public static AccessoryType LastCreatedAccessoryType { get; set; }

    public override bool IsCompleted() => LastCreatedAccessoryType == accessoryType;

    protected override void OnBeginTask()
    {
        LastCreatedAccessoryType = AccessoryType.None;
        SceneLoaderParams.AccessoryType = accessoryType;
        SceneLoader.SwitchToScene(Scenes.AccessoryCreation);
    }
}
