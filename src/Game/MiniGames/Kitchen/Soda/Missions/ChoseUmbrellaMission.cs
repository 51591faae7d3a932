using Game.Kit.Missions;
using Game.Kit.Panels;

namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class ChoseUmbrellaMission(SelectableItemsPanel umbrellas, CarbonatedDrinksItemsController items) : GuidedMission
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.chose_umbrella;

    protected override Task Play() => Choose(umbrellas, id => items.Glass.SetUmbrella(id));

    public override Task Skip()
    {
        items.Glass.SetUmbrella(0);
        return Task.CompletedTask;
    }
}
