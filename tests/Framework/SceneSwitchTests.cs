using Tests.Engine.Storage;

namespace Tests.Framework;

public sealed class SceneSwitchTests : IDisposable
{
    readonly FreshData data = new();
    readonly Action<string> output = Log.Output;
    readonly List<string> log = [];
    readonly HeadlessHost host;

    public SceneSwitchTests()
    {
        Log.Output = log.Add;
        host = new();
        SceneList.Add("Street", typeof(Street));
        SceneList.Add("Shop", typeof(Shop));
        SceneList.Add("Passage", typeof(Passage));
        SceneList.Add("Ruin", typeof(Ruin));
    }

    public void Dispose()
    {
        Log.Output = output;
        data.Dispose();
    }

    public sealed class Street : Scene;

    public sealed class Shop : Scene
    {
        protected override void Build() => Root.Add("Way back").Add(new SwitchBackToScene { sceneName = "Street" });
    }

    public sealed class Passage : Scene
    {
        protected override void Build() => Root.Add("Sign").Add<Sign>();

        sealed class Sign : Component
        {
            protected internal override void OnStart() => SceneLoaderBase.SwitchToScene("Shop");
        }
    }

    public sealed class Ruin : Scene
    {
        protected override void Build() => throw new InvalidOperationException("It fell down.");
    }

    /// <summary>Content that takes half a second to load, or fails.</summary>
    sealed class Parcel(bool breaks = false, string name = "parcel") : LoadableObject(name)
    {
        public override float progress => 0.5f;

        protected override IEnumerator GetInstruction()
        {
            yield return Wait.RealSeconds(0.5f);
            if (breaks) throw new IOException("Lost on the way.");
        }
    }

    /// <summary>
    /// Waits until the scene is active and no change is running. The game's first scene leads on at once, so it only has to be active.
    /// </summary>
    void Arrive(string scene) => host.RunUntil(
        () => SceneLoaderBase.IsSceneActive(scene)
            && (scene == SceneLoaderBase.first_scene || !SceneLoaderBase.IsLoadingLevel()), 5, $"the way to {scene}");

    [Fact]
    public void The_program_leaves_its_first_scene_by_itself()
    {
        host.Start(SceneLoaderBase.zero_scene);
        Arrive(SceneLoaderBase.first_scene);
    }

    [Fact]
    [ExpectError("still a transition")]
    public void A_switch_takes_half_a_second_to_cover_and_happens_once()
    {
        host.Start("Street");
        var obscured = 0;
        SceneLoaderBase.OnScreenObscured += () => obscured++;
        var first = SceneLoaderBase.SwitchToScene("Shop");
        Assert.Same(first, SceneLoaderBase.SwitchToScene("Street"));
        Assert.Contains(log, line => line.Contains("There is still a transition to the scene"));
        host.Run(0.45f);
        Assert.Equal(0, obscured);
        host.Run(0.1f);
        Assert.Equal(1, obscured);
        Arrive("Shop");
        Assert.Equal("Street", SceneLoaderBase.GetPreviousSceneName());
    }

    [Fact]
    public void Escape_leads_back_but_not_while_the_scene_changes()
    {
        host.Start("Shop");
        host.Press(Key.Escape);
        Assert.Equal("Street", SceneLoaderBase.GetTargetSceneName());
        Arrive("Street");

        host.Start("Shop");
        SceneLoaderBase.SwitchToScene("Passage");
        host.Run(0.2f).Press(Key.Escape);
        Assert.Equal("Passage", SceneLoaderBase.GetTargetSceneName());
        Assert.DoesNotContain(log, line => line.Contains("There is still a transition"));
    }

    /// <summary>On a slow computer, much can be tapped before the screen gets dark.</summary>
    [Fact]
    public void A_button_that_is_held_when_the_scene_changes_does_nothing_any_more()
    {
        host.Start("Street");
        var clicks = 0;
        var place = HeadlessHost.PlaceOf(host.Scene.Root.AddCanvas()
            .Node.AddButton("ui/menu/play", size: new(200), clicked: () => clicks++).Node);
        host.Tap(place).Press(place);
        SceneLoaderBase.SwitchToScene("Shop");
        host.Release(place);
        Assert.Equal(1, clicks);
        Arrive("Shop");
    }

    /// <summary>A second cover that is begun meanwhile still counts as running.</summary>
    [Fact]
    public void A_cover_without_a_duration_is_there_at_once()
    {
        var steps = new List<string>();
        host.Start("Street");
        ServiceFade.FadeScreen(1, 0, () => ServiceFade.FadeScreen(0, 1, () => steps.Add("clear")));
        Assert.True(ServiceFade.Instance!.Node.Active);
        host.Run(0.5f);
        ServiceFade.FadeScreen(1, 0, () => steps.Add("covered"));
        Assert.Equal(["clear", "covered"], steps);
    }

