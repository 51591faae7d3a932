using Tests.Engine;

namespace Tests.Common.Kit;

public class BackKeyTests
{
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

    /// <summary>
    /// The home button and Escape ask, in pictures, before something half made is lost. Without any changes, they leave the game at once.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "Cancel", "ReceptionFloor_Roof")]
    [InlineData(8, 0.1f, "Cancel", "CarbonatedDrinks")]
    [InlineData(8, 0.1f, "Accept", "ReceptionFloor_Roof")]
    [InlineData(1, 6, "Cancel", "CarbonatedDrinks")]
    public void Who_has_made_something_is_asked_before_it_is_left(int touches, float seconds, string answer, string scene)
    {
        var host = new HeadlessHost();
        SceneList.Add("ReceptionFloor_Roof", typeof(Stage));
        host.Start("ReceptionFloor_Roof");
        SceneLoader.SwitchToScene(Scenes.CarbonatedDrinks);
        host.RunUntil(() => host.Scene.Name == "CarbonatedDrinks" && !SceneLoaderBase.IsLoadingLevel(), 20).Run(1);
        for (var i = 0; i < touches; i++) host.Press(new Vector2(700, 100)).Run(seconds).Release(new(700, 100)).Run(0.5f);
        host.Tap("Home").Run(1);
        Assert.Equal(touches > 0, PauseManager.IsPaused());
        if (touches > 0) host.Press(Key.Escape).Run(1).Press(Key.Escape).Run(1).Tap(answer);
        host.Run(3);
        Assert.Equal((scene, false), (host.Scene.Name, PauseManager.IsPaused()));
    }
}
