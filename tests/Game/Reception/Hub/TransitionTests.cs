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
}