    [Fact]
    public void A_scene_may_lead_on_as_soon_as_it_starts()
    {
        host.Start("Street");
        SceneLoaderBase.SwitchToScene("Passage");
        Arrive("Shop");
        host.Run(1);
        Assert.DoesNotContain(log, line => line.Contains("interrupted"));
    }

    [Fact]
    public void The_bar_is_full_before_the_cover_is_half_gone()
    {
        host.Start("Street");
        var bar = World.Persistent.Add("Bar").Add(new Frame()).Node.Add<LoadingProgressRect>();
        SceneLoaderBase.ChangeLoadProgress(0.17f);
        host.Run(0.5f);
        Assert.Equal(0.17f, bar.Node.Frame.AnchorMax.X);
        SceneLoaderBase.ChangeLoadProgress(1);
        host.Run(0.1f);
        Assert.InRange(bar.Node.Frame.AnchorMax.X, 0.5f, 0.95f);
        host.Run(0.13f);
        Assert.Equal(1, bar.Node.Frame.AnchorMax.X);
    }

    [Theory]
    [InlineData("Nowhere")]
    [InlineData("None")]
    [ExpectError("Switch to Null scene")]
    public void A_scene_that_does_not_exist_never_ends_the_game(string scene)
    {
        host.Start("Street");
        SceneLoaderBase.SwitchToScene(scene);
        Arrive(scene == "None" ? "Street" : SceneLoaderBase.first_scene);
    }

    [Fact]
    [ExpectError("It fell down")]
    public void A_scene_that_breaks_leaves_the_player_where_he_was()
    {
        host.Start("Street");
        SceneLoaderBase.SwitchToScene("Ruin");
        host.Run(2);
        Arrive("Street");
        host.Tap("WarningPanel/Panel/Buttons/Accept").Run(0.6f);
        Assert.Null(World.Persistent.Find("WarningPanel"));
        SceneLoaderBase.SwitchToScene("Shop");
        Arrive("Shop");
    }

    [Fact]
    public void Some_things_are_loaded_only_on_the_way_to_a_scene_that_needs_them()
    {
        host.Start("Shop");
        var (parcel, unwanted) = (new Parcel().SetNecessaryFor(["Shop"]), new Parcel().SetNecessaryFor([]).ClearNecessaryAll());
        SceneLoaderBase.SwitchToScene("Street");
        Arrive("Street");
        Assert.False(parcel.isDone);
        World.SceneChanged += _ => Assert.True(parcel.isDone);
        SceneLoaderBase.SwitchToScene("Shop");
        Arrive("Shop");
        Assert.Equal((true, false), (parcel.isDone, unwanted.isDone));
    }

    [Fact]
    [ExpectError("Lost on the way")]
    [ExpectError("already loaded")]
    public void What_has_to_be_loaded_is_there_before_the_scene_and_a_broken_one_holds_nobody_up()
    {
        host.Start("Street");
        var (parcel, lost, lostBefore) = (new Parcel(), new Parcel(breaks: true), new Parcel(breaks: true));
        parcel.LoadForNextScene();
        lost.LoadForNextScene();
        lostBefore.LoadAsync();
        host.Run(1);
        lostBefore.LoadForNextScene();
        var shown = new List<float>();
        SceneLoaderBase.OnLoadProgressChange += shown.Add;
        World.SceneChanged += _ => Assert.True(parcel.isDone);

        SceneLoaderBase.SwitchToScene("Shop");
        Arrive("Shop");
        Assert.True(lost.isDone);
        Assert.Equal(shown.Order(), shown);
        Assert.Equal(1, shown[^1]);
    }

    [Fact]
    public void What_is_given_up_while_it_loads_takes_nobody_s_turn()
    {
        host.Start("Street");
        var parcels = new[] { "unwanted", "first", "second" }.Select(name => new Parcel(name: name).LoadForNextScene()).ToArray();
        SceneLoaderBase.SwitchToScene("Shop");
        host.Run(0.8f);
        SceneLoaderBase.RemoveLoadable("unwanted");
        World.SceneChanged += _ => Assert.All(parcels[1..], parcel => Assert.True(parcel.isDone));
        Arrive("Shop");
    }

