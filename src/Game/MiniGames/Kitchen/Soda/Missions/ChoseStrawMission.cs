using Game.Kit.Missions;
using Game.Kit.Panels;

namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class ChoseStrawMission(SelectableItemsPanel straws, CarbonatedDrinksItemsController items) : GuidedMission
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.chose_straw;

    protected override Task Play() => Choose(straws, id => items.Glass.SetStraw(id));

    public override Task Skip()
    {
        items.Glass.SetStraw(0);
        return Task.CompletedTask;
    }
}
