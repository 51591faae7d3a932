/*
 * Plays the soda game with simulated taps, drags and key presses, and checks the diamonds paid,
 * the exit events logged and what is in view. The constructor starts on a plain roof stage, notes
 * the diamond count and switches to the game, so a test begins inside the game with `before` as
 * its reference. A test then waits for a mission by its type name, acts on nodes by their names
 * and waits for the next one. Some tests load the game again at a later mission through StartAt.
 */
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
        // Listening begins before the game opens. Each finish event becomes one string, such as
        // "EXIT 0", so comparing the whole list also shows that leaving was logged just once.
        AnalyticsManager.OnLogEvent += (name, fields) =>
        {
            if (name == "c_gp_Finish_location") ends.Add($"{fields!["type_exit"]} {fields["received_crystals"]}");
        };
        SceneLoader.SwitchToScene(Scenes.CarbonatedDrinks);
        Reach(Game);
    }

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    MissionController Missions => host.Scene.Root.GetBelow<MissionController>()!;

    /// <summary>
    /// The scene's name alone is not enough: the loader must have finished too before a test goes
    /// on.
    /// </summary>
    void Reach(string scene) => host.RunUntil(() => host.Scene.Name == scene && !SceneLoaderBase.IsLoadingLevel(), 10, scene);

    /// <summary>Waits until a step has begun and the child can act.</summary>
    void Await(string mission) => host.RunUntil(() => Missions.GetCurrentMissionType().Name == mission, 20, mission).Run(2.6f);

    /// <summary>
    /// Keeps what follows the last slash, so a picture "folder/straw-3" is compared as "straw-3".
    /// </summary>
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
        // Several glasses are tried before one is confirmed; the front of glass 2 must then be the
        // one in the scene.
        host.Tap("glass0").Tap("glass2").Tap("glass1");
        Choose("glass2");
        Await("AddWaterIntoGlassMission");
        Assert.NotNull(host.Find("glass-2-front"));
        host.Tap("WaterButton").Tap("WaterButton");
        Await("AddCarbonIntoGlassMission");
        // The button of the previous step is tapped first and must not keep the right one from
        // working.
        host.Tap("WaterButton").Tap("CarbonateButton");
        Await("AddIceIntoGlassMission");
        // The bucket is first dropped in a wrong place and must still be there to be dragged
        // again.
        host.Drag("IceBucket", "Home").Run(1).Drag("IceBucket", "Zone");
        Await("ChoseIngredientMission");
        Choose("taste3");
        Await("ChoseUmbrellaMission");
        Choose("umbrella2");
        Await("ChoseStrawMission");
        Assert.Equal(before, Diamonds);
        Choose("straw3");
        host.Run(1);
        // The nodes keep their names ending in 0 whatever was chosen, and only their picture
        // changes. So "umbrella-0" must show "umbrella-2" here.
        Assert.Equal(("umbrella-2", "straw-3"), (PictureOf("umbrella-0"), PictureOf("straw-0")));
        Assert.Equal(before + 30, Diamonds); // the child keeps them if it leaves from here on
        host.RunUntil(() => host.Scene.Root.Find("OK")?.IsLive == true, 15, "the win panel").Run(1);
        Assert.Equal(before + 30, Diamonds);
        // The second tap must neither pay again nor log another exit, which the balance and the
        // list below would show.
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
        // Time goes on after the return so that a late payment or a second event would still be
        // noticed.
        host.Run(5);
        Assert.Equal(before, Diamonds);
        Assert.Equal(["EXIT 0"], ends);
    }

    [Fact]
    public void Who_leaves_while_the_soda_is_admired_keeps_the_diamonds()
    {
        // Missions count from zero: glass 0, water 1, gas 2, ice 3, taste 4, umbrella 5, straw 6.
        // So 7 is the preview after the last choice, where the reward is due although the win
        // panel has not opened.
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

    Node Raccoon => host.Find("Raccoon");

    /// <summary>Looks whether ears, cheeks, belly and paws of the raccoon are in view, and no panel or button lies on them.</summary>
    void ExpectRaccoonWhole(string when)
    {
        // The places are in the raccoon's own space and are turned into screen points on each
        // pass, so they hold for whatever size and camera is in use.
        foreach (var place in (Vector2[])[new(-0.75f, 2.1f), new(0.75f, 2.1f), new(-0.95f, 1.2f), new(0.95f, 1.2f), new(0, 0.4f), new(0.7f, 0.1f)])
        {
            var at = Camera.Main!.ToScreen(Raccoon.PointToWorld(place));
            Assert.True(at.X > 0 && at.Y > 0 && at.X < Screen.Width && at.Y < Screen.Height, $"{when}: the edge cuts the raccoon at {place}");
            Assert.True(Interface.Touched(at) == null, $"{when}: {Interface.Touched(at)} lies on the raccoon at {place}");
        }
    }

    /// <summary>
    /// The height stays at 720 while the width grows, which covers shapes from 4:3 (960) to 7:3
    /// (1680).
    /// </summary>
    [Theory]
    [InlineData(960, 720)]
    [InlineData(1080, 720)]
    [InlineData(1152, 720)]
    [InlineData(1280, 720)]
    [InlineData(1600, 720)]
    [InlineData(1680, 720)]
    public void The_raccoon_is_seen_whole_beside_every_panel(int width, int height)
    {
        host.Resize(width, height);
        foreach (var (mission, next) in ((string, Action)[])
            [
                ("ChoseGlassMission", () => Choose("glass2")),
                ("AddWaterIntoGlassMission", () => host.Tap("WaterButton")),
                ("AddCarbonIntoGlassMission", () => host.Tap("CarbonateButton")),
                ("AddIceIntoGlassMission", () => host.Drag("IceBucket", "Zone")),
                ("ChoseIngredientMission", () => Choose("taste3")),
                ("ChoseUmbrellaMission", () => Choose("umbrella2")),
                ("ChoseStrawMission", () => Choose("straw1")),
            ])
        {
            Await(mission);
            ExpectRaccoonWhole(mission);
            next();
        }
        host.RunUntil(() => host.Scene.Root.Find("OK")?.IsLive == true, 15, "the win panel").Run(1);
        var glass = host.Find("Glass").WorldPosition;
        Assert.InRange(glass.X - Raccoon.WorldPosition.X, 2, 3.5f);
        // At a width of 1280 both points must lie left of 870.4, that is 0.68 of the screen.
        foreach (var thing in (Vector2[])[Raccoon.PointToWorld(new(-1, 1)), glass + new Vector2(1, 1)])
            Assert.InRange(Camera.Main!.ToScreen(thing).X, 0, Screen.Width * 0.68f); // the panel stands at the right
    }

    [Fact]
    public void The_raccoon_ducks_while_the_ice_is_held_before_its_face()
    {
        host.StartAt(Game, 3);
        host.Run(8);
        // Both places are read before the press, because the head moves away once the ice is held
        // there.
        var (bucket, face) = (HeadlessHost.PlaceOf(host.Find("IceBucket")), Camera.Main!.ToScreen(Raccoon.PointToWorld(new(0, 1))));
        host.Press(bucket).Move(face).Run(1);
        Assert.True(host.Find("Head").WorldPosition.Y < Raccoon.WorldPosition.Y - 1);
        host.Release(face).Run(3);
        ExpectRaccoonWhole("afterwards");
        Assert.True(host.Find("Head").WorldPosition.Y > Raccoon.WorldPosition.Y);
    }

    [Theory]
    [InlineData(12)]
    [InlineData(60)]
    public void A_raccoon_that_is_touched_again_and_again_hops_without_a_break_and_comes_back_to_the_counter(int frames)
    {
        host.FrameSeconds = 1f / frames;
        Await("ChoseGlassMission");
        var body = Raccoon.Find("Whole")!;
        var (rest, last, highest, longest) = (body.Y, body.Y, 0f, 0f);
        // Looks at the body after each step, not only after each tap, so a jump between two taps
        // cannot slip by.
        host.Stepped += () =>
        {
            (highest, longest) = (MathF.Max(highest, body.Y), MathF.Max(longest, MathF.Abs(body.Y - last)));
            last = body.Y;
        };
        for (var i = 0; i < 20; i++) host.Tap(Camera.Main!.ToScreen(Raccoon.PointToWorld(new(0, 1)))).Run(0.1f);
        Assert.InRange(highest, 0.3f, 0.5f);
        // The bound is a speed of 4.2 units a second: at 12 frames a step may cover 0.35, at 60
        // only 0.07. A hop that restarts from the counter in mid-air would break it.
        Assert.True(longest < 4.2f / frames, $"it moved by {longest} from one frame to the next");
        host.Run(2);
        Assert.Equal((0, 0), (rest, body.Y));
    }
}
