using Tests.Engine;

namespace Tests.Game.Reception.Hub;

public class TransitionTests
{
    [Theory]
    [InlineData(CabinetType.GAME_ROOM, "FALLING_BLOCKS", Scenes.FallingBlocks, 0)]
    [InlineData(CabinetType.POOL, "WATER_COMPETITION", Scenes.SwimmingCompetition, 0)]
    [InlineData(CabinetType.FRESH_BAR, "FRESH_BARSmoothie", Scenes.HealthyBar, 3)]
    public void A_game_chosen_in_a_room_leads_back_to_the_room(CabinetType room, string choice, Scenes game, int dish)
    {
        var host = new HeadlessHost();
        SceneList.Add(game.ToString(), typeof(Stage));
        MainGameController.Instance!.currentLocation = room;
        host.Start("Transition").Run(2).Tap(choice).RunUntil(() => host.Scene.Name == game.ToString(), 5);
        Assert.Equal(room, MainGameController.Instance.currentLocation);
        Assert.Equal(dish, Preferences.GetInt("DishKey"));
        Preferences.DeleteKey("DishKey");
    }

    [Theory]
    [InlineData(null, Scenes.Pinball)]
    [InlineData("PACHINKO", Scenes.Pachinko)]
    public void The_game_to_which_a_doll_was_brought_begins_by_itself_unless_another_is_tapped(string? tapped, Scenes game)
    {
        var host = new HeadlessHost();
        SceneList.Add(game.ToString(), typeof(Stage));
        (MainGameController.Instance!.currentLocation, MainGameController.Instance.ChosenGame) = (CabinetType.GAME_ROOM, CabinetType.PINBALL);
        host.Start("Transition");
        if (tapped != null) host.Run(1).Tap(tapped);
        host.RunUntil(() => SceneLoaderBase.IsLoadingLevel(), 2).RunUntil(() => host.Scene.Name == game.ToString(), 5);
    }
}
