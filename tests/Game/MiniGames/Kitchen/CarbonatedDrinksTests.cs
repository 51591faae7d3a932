using Tests.Engine;

namespace Tests.Game.MiniGames.Kitchen;

/// <summary>Tests of the soda game, entered from the roof.</summary>
public class CarbonatedDrinksTests
{
    const string Roof = "ReceptionFloor_Roof", Game = "CarbonatedDrinks";

    readonly HeadlessHost host = new();
    readonly int before;
    readonly List<string> ends = [];

    public CarbonatedDrinksTests()
    {
        SceneList.Add(Roof, typeof(Stage));
        host.Start(Roof);
        before = Diamonds;
        AnalyticsManager.OnLogEvent += (name, fields) =>
        {
            if (name == "c_gp_Finish_location") ends.Add($"{fields!["type_exit"]} {fields["received_crystals"]}");
        };
        SceneLoader.SwitchToScene(Scenes.CarbonatedDrinks);
        Reach(Game);
    }

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    MissionController Missions => host.Scene.Root.GetBelow<MissionController>()!;

    void Reach(string scene) => host.RunUntil(() => host.Scene.Name == scene && !SceneLoaderBase.IsLoadingLevel(), 10, scene);

    /// <summary>Waits until a step has begun and the child can act.</summary>
    void Await(string mission) => host.RunUntil(() => Missions.GetCurrentMissionType().Name == mission, 20, mission).Run(2.6f);

    string PictureOf(string node) => host.Find(node).Require<Sprite>().Picture!.Name.Split('/')[^1];

    void Choose(string item)
    {
        host.Tap(item).Run(1.3f);
        host.Tap("Apply");
    }

    [Fact]
    public void A_soda_is_made_with_the_mouse_alone_and_pays_once()
    {
        Await("ChoseGlassMission");
        host.Tap("glass0").Tap("glass2").Tap("glass1");
        Choose("glass2");
        Await("AddWaterIntoGlassMission");
        Assert.NotNull(host.Find("glass-2-front"));
        host.Tap("WaterButton").Tap("WaterButton");
        Await("AddCarbonIntoGlassMission");
        host.Tap("WaterButton").Tap("CarbonateButton");
        Await("AddIceIntoGlassMission");
        host.Drag("IceBucket", "Home").Run(1).Drag("IceBucket", "Zone");
        Await("ChoseIngredientMission");
        Choose("taste3");
        Await("ChoseUmbrellaMission");
        Choose("umbrella2");
        Await("ChoseStrawMission");
        Assert.Equal(before, Diamonds);
        Choose("straw3");
        host.Run(1);
        Assert.Equal(("umbrella-2", "straw-3"), (PictureOf("umbrella-0"), PictureOf("straw-0")));
        Assert.Equal(before + 30, Diamonds); // the child keeps them if it leaves from here on
        host.RunUntil(() => host.Scene.Root.Find("OK")?.IsLive == true, 15, "the win panel").Run(1);
        Assert.Equal(before + 30, Diamonds);
        host.Tap("OK").Tap("OK");
        Reach(Roof);
        Assert.Equal(before + 30, Diamonds);
        Assert.Equal(["COMPLETED 30"], ends);
    }

    [Fact]
    public void Who_leaves_early_comes_to_the_roof_without_diamonds()
    {
        Await("ChoseGlassMission");
        Choose("glass0");
        Await("AddWaterIntoGlassMission");
        host.Tap("WaterButton").Run(1).Tap("Home").Run(1);
        Assert.Empty(ends); // nobody has left yet
        host.Tap("Accept");
        Reach(Roof);
        host.Run(5);
        Assert.Equal(before, Diamonds);
        Assert.Equal(["EXIT 0"], ends);
    }

    [Fact]
    public void Who_leaves_while_the_soda_is_admired_keeps_the_diamonds()
    {
        host.StartAt(Game, 7);
        host.RunUntil(() => Missions.GetCurrentMissionType().Name == "DrinkFinalPreviewMission", 30).Press(Key.Escape);
        Reach(Roof);
        host.Run(5);
        Assert.Equal((before + 30, 30), (Diamonds, WinPanelAssistant.LastReward));
        Assert.Null(host.Scene.Root.Find("OK"));
    }

    [Fact]
    public void Started_at_the_taste_the_glass_already_holds_water_and_gas()
    {
        host.StartAt(Game, 4);
        host.Run(8);
        Assert.Equal("ChoseIngredientMission", Missions.GetCurrentMissionType().Name);
        Assert.True(host.Find("Liquid").Require<Liquid>().Level > 0.5f && host.Find("Bubbles").Require<Particles>().IsRunning);
        Assert.NotNull(host.Find("taste0"));
        Choose("taste1");
        Await("ChoseUmbrellaMission");
    }
}
