using Game.Reception.Activities;
using Game.Reception.Customization;
using Game.Reception.Customization.Choosing;
using Walks;

namespace Tests.Game.Reception;

public class CustomizationTests
{
    static readonly string[] halls = [.. SceneFloors.All.Select(floor => $"{floor}_Customization")];

    readonly HeadlessHost host = new();

    Node Root => host.Scene.Root;

    IReadOnlyList<CustomizedItem> Items => Root.GetBelow<CustomizationItemLogicHandler>()!.CustomizedItems;

    PanelShowState Panel => Root.GetBelow<PanelShowState>()!;

    void Open(string hall, bool knowsHow = true)
    {
        Player.FinishLessons();
        if (!knowsHow) Preferences.DeleteKey(Tutorial.TUTORIAL_PASSED_KEY);
        Player.OpenRooms();
        host.Start(hall).Run(0.5f);
    }

    /// <summary>Brings a thing into view, and returns the place of its brush on the screen.</summary>
    Vector2 LookAt(CustomizedItem item)
    {
        Camera.Main!.Node.X = item.OpenButton!.Brush.WorldPosition.X;
        host.Run(0.1f);
        return HeadlessHost.PlaceOf(item.OpenButton.Brush);
    }

    void Touch(CustomizedItem item) => host.Tap(LookAt(item)).Run(1);

    [Fact]
    public void Everything_with_a_name_can_be_chosen_and_has_a_picture_in_each_set()
    {
        var found = new HashSet<Item>();
        foreach (var hall in halls)
        {
            Open(hall);
            Assert.Distinct(Items.Select(item => item.Item));
            foreach (var item in Items)
            {
                found.Add(item.Item);
                var looks = CustomizationData.All(item).ToArray();
                Assert.True(looks.Length > Looks.All.Count && looks.All(look => look.Sprites.Count > 0), $"{item.Item} lacks looks");
                Assert.Distinct(looks.Select(look => look.Sprites[0].Name));
                Assert.DoesNotContain("pillar", looks[0].Sprites[0].Name); // columns stand before the walls with which they change
            }
        }
        Assert.Equal(Enum.GetValues<Item>().Where(item => item != Item.None), found.Order());
    }

    /// <summary>Otherwise a new seat would stay as it is when the player gives the whole room another look.</summary>
    [Fact]
    public void Each_seat_changes_with_its_room()
    {
        var names = Assets.ReadJson<Dictionary<string, string[]>>("data/furniture.json", []);
        var faults = new SortedSet<string>();
        foreach (var floor in SceneFloors.All)
        {
            Player.OpenRooms();
            host.Start(floor.ToString());
            foreach (var seat in Root.AllBelow<ActivityTaker>().Where(IsSeat))
            {
                var picture = seat.Node.GetInParents<Sprite>()?.Picture!.Name ?? seat.Node.Path;
                if (!names.TryGetValue(picture, out var items)) faults.Add($"{picture}: an entry in assets/data/furniture.json");
                else if (items.Length > 0 && Looks.All.Any(look => Looks.In(picture, look) == picture))
                    faults.Add($"{picture}: an entry in PICTURES of tools/art/looks/all.py");
            }
        }
        Assert.True(faults.Count == 0, "Furniture lacks\n" + string.Join('\n', faults));
    }

    static bool IsSeat(ActivityTaker place) => place.TakerType.ToString().Contains("CHAIR") || place.TakerType.ToString().Contains("SOFA");

    [Fact]
    public void A_choice_is_kept_at_once_and_only_the_last_one()
    {
        Open(halls[0]);
        var chair = Items.First(item => item.Item == Item.Chair_0);
        Touch(chair);
        Assert.True(Root.Find("Look0")!.Require<SelectedIconChanger>().IsSelected);
        Assert.Equal(-1, Saved(Item.Chair_0));
        host.Tap("Look2").Run(0.1f).Tap("Look3").Run(0.1f);
        Assert.Equal(3, Saved(Item.Chair_0));
        var look = HeadlessHost.PlaceOf(host.Find("Look1"));
        host.Drag(look, look + new Vector2(60, 300)).Run(0.1f);
        Assert.Equal(1, Saved(Item.Chair_0));
        host.Tap("Look3").Run(0.1f);

        SaveManager.SetCustomizationSettings(Item.Chair_1, 99); // a look that doesn't exist any more
        host.Start(Scenes.ReceptionFloor_1.ToString()).Run(0.1f);
        Assert.Equal("looks/3/floor1/chair", PictureOf(Item.Chair_0));
        Assert.Equal("floor1/soft-chair", PictureOf(Item.Chair_1));

        static int Saved(Item item) => SaveManager.GetCustomizationSettings(item, -1);

        string PictureOf(Item item) => Root.AllBelow<CustomizedItem>().First(thing => thing.Item == item).SpriteRenderers[0].Picture!.Name;
    }

