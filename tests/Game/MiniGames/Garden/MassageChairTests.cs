using Game.MiniGames.Garden.Massage;
using Game.MiniGames.Garden.Massage.Panels;

namespace Tests.Game.MiniGames.Garden;

public class MassageChairTests
{
    readonly HeadlessHost host = new();
    readonly Chair chair;
    readonly PanelsOnScreen panels;

    sealed record PanelsOnScreen(MassageChairProgressBar Bar, SelectActionChairPanel Action, SelectLevelPanel Level);

    public MassageChairTests()
    {
        host.Start("MassageChair").Run(1);
        chair = host.Find("Chair").Require<Chair>();
        var root = host.Scene.Root;
        panels = new(root.GetBelow<MassageChairProgressBar>()!, root.GetBelow<SelectActionChairPanel>()!,
            root.GetBelow<SelectLevelPanel>()!);
    }

    [Fact]
    public void Each_zone_counts_more_the_first_time_for_warmth_and_for_massage()
    {
        (Action Use, float Value)[] uses =
        [
            (() => chair.SelectVibroZone(ChairZoneType.Head), 0.15f), (() => chair.SelectVibroZone(ChairZoneType.Head), 0.08f),
            (() => chair.SelectHeatingZone(ChairZoneType.Head), 0.12f), (() => chair.SelectVibroZone(ChairZoneType.Legs), 0.15f),
            (() => chair.SetAromaParticle(Aroma.All[0]), 0.15f), (() => chair.SetAromaParticle(Aroma.All[0]), 0),
            (() => chair.SetAromaParticle(Aroma.All[1]), 0.08f),
        ];
        foreach (var (use, value) in uses)
        {
            var before = panels.Bar.Fill.Value;
            use();
            host.Run(0.6f);
            Assert.Equal(value, panels.Bar.Fill.Value - before, 0.001f);
        }
    }

    [Theory, InlineData(0.84999994f, true), InlineData(0.82f, true), InlineData(0.8f, false)]
    public void A_bar_that_looks_full_is_full(float before, bool isFull)
    {
        var isDone = false;
        panels.Bar.OnProgressComplete += () => isDone = true;
        panels.Bar.Fill.Value = before;
        chair.SelectVibroZone(ChairZoneType.Head);
        host.Run(0.6f);
        Assert.Equal((isFull, isFull), (isDone, panels.Bar.Fill.Value == 1));
    }

    [Fact]
    public void A_zone_keeps_its_level_and_shows_it_again()
    {
        host.Tap("Action0").Run(1).Tap("ZoneLegs").Run(1).Tap("Level2").Run(1).Tap("LevelApply").Run(1);
        var legs = chair.HeatingZones[(int)ChairZoneType.Legs];
        Assert.Equal((3, legs.ColorOf(3).WithAlpha(1)), (legs.CurrentSelectedLevel, legs.ZoneSprites[0].Tint.WithAlpha(1)));
        Assert.True(panels.Action.PanelMover.IsShown);
        Assert.DoesNotContain(panels.Action.CategoryButtons, button => button.IsSelected);
        host.Tap("Action0").Run(1).Tap("ZoneLegs").Run(1);
        Assert.True(panels.Level.ActionLevelButtons[2].IsSelected);
    }

    [Theory, InlineData("head", -80, ChairZoneType.Head), InlineData("torso", -150, ChairZoneType.Back),
        InlineData("hand_near", 0, ChairZoneType.Hands), InlineData("foot_near", 0, ChairZoneType.Legs)]
    public void The_doll_can_be_touched_where_she_wants_it(string bone, float below, ChairZoneType touched)
    {
        List<ChairZoneType> zones = [];
        chair.OnSelectedMassageZone += zones.Add;
        var place = Camera.Main!.ToScreen(host.Scene.Root.GetBelow<MassageChairCharacter>()!.Doll.BoneToWorld(bone, new(0, below)));
        var tool = panels.Action.CategoryButtons[0].Node;
        float Width() => (tool.PointToWorld(Vector2.UnitX) - tool.WorldPosition).Length();
        var still = Width();
        host.Tap(place).Run(0.05f);
        Assert.NotEqual(still, Width(), 0.01f * still); // it hops, because it is needed first
        host.Run(1).Tap("Action1").Run(1).Tap(place).Run(1).Tap(place).Run(1);
        Assert.Equal([touched], zones);
        host.Run(8).Drag(HeadlessHost.PlaceOf(host.Find("Action1")), place).Run(1);
        Assert.Equal([touched, touched], zones);
    }

    [Fact]
    public void Scents_and_tools_can_be_pulled_onto_the_doll_and_the_lights_on_the_chair_are_buttons()
    {
        var doll = Interface.PlaceOnScreen(host.Find("Chair"), new(-1, 3));
        void Pull(string thing) => host.Drag(HeadlessHost.PlaceOf(host.Find(thing)), doll).Run(1);
        Pull("Action2");
        Pull("Aroma3");
        host.Run(2);
        Assert.Equal((Aroma.All[3], true), (chair.Aroma, panels.Action.PanelMover.IsShown));
        host.Tap("Light0").Run(1).Tap("ZoneLegs").Run(1);
        Pull("Level1");
        Assert.Equal(2, chair.HeatingZones[(int)ChairZoneType.Legs].CurrentSelectedLevel);
    }

    [Fact]
    public void Whoever_changes_her_mind_takes_another_light_or_the_diffuser()
    {
        var (zones, scents) = (host.Scene.Root.GetBelow<ChairZonesSelectorPanel>()!, host.Scene.Root.GetBelow<SelectAromaPanel>()!);
        (bool, bool, bool, bool) Open() =>
            (panels.Action.PanelMover.IsShown, zones.PanelObject.Active, panels.Level.PanelMover.IsShown, scents.PanelMover.IsShown);
        host.Tap("Light0").Run(1).Tap("ZoneLegs").Run(1);
        Assert.Equal((false, false, true, false), Open());
        host.Tap("Light1").Run(1);
        Assert.Equal((false, true, false, false), Open());
        host.Tap(HeadlessHost.PlaceOf(host.Scene.Root.GetBelow<AromaDiffuser>()!.Node.GetBelow<Collider>()!.Node)).Run(1);
        Assert.Equal((false, false, false, true), Open());
        host.Tap("Light2").Run(0.4f).Tap("Light0").Run(1); // a quick hand has seen all lights
        Assert.Equal((false, true, false, false), Open());
        host.Tap("Light1").Run(1).Tap("ZoneHands").Run(0.5f);
        Assert.Equal((false, false, false, false), Open());
        host.Run(8);
        Assert.Equal((true, false, false, false), Open());
    }
}
