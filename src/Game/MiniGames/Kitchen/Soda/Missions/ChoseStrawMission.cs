namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class ChoseStrawMission(SelectableItemsPanel straws, CarbonatedDrinksItemsController items) : ChoiceMission(straws)
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.chose_straw;

    protected override void Put(int id) => items.Glass.SetStraw(id);
}