    [Fact]
    public void A_held_back_scene_waits_under_the_cover()
    {
        host.Start("Street");
        var way = SceneLoaderBase.SwitchToScene("Shop")!.AllowSceneActivation(false).AllowSceneActivation(false, holder: host);
        way.AllowSceneActivation(holder: host); // the other call still holds the scene back
        host.Run(3);
        Assert.True(SceneLoaderBase.IsSceneActive("Street") && SceneLoaderBase.IsLoadingLevel());
        way.AllowSceneActivation();
        Arrive("Shop");
    }

    [Fact]
    [ExpectError("It fell down")]
    public void Through_the_empty_scene_the_old_one_ends_first()
    {
        host.Start("Street");
        var scenes = new List<string>();
        World.SceneChanged += scene => scenes.Add(scene.Name);
        SceneLoaderBase.SwitchViaEmpty("Shop");
        Arrive("Shop");
        Assert.Equal(["None", "Shop"], scenes);
        Assert.Equal("Street", SceneLoaderBase.GetPreviousSceneName());

        SceneLoaderBase.SwitchViaEmpty("Ruin");
        Arrive(SceneLoaderBase.first_scene);
    }

    [Fact]
    public void Behind_a_simulated_change_the_scene_stays_and_an_advert_is_waited_for()
    {
        host.Start("Street");
        var street = host.Scene;
        var changed = 0;
        SceneLoaderBase.SimulateTransition(() => changed++, show_ads: () => AdsInterop.isFullscreenAdVisible = true);
        host.Run(3);
        Assert.Equal(0, changed);
        AdsInterop.isFullscreenAdVisible = false;
        host.Run(0.1f);
        Assert.Equal(1, changed);
        Assert.Same(street, host.Scene);
        Assert.False(SceneLoaderBase.IsLoadingLevel());
    }

    sealed class Detour : SceneOfferBase
    {
        public override int priority => 50;
        public override bool type => false;
        public override string OfferScene => "Ruin gate";
        public override IReadOnlyCollection<string> ScenesList => ["Street"];
    }

    /// <param name="isAtOnce">Whether the offer is complete while the change to its scene is still running.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_offer_leads_through_its_own_scene_and_then_on(bool isAtOnce)
    {
        SceneList.Add("Ruin gate", typeof(Street));
        host.Start("Street");
        var detour = new Detour();
        SceneLoaderBase.AddOffer(detour);
        World.SceneChanged += scene =>
        {
            if (isAtOnce && scene.Name == "Ruin gate") detour.OnComplete();
        };
        SceneLoaderBase.SwitchToScene("Shop");
        if (!isAtOnce) Arrive("Ruin gate");
        if (!isAtOnce) detour.OnComplete();
        Arrive("Shop");
        Assert.Equal("Street", SceneLoaderBase.GetPreviousSceneName());
        SceneLoaderBase.SwitchToScene("Street");
        Arrive("Street");
    }

    [Fact]
    public void In_front_of_a_scene_that_stays_an_offer_shows_its_own()
    {
        SceneList.Add("Ruin gate", typeof(Street));
        host.Start("Street");
        var street = host.Scene;
        var camera = street.Root.Add("Camera").Add(new Camera());
        var unused = street.Root.Add("Unused").Add(new Camera { Enabled = false });
        var steps = 0;
        DelayedCallHandler.InvokeRepeating(null, () => steps++, 1);
        var detour = new Detour();
        SceneLoaderBase.AddOffer(detour);
        var changed = 0;
        SceneLoaderBase.SimulateTransition("Album", () => changed++);
        host.RunUntil(() => SceneLoaderBase.IsSceneActive("Ruin gate"), 2).Run(3);
        Assert.Equal(0, changed);
        Assert.False(camera.IsLive);
        Assert.InRange(steps, 3, 5);

        detour.OnComplete();
        host.RunUntil(() => changed == 1, 2);
        Assert.Same(street, host.Scene);
        Assert.True(camera.IsLive && !unused.IsLive);
        Assert.False(SceneLoaderBase.IsLoadingLevel());
        Assert.Null(SceneLoaderBase.GetSuspendedSceneName());
        Assert.Equal("None", SceneLoaderBase.GetPreviousSceneName());
    }

    sealed class Museum : SleeplessSceneBaseOffer
    {
        public override IReadOnlyCollection<string> ScenesList => ["Shop"];
    }

    [Fact]
    public void The_screen_stays_on_where_it_has_to()
    {
        host.Start("Street");
        SceneLoaderBase.AddOffer(new Museum());
        foreach (var (scene, stays) in new[] { ("Shop", true), ("Street", false) })
        {
            SceneLoaderBase.SwitchToScene(scene);
            Arrive(scene);
            Assert.Equal(stays, Screen.NeverSleeps);
        }
    }
}
