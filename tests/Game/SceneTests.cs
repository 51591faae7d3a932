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
    public void Each_card_of_the_ball_machines_has_a_game_for_its_sign() =>
        Assert.All(SidekickSystem.GetAllItemsInfo(), item => Assert.NotNull(GameRecords.Find(item.Game)));

    [GameRecord(200, Floor = Scenes.ReceptionFloor_1, Icon = "teapot", Visits = "Tea")]
    sealed class TeaScene : Scene;

    [GameRecord(200, Floor = Scenes.ReceptionFloor_2, Icon = "glass-of-milk", Visits = "Milk")]
    sealed class MilkScene : Scene;

    [GameRecord(20, Floor = Scenes.ReceptionFloor_2, Icon = "bread", Visits = "Bread")]
    sealed class BreadScene : Scene;

    [GameRecord(201, Floor = Scenes.ReceptionFloor_2)]
    sealed class JamScene : Scene;

    [Theory]
    [InlineData("TeaScene and MilkScene", typeof(TeaScene), typeof(MilkScene))]
    [InlineData("BreadScene has the number 20", typeof(BreadScene))]
    [InlineData("JamScene lacks Icon and Visits", typeof(JamScene))]
    public void A_faulty_record_names_its_game(string fault, params Type[] games) =>
        Assert.Contains(fault, Assert.Throws<InvalidOperationException>(() => GameRecords.Read(games)).Message);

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