    [Fact]
    public void A_look_that_takes_long_keeps_a_scene_covered_for_a_second_and_appears_when_it_is_there()
    {
        host.Start("None");
        SaveManager.SetCustomizationSettings(Item.Chair_0, 3);
        SceneList.Add("Room", typeof(Room));
        Picture.Load(Room.Chair);
        PictureShelf.WorksAhead = true;
        using var isFree = new ManualResetEventSlim();
        Task[] busy = [];
        Room.Begun = () => busy = [.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => SvgFile.Work(() => isFree.Wait(60_000)))];

        SceneLoaderBase.SwitchToScene("Room");
        host.RunUntil(() => host.Scene.Name == "Room", 5).Run(0.9f);
        Assert.True(ServiceFade.Instance!.Node.IsLive);
        host.Run(1);
        Assert.False(ServiceFade.Instance!.Node.IsLive);
        Assert.Equal(Room.Chair, Shown());

        isFree.Set();
        Assert.True(SpinWait.SpinUntil(() => { host.Step(); return Shown() == $"looks/3/{Room.Chair}"; }, 60_000));
        Assert.True(SpinWait.SpinUntil(() => busy.All(work => work.IsCompleted), 60_000));

        string Shown() => host.Find("Chair").Require<Sprite>().Picture!.Name;
    }

    sealed class Room : Scene
    {
        public const string Chair = "floor1/soft-chair";

        /// <summary>Takes the workers: others draw for a scene that loads than for one that is played.</summary>
        public static Action Begun { get; set; } = () => { };

        protected override void Build()
        {
            Begun();
            Root.Add("Camera").Add(new Camera());
            Root.Add<SceneActivationHandler>();
            var chair = Root.Add("Chair").Add(new Sprite(Chair)).Node;
            chair.Add(new CustomizedItem { Item = Item.Chair_0, ItemCategory = ItemCategory.Chair, Parts = [chair] }).Restore();
        }
    }

    [Fact]
    public void All_but_the_chosen_thing_is_dark_until_the_panel_closes()
    {
        Open(halls[0]);
        var (chair, lamp) = (Items.First(item => item.Item == Item.Chair_0), Items.First(item => item.Item == Item.Light_0));
        Touch(chair);
        Assert.True(IsBright(chair) && !IsBright(lamp) && !Panel.IsHidden);
        Assert.Equal("floor1/lamp-off", lamp.SpriteRenderers[0].Picture!.Name);
        Touch(lamp); // the next thing can be touched without closing the panel
        Assert.True(!IsBright(chair) && IsBright(lamp));
        host.Tap("Look2").Run(0.2f).Tap("Chair").Run(1);
        Assert.Equal("looks/2/floor1/lamp-off", lamp.SpriteRenderers[0].Picture!.Name);
        host.Tap("Furnish").Run(1);
        Assert.True(IsBright(chair) && IsBright(lamp) && Panel.IsHidden);
        Assert.Equal("looks/2/floor1/lamp-on", lamp.SpriteRenderers[0].Picture!.Name);

        static bool IsBright(CustomizedItem item) => item.SpriteRenderers[0].Tint.R > 0.99f;
    }

    [Fact]
    public void The_button_begins_with_the_nearest_wall_and_a_category_leads_to_the_nearest_of_its_things()
    {
        Open(halls[0]);
        Camera.Main!.Node.X = 28;
        host.Tap("Furnish").Run(1);
        Assert.Equal([Item.Nails_Background], Chosen());
        host.Tap("Chair").Run(1);
        Assert.Equal([Item.ManicureChair], Chosen());
        host.Tap("Chair").Run(1); // the category is chosen already
        Assert.Equal([Item.ManicureChair], Chosen());

        IEnumerable<Item> Chosen() => Items.Where(item => !item.OpenButton!.IsShown).Select(item => item.Item);
    }

    [Fact]
    public void Pulling_the_hall_along_chooses_nothing_and_ends_at_its_edge()
    {
        Open(halls[0]);
        for (var i = 0; i < 12; i++) host.Drag(new Vector2(200, 600), new Vector2(1100, 600), 0.2f).Run(0.3f);
        Assert.True(Panel.IsHidden);
        Assert.Equal(Camera.Main!.Node.Require<CameraMoving>().xMIN, Camera.Main.Node.X, 0.2f);
    }

    [Fact]
    public void A_quick_touch_that_slips_off_a_brush_still_means_its_thing()
    {
        Open(halls[0]);
        var chair = Items.First(item => item.Item == Item.Chair_0);
        var brush = LookAt(chair);
        host.Drag(brush - new Vector2(0, 28), brush - new Vector2(0, 50), 0.45f).Run(1); // who leaves slowly has changed its mind
        Assert.True(Panel.IsHidden);
        host.Drag(brush - new Vector2(0, 15), brush - new Vector2(0, 50), 0.1f).Run(1);
        Assert.Equal((false, false), (Panel.IsHidden, chair.OpenButton!.IsShown));
    }

    [Fact]
    public void A_finger_that_drums_on_a_thing_goes_on_meaning_it()
    {
        Open(halls[0]);
        var shelf = Items.First(item => item.Item == Item.Fitting_Shelf_0);
        var brush = LookAt(shelf);
        for (var taps = 0; taps < 8; taps++) host.Tap(brush).Run(0.3f);
        Assert.False(shelf.OpenButton!.IsShown);
    }

    [Fact]
    public void Who_taps_on_after_the_tick_opens_nothing_new()
    {
        Open(halls[0]);
        host.Tap("Furnish").Run(1);
        var tick = HeadlessHost.PlaceOf(host.Find("Furnish"));
        for (var taps = 0; taps < 8; taps++) host.Tap(tick).Run(0.25f);
        Assert.True(Panel.IsHidden);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_first_visit_is_a_lesson_that_begins_anew_until_it_is_finished(bool pullsTheLook)
    {
        Open(halls[0], knowsHow: false);
        Assert.False(Root.GetBelow<CameraMoving>()!.Enabled);
        MainGameController.Instance!.FurnishedPlace = 45; // the lesson begins at this place
        host.Start(halls[0]).Run(0.5f);
        var lesson = Root.GetBelow<Tutorial>()!;
        host.Tap("Furnish").Run(0.5f)
            .Tap(HeadlessHost.PlaceOf(Items.First(item => item.Item == Item.Barber_Mirror_0).OpenButton!.Brush)).Run(0.5f);
        Assert.True(Panel.IsHidden);
        host.Tap(HeadlessHost.PlaceOf(lesson.Item.OpenButton!.Brush)).Run(2.5f);
        host.Tap("Look2").Run(0.2f);
        Assert.Equal(0, lesson.Item.ID);
        var look = HeadlessHost.PlaceOf(host.Find($"Look{lesson.LookID}"));
        (pullsTheLook ? host.Drag(look, look + new Vector2(60, 300)) : host.Tap(look)).Run(0.5f).Tap("Furnish").Run(1);
        Assert.Equal(lesson.LookID, lesson.Item.ID);
        Assert.Equal(1, Preferences.GetInt(Tutorial.TUTORIAL_PASSED_KEY));
        Assert.True(Root.GetBelow<CameraMoving>()!.Enabled);
        host.Start(halls[1]).Run(0.5f);
        Assert.True(Root.GetBelow<CameraMoving>()!.Enabled);
    }

    /// <summary>The child can have pulled the view anywhere before it opens the lesson.</summary>
    [Fact]
    public void The_lesson_brings_into_view_what_its_hand_points_at()
    {
        var hidden = new List<string>();
        foreach (var hall in halls)
            foreach (var share in (ReadOnlySpan<float>)[0, 0.15f, 0.3f, 0.5f, 0.7f, 1])
            {
                Preferences.DeleteKey(Tutorial.TUTORIAL_PASSED_KEY);
                host.Start(hall).Run(0.1f);
                var view = Camera.Main!.Node.Require<CameraMoving>();
                MainGameController.Instance!.FurnishedPlace = view.xMIN + (view.xMAX - view.xMIN) * share;
                host.Start(hall).Run(1);
                var place = HeadlessHost.PlaceOf(Root.GetBelow<Tutorial>()!.Item.OpenButton!.Brush);
                if (place.X < 40 || place.X > Screen.Width - 40) hidden.Add($"{hall} from {share}: {place}");
            }
        Assert.True(hidden.Count == 0, string.Join("\n", hidden));
    }
}
