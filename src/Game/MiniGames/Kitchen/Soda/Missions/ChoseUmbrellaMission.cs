namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class ChoseUmbrellaMission(SelectableItemsPanel umbrellas, CarbonatedDrinksItemsController items) : ChoiceMission(umbrellas)
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.chose_umbrella;

    protected override void Put(int id) => items.Glass.SetUmbrella(id);
}
