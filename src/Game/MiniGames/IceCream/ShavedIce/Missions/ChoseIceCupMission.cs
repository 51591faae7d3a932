/*
 * Frames the cup and shows it before the choice, then puts each chosen number on it through
 * SetCup.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class ChoseIceCupMission(SelectableItemsPanel cups, ShavedIceCup cup, DefaultCameraService camera) : ChoiceMission(cups)
{
    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.choose_cup;

    protected override async Task Prepare()
    {
        await camera.Show(ShavedIceRecipe.ChoseCup);
        cup.Show();
    }

    protected override void Put(int id) => cup.SetCup(id);

    public override Task Skip()
    {
        // The cup's node starts inactive, so it must be shown here too.
        cup.Show();
        return base.Skip();
    }
}
