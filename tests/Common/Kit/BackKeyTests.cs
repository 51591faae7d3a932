using Tests.Engine;

namespace Tests.Common.Kit;

public class BackKeyTests
{
    static HeadlessHost EnterGame()
    {
        var host = new HeadlessHost();
        SceneList.Add("ReceptionFloor_Roof", typeof(Stage));
        host.Start("ReceptionFloor_Roof");
        SceneLoader.SwitchToScene(Scenes.CarbonatedDrinks);
        host.RunUntil(() => host.Scene.Name == "CarbonatedDrinks" && !SceneLoaderBase.IsLoadingLevel(), 20);
        return host.Run(3);
    }

    [Fact]
    public void Escape_leads_from_a_game_to_its_floor_then_to_the_menu_and_no_further()
    {
        var host = new HeadlessHost();
        foreach (var scene in (string[])["MainMenu", "ReceptionFloor_3", "Sauna"]) SceneList.Add(scene, typeof(Stage));
        host.Start("ReceptionFloor_3");
        SceneLoader.SwitchToScene(Scenes.Sauna);
        host.RunUntil(() => host.Scene.Name == "Sauna" && !SceneLoaderBase.IsLoadingLevel(), 5);
        foreach (var next in (string[])["ReceptionFloor_3", "MainMenu", "MainMenu"])
        {
            host.Press(Key.Escape).Run(2);
            Assert.Equal(next, host.Scene.Name);
        }
        SceneLoader.SwitchToScene(Scenes.Sauna);
        host.Run(2).Press(Key.Escape).Run(2);
        Assert.Equal("MainMenu", host.Scene.Name);
    }

    /// <summary>A finger drums where the house will be, while somebody presses Escape.</summary>
    [Theory]
    [InlineData(0.1f, "CarbonatedDrinks")]
    [InlineData(0.4f, "CarbonatedDrinks")]
    [InlineData(0.6f, "ReceptionFloor_Roof")]
    public void The_house_in_the_question_listens_when_it_has_been_seen(float seconds, string scene)
    {
        var host = EnterGame();
        host.Tap("glass1").Run(1).Press(Key.Escape).Run(seconds).Tap("Accept").Run(3);
        Assert.Equal(scene, host.Scene.Name);
    }

    /// <summary>
    /// The home button and Escape ask, in pictures, before something half made is lost, and only the house leaves then. Who has made
    /// nothing leaves at once.
    /// </summary>
    [Theory]
    [InlineData(null, "", "ReceptionFloor_Roof")]
    [InlineData("glass1", "Cancel", "CarbonatedDrinks")]
    [InlineData("glass1", "Image", "CarbonatedDrinks")]
    [InlineData("glass1", "Accept", "ReceptionFloor_Roof")]
    public void Who_has_made_something_is_asked_before_it_is_left(string? made, string answer, string scene)
    {
        var host = EnterGame();
        if (made != null) host.Tap(made).Run(1);
        host.Tap("Home").Run(1);
        Assert.Equal(made != null, PauseManager.IsPaused());
        if (made != null) host.Press(Key.Escape).Run(1).Press(Key.Escape).Run(1).Tap(answer);
        host.Run(3);
        Assert.Equal((scene, false), (host.Scene.Name, PauseManager.IsPaused()));
    }
}
