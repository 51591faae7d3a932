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
}
