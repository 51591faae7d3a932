using Game.MiniGames.IceCream.Creamy;
using Game.MiniGames.IceCream.FrozenJuice;
using Game.MiniGames.IceCream.ShavedIce;
using Game.MiniGames.IceCream.Sorbet;
using Tests.Engine;
using Walks;

namespace Tests.Game.MiniGames;

/// <summary>Tests of special steps of single recipes, and of impatient hands in them.</summary>
public class IceCreamRecipesTests
{
    readonly HeadlessHost host = new();

    MissionController Missions => host.Scene.Root.GetBelow<MissionController>()!;

    T Thing<T>() where T : class => host.Scene.Root.GetBelow<T>()!;

    /// <summary>Begins a recipe at one of its steps, with everything before it as if it had been played.</summary>
    void Begin(string recipe, string mission)
    {
        SceneList.Add("ReceptionFloor_Roof", typeof(Stage));
        host.Start("MakingIceCream").Run(3).Tap(recipe).RunUntil(() => Missions != null, 10);
        Missions.StartIndex = Missions.MissionsSequence.ToList().FindIndex(step => step.GetType().Name == mission);
        host.RunUntil(() => Missions.GetCurrentMission() is { Node.Active: true } step && step.GetType().Name == mission, 20, mission);
    }

    /// <summary>A recipe that begins at a late step needs all the results of the skipped ones.</summary>
    [Theory]
    [InlineData("creamy", "ChoseSyrupMission")]
    [InlineData("sorbet", "ChoseCookiesMission")]
    [InlineData("shaved-ice", "IceDropIntoCupMission")]
    [InlineData("classic", "AddDecorMission")]
    [InlineData("frozen-juice", "ChoseStickMission")]
    public void A_recipe_that_is_begun_late_can_be_finished(string recipe, string mission)
    {
        Begin(recipe, mission);
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        new Child(host, seed: 1).PlayAlong();
        Assert.Equal(before + 30, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
    }

    /// <summary>
    /// The child taps faster than cubes fly. Each tap must send one cube, and all of them must come to rest in the jug, even if they are in
    /// each other's way.
    /// </summary>
    [Fact]
    public void One_tap_is_one_cube_and_all_come_to_rest_in_the_jug()
    {
        Begin("shaved-ice", "PutIceIntoBlenderMission");
        host.Run(1.5f);
        var jug = Thing<KitchenBlender>().Jug;
        var cubes = Thing<ShavedIceTray>().Node.AllBelow<ShavedIceWaterCube>().ToArray();
        host.Tap("Tray").Tap("Tray").Tap("blender-knob");
        Assert.Equal(3, cubes.Count(cube => cube.Node.Parent == jug));
        for (var i = 0; i < 6; i++) host.Tap("Tray");
        host.Run(2.6f);
        Assert.All(cubes, cube => Assert.True(new Box(new(-1.1f, 0), new(1.1f, 2)).Contains(jug.FromWorld(cube.Node.WorldPosition)),
            $"a cube lies at {jug.FromWorld(cube.Node.WorldPosition)}"));
        host.RunUntil(() => Missions.GetCurrentMissionType().Name == "CrushIceInBlenderMission", 5);
    }

    /// <summary>The last cube may still fly when the one before it has landed.</summary>
    [Theory, InlineData(0.1f), InlineData(0.4f), InlineData(0.65f), InlineData(0.9f)]
    public void However_long_a_child_waits_between_taps_no_cube_hangs_in_the_air(float pause)
    {
        Begin("shaved-ice", "PutIceIntoBlenderMission");
        host.Run(1.5f);
        var jug = Thing<KitchenBlender>().Jug;
        var cubes = Thing<ShavedIceTray>().Node.AllBelow<ShavedIceWaterCube>().ToArray();
        foreach (var _ in cubes) host.Tap("Tray").Run(pause);
        host.RunUntil(() => Missions.GetCurrentMissionType().Name == "CrushIceInBlenderMission", 9);
        Assert.All(cubes, cube => Assert.InRange(jug.FromWorld(cube.Node.WorldPosition).Y, 0, 2));
    }

    /// <summary>Slowly, as a child does: the last one must not be left behind in mid-air.</summary>
    [Fact]
    public void Cubes_and_the_lid_can_be_carried_to_the_blender()
    {
        Begin("shaved-ice", "PutIceIntoBlenderMission");
        host.Run(1.5f);
        var jug = Thing<KitchenBlender>().Jug;
        var cubes = Thing<ShavedIceTray>().Node.AllBelow<ShavedIceWaterCube>().ToArray();
        foreach (var _ in cubes) host.Drag(HeadlessHost.PlaceOf(host.Find("Tray")), HeadlessHost.PlaceOf(jug), 0.4f).Run(0.4f);
        host.RunUntil(() => Missions.GetCurrentMissionType().Name == "CrushIceInBlenderMission", 5);
        Assert.All(cubes, cube => Assert.InRange(jug.FromWorld(cube.Node.WorldPosition).Y, 0, 2));

        var lid = Thing<KitchenBlender>().LooseLid!;
        host.RunUntil(() => lid.IsInteractable, 5);
        host.Drag(HeadlessHost.PlaceOf(lid.Node), HeadlessHost.PlaceOf(jug), 0.4f);
        host.RunUntil(() => Thing<KitchenBlender>().Percent > 0, 3);
    }

    /// <summary>A finger may hold the masher itself, or rub the fruit in the bowl below it.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(-130)]
    public void The_masher_works_when_it_is_pushed_up_and_down(float above)
    {
        Begin("sorbet", "MashingIngredientsMission");
        host.Run(1.5f);
        var at = HeadlessHost.PlaceOf(Thing<SorbetPusher>().Node) + new Vector2(0, above);
        host.Press(at);
        for (var time = 0f; time < 1; time += Time.RealDelta) host.Move(at + new Vector2(0, 60 * MathF.Sin(time * 9)));
        host.Release(at);
        Assert.InRange(Thing<SorbetPusher>().Percent.Value, 0.3f, 0.4f);
    }

    [Fact]
    public void The_spoon_stirs_also_when_it_is_taken_by_its_handle()
    {
        Begin("classic", "StirPlateMixMission");
        host.Run(2);
        var bowl = Thing<MixingBowl>();
        var handle = Camera.Main!.ToScreen(bowl.Node.WorldPosition + new Vector2(0, 4.4f));
        host.Drag(handle, handle + new Vector2(90, -30), 1);
        Assert.InRange(bowl.Stirring.Percent.Value, 0.1f, 0.5f);
    }

    /// <summary>Only moving the masher to and fro mashes. The progress stays when the masher is let go.</summary>
    [Fact]
    public void Holding_the_masher_still_mashes_nothing()
    {
        Begin("sorbet", "MashingIngredientsMission");
        host.Run(1.5f);
        var pusher = Thing<SorbetPusher>();
        var at = HeadlessHost.PlaceOf(pusher.Node) + new Vector2(0, 60);
        host.Press(at).Run(0.1f);
        var start = pusher.Percent.Value;
        host.Run(2);
        Assert.Equal(start, pusher.Percent.Value);
        for (var time = 0f; time < 1; time += Time.RealDelta) host.Move(at + new Vector2(60 * MathF.Sin(time * 9), 0));
        host.Release(at).Run(1);
        Assert.InRange(pusher.Percent.Value, 0.3f, 0.4f);
        Assert.Equal("MashingIngredientsMission", Missions.GetCurrentMissionType().Name);
    }

    /// <summary>
    /// All honey must land in the dish, wherever the dipper is held and led, also to the dish's handle, and the step waits for it.
    /// </summary>
    [Theory, InlineData(1.9f, 0), InlineData(-1, 3.2f)]
    public void Every_clot_of_honey_lies_in_the_dish_before_the_mashing_begins(float grip, float aside)
    {
        Begin("sorbet", "AddHoneyMission");
        host.Run(1.5f);
        host.Drag(Camera.Main!.ToScreen(Thing<SorbetHoney>().Node.WorldPosition + new Vector2(0, grip)),
            Camera.Main.ToScreen(Thing<SorbetTray>().Node.WorldPosition + new Vector2(aside, 1.2f)));
        host.RunUntil(() => Missions.GetCurrentMissionType().Name == "MashingIngredientsMission", 10);
        var clots = Thing<SorbetTray>().Node.Children.Where(child => child.Name == "Honey").ToArray();
        Assert.Equal(6, clots.Length);
        Assert.All(clots, clot => Assert.Equal((Vector2.One, true), (clot.Scale, clot.Y is > 1.4f and < 1.9f)));
    }

    [Fact]
    public void Of_quick_choices_the_last_mould_and_the_last_fruit_stay()
    {
        Begin("frozen-juice", "JuiceAddIngredientsMission");
        host.Run(1.5f).Tap("fruit2").Tap("fruit5").Tap("fruit4").Run(1);
        Assert.Equal(5, Thing<KitchenBlender>().Jug.AllBelow<FloatingPiece>().Count());
        Assert.Equal(4, Thing<FrozenJuiceBlender>().Taste);
        host.Run(1).Tap("Apply");
        host.RunUntil(() => Missions.GetCurrentMissionType().Name == "BlendIngredientsMission", 5).Run(1.5f).Tap("blender-knob");
        host.RunUntil(() => host.Scene.Root.Find("Form") != null, 20).Run(0.5f).Tap("form3").Tap("form1").Run(0.2f);
        Assert.Equal(1, Assert.Single(host.Scene.Root.AllBelow<FrozenJuiceForm>()).Id);
    }

    [Theory]
    [InlineData("creamy", "AddSugarMission")]
    [InlineData("classic", "StirPlateMixMission")]
    [InlineData("sorbet", "AddHoneyMission")]
    public void The_steps_slide_in_together_with_the_next_thing(string recipe, string mission)
    {
        Begin(recipe, mission);
        host.Run(0.5f);
        Assert.True(host.Find("Recipe").Frame.Position.X > 0);
    }

    [Fact]
    public void The_hand_leads_who_has_chosen_a_cup_to_the_green_button()
    {
        Begin("shaved-ice", "ChoseIceCupMission");
        host.Run(2.5f).Tap("cup1").Run(1);
        new Child(host, seed: 1) { FollowsOnlyHand = true }.PlayAlong(() => Missions.GetCurrentMissionType().Name == "IceDropIntoCupMission");
    }

    [Fact]
    public void What_does_not_exist_is_named_and_changes_nothing()
    {
        Begin("sorbet", "ChoseCookiesMission");
        var sorbet = Thing<SorbetObject>();
        (string Name, Action Choose)[] cases =
        [
            ("Cookies", () => sorbet.SetCookies(9)), ("Ingredient", () => sorbet.SetFruit(9)),
            ("Taste", () => FrozenJuiceTasteData.GetTasteWithId(9)), ("Syrup", () => CreamySyrupData.GetSyrupWithId(9)),
        ];
        foreach (var (name, choose) in cases) Assert.Equal($"{name} with id 9 not found", Assert.Throws<ArgumentException>(choose).Message);
        Assert.Equal(0, sorbet.Fruit);
    }
}
