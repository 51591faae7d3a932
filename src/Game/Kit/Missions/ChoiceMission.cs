using Game.Kit.Panels;

namespace Game.Kit.Missions;

/// <summary>The child picks one of several things. Skipped, it is the first one.</summary>
public abstract class ChoiceMission(SelectableItemsPanel panel) : GuidedMission
{
    /// <summary>Before the panel opens, such as a framing.</summary>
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
