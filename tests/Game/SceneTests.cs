using Game;

namespace Tests.Game;

public class SceneTests
{
    /// <summary>All scenes but the one that needs a film.</summary>
    public static TheoryData<string> Names => [.. SceneList.Names.Where(name => name != nameof(Scenes.VideoPlayer))];

    [Theory, MemberData(nameof(Names))]
    public void Every_scene_starts(string name) => new HeadlessHost().Start(name).Run(0.1f);

    /// <summary>
    /// A door finds its game's scene by a member of <see cref="Scenes"/>, or by the number of its record; games of feasts have an
    /// attribute. A scene is named after its class, such as "FittingSceneScene", or by [SceneName].
    /// </summary>
    [Fact]
    public void Every_game_can_be_found_by_its_door()
    {
        var wrong = from type in typeof(Launch).Assembly.GetTypes()
                    where type.IsSubclassOf(typeof(Scene)) && !type.IsAbstract && type.Namespace!.StartsWith("Game.MiniGames")
                    where !type.IsDefined(typeof(AddressableSceneProviderAttribute), inherit: false)
                    where !Enum.IsDefined(typeof(Scenes), SceneList.NameOf(type)) && !type.IsDefined(typeof(GameRecordAttribute), inherit: false)
                    select $"{type.Name} is the scene \"{SceneList.NameOf(type)}\", which is no member of {nameof(Scenes)}: give it a [SceneName] or a [GameRecord].";
        Assert.Equal([], wrong);
    }

    [Fact]
    public void No_two_games_are_one_in_the_data_of_players()
    {
        Assert.Equal([], GameRecords.All.CountBy(game => game.Cabinet).Where(cabinet => cabinet.Value > 1));
        Assert.Equal([], GameRecords.All.CountBy(game => game.Scene).Where(scene => scene.Value > 1));
        foreach (var item in SidekickSystem.GetAllItemsInfo()) Assert.NotNull(GameRecords.Find(item.Game)); // for the card's sign
    }

    sealed class MainMenuScene : Scene
    {
        protected override void Build() { }
    }

    [Fact]
    public void Two_scenes_of_one_name_are_refused()
    {
        _ = new HeadlessHost();
        SceneList.Add("MainMenu", typeof(MainMenuScene));
        var clash = Assert.Throws<InvalidOperationException>(() => SceneList.AddAll(typeof(Launch).Assembly));
        Assert.Contains("MainMenu", clash.Message);
    }
}
