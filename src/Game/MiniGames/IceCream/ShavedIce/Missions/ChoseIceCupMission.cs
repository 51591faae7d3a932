namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class ChoseIceCupMission(SelectableItemsPanel cups, ShavedIceCup cup, DefaultCameraService camera) : ChoiceMission(cups)
{
    bool hasChosen;

    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.choose_cup;

    protected override async Task Prepare()
    {
        await camera.Show(ShavedIceRecipe.ChoseCup);
        cup.Show();
    }

    /// <summary>Shows the cup. After the child's own first choice the hint does not come back.</summary>
    protected override void Put(int id)
    {
        if (hasChosen) Hints.CancelHint();
        hasChosen = true;
        cup.SetCup(id);
    }

    public override Task Skip()
    {
        cup.Show();
        return base.Skip();
    }
}
