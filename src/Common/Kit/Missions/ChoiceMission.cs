namespace Common.Kit.Missions;

/// <summary>A mission in which the child picks one of several things. If the mission is skipped, it is the first one.</summary>
public abstract class ChoiceMission(SelectableItemsPanel panel) : GuidedMission
{
    /// <summary>What has to be done before the panel opens, such as moving the camera.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    /// <summary>Puts what is chosen on stage, in place of the choice before.</summary>
    protected abstract void Put(int id);

    protected override async Task Play()
    {
        await Prepare();
        await Choose(panel, Put);
    }

    public override Task Skip()
    {
        Put(0);
        return Task.CompletedTask;
    }
}
