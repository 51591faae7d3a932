namespace Common.Kit.Missions;

/// <summary>A mission in which the child picks one of several things. If the mission is skipped, the first one is taken.</summary>
public abstract class ChoiceMission(SelectableItemsPanel panel) : GuidedMission
{
    /// <summary>Does what has to happen before the panel opens, such as moving the camera.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    /// <summary>Puts the chosen thing on stage, in place of the one before.</summary>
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
