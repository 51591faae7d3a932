using Game.MiniGames.IceCream;
using Game.MiniGames.IceCream.Creamy;
using Tests.Engine;

namespace Tests.Game.MiniGames;

public class IceCreamTests
{
    readonly HeadlessHost host = new();
    readonly int before;

    public IceCreamTests()
    {
        SceneList.Add("ReceptionFloor_Roof", typeof(Stage));
        host.Start("ReceptionFloor_Roof");
        before = Diamonds;
        SceneLoader.SwitchToScene(Scenes.MakingIceCream);
        host.RunUntil(() => host.Scene.Name == "MakingIceCream" && !SceneLoaderBase.IsLoadingLevel(), 10);
    }

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    MissionController? Missions => host.Scene.Root.GetBelow<MissionController>();

    void Await(string mission) => host.RunUntil(() => Missions?.GetCurrentMissionType().Name == mission, 20, mission).Run(2.4f);

    [Fact]
    public void A_recipe_is_chosen_once_and_not_before_all_cards_stand_there()
    {
        host.Tap("creamy").Run(3);
        Assert.Null(Missions);
        host.Tap("creamy").Tap("creamy").Run(0.3f);
        Assert.Null(Missions);
        host.Run(2.5f);
        Assert.Single(host.Scene.Root.AllBelow<MissionController>());
        Assert.False(host.Find("Recipes").IsLive);
    }

    /// <summary>A recipe whose ice melts the first time.</summary>
    sealed class Moody() : IceCreamRecipe("sorbet")
    {
        bool hasFailed;

        public override MissionBase[] Prepare(RecipeStage stage)
        {
            var view = ActionCameraPreset.Around(default, new(10));
            if (hasFailed) return [new IceCreamFinishMission(stage.Game, new(stage.Camera, view, view), view, () => stage.Node)];
            hasFailed = true;
            throw new InvalidOperationException("it has melted");
        }
    }

    [Fact, ExpectError("it has melted")]
    public void A_recipe_that_cannot_be_set_up_leaves_nothing_and_can_be_chosen_again()
    {
        var root = host.Start("ReceptionFloor_Roof").Scene.Root;
        root.Add(new RecipeSelectService
        {
            UI = RecipeUIService.AddTo(root.AddCanvas().Node, [new Moody()]), Fade = root.Add<FakeFadeService>(),
            Parlour = root.Add<Parlour>(), Camera = root.Add("Camera").Add(new Camera()).Node.Add<ActionCamera>(),
            Game = root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_Roof }),
        });
        host.Run(2).Tap("sorbet").Run(4);
        Assert.Null(Missions);
        host.Tap("sorbet").Run(2.5f);
        Assert.NotNull(Missions);
    }

    [Fact]
    public void A_recipe_brings_its_own_room_whose_animals_answer_a_touch()
    {
        host.Run(2).Tap("frozen-juice");
        Await("PourWaterMission");
        Assert.DoesNotContain(host.Scene.Root.AllBelow<Sprite>(), part => part.Node.Name == "creamy-room");
        var parrot = host.Find("frozen-juice-swings");
        host.Tap(Camera.Main!.ToScreen(parrot.WorldPosition - new Vector2(0, 2.5f)));
        Assert.True(parrot.Require<TweenEffectObject>().IsPlaying);
    }

    /// <summary>The child misses, taps on the wrong things, and hurries. No step may be skipped, made twice or paid early.</summary>
    [Fact]
    public void A_hasty_child_can_do_no_harm()
    {
        host.Run(2).Tap("creamy");
        Await("ChoseConeMission");
        host.Tap("cone1").Tap("cone4").Tap("cone3").Run(0.3f);
        Assert.Single(host.Scene.Root.AllBelow<CreamyCone>());
        host.Run(1.3f).Tap("Apply").Tap("Apply");
        Await("AddMilkMission");
        Assert.Equal(3, host.Scene.Root.GetBelow<CreamyCone>()!.Id);
        var milk = host.Find("milk");
        var home = milk.WorldPosition;
        host.Drag(HeadlessHost.PlaceOf(milk), HeadlessHost.PlaceOf(milk) + new Vector2(60, 40)).Run(0.7f);
        Assert.Equal(home.X, milk.WorldPosition.X, 0.01f);
        Assert.Equal("AddMilkMission", Missions!.GetCurrentMissionType().Name);
        host.Tap("machine-button").Tap("lever-up"); // calls what the machine needs first
        Await("AddSugarMission");
        Assert.Equal(0, host.Scene.Root.GetBelow<CreamyCone>()!.Grown);
        host.Press(Key.Escape).Run(1).Tap("Accept").Run(5);
        Assert.Equal("ReceptionFloor_Roof", host.Scene.Name);
        Assert.Equal(before, Diamonds);
    }

    /// <summary>The freezer must be ready before the bowl can be taken. Otherwise a quick child could never put the bowl in.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_bowl_freezes_at_the_first_possible_moment_and_only_in_the_freezer(bool isFreezerTapped)
    {
        host.Run(2).Tap("classic").RunUntil(() => Missions != null, 10);
        Missions!.StartIndex = 5;
        host.RunUntil(() => Missions.GetCurrentMissionType().Name == "FreezeMixInFridgeMission", 10);
        var (fridge, bowl) = (host.Scene.Root.GetBelow<Fridge>()!, host.Find("Bowl"));
        host.RunUntil(() => bowl.Get<DragNDrop2D>() is { IsInteractable: true }, 10);
        Assert.True(fridge.IsOpen);
        var home = bowl.WorldPosition;
        host.Drag(HeadlessHost.PlaceOf(bowl), HeadlessHost.PlaceOf(bowl) - new Vector2(200, 0), 0.1f).Run(0.7f);
        Assert.Equal(home.X, bowl.WorldPosition.X, 0.01f);
        if (isFreezerTapped) host.Tap("Fridge").Run(2);
        else host.Drag("Bowl", "Fridge", 0.1f).Run(2);
        Assert.False(fridge.IsOpen);
        Await("ChoseConeMission");
        Assert.True(host.Find("mass").IsLive && !fridge.Node.Active);
        Assert.All(bowl.Children.Where(child => child.Name == "heap"), sugar => Assert.Equal(Vector2.Zero, sugar.Scale));
    }
}
