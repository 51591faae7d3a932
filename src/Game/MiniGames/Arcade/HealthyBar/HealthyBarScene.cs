namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>The juice bar beside the gym: juices, smoothies, salads and sandwiches, made in front of the doll who ordered them.</summary>
[GameRecord(CabinetType.FRESH_BAR, WishTakerType.FRESH_BAR, Floor = Scenes.ReceptionFloor_2, Room = CabinetType.FRESH_BAR,
    Icon = "tropical-drink", Visits = "FRESH_BAR_Floor_2")]
public sealed class HealthyBarScene : Scene
{
    internal static readonly StageArt Art = new("minigames/arcade/healthybar");

    /// <summary>The place of a finished dish, in front of the guest.</summary>
    internal static readonly Vector2 FinalPosition = new(2.9f, -4.3f);

    const float GuestPlace = -0.4f;
    const int ServedDepth = 5;

    static readonly Box stage = Box.Around(default, new(27, 12));

    static readonly string[] finishVoices =
        ["ex_pleasure_3", "ex_pleasure_1", "ex_pleasure_2", "ex_pleasure_4", "ex_pleasure_3", "ex_delight_1", "ex_delight_2",
            "ex_delight_3", "ex_delight_4"];

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, stage, ActionCameraPreset.Around(default, new(12)) with { FitType = FitType.Vertical });
        DragNDrop2DInputSystem.AddTo(Root, camera.Camera);
        Root.Add(new RandomMusicPlayer("fresh-bar"));

        var doll = BuildBar((DishType)Preferences.GetInt(PickedDish.Key));

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        Root.Add(new HealthyBarController
        {
            Canvas = canvas, Camera = Root.Add(new CameraMover(camera)), Guest = doll.Node.Add(new DollHealtyBarAnimations(doll.Doll)),
            Game = Root.Add(new MiniGameController
            {
                NextScene = Scenes.ReceptionFloor_2, WinPanelType = WinPanelType.Floor_2_Shared, RewardCount = 20,
            }),
        });
    }

    /// <summary>Builds the bar. Each kind of dish has its own time of day, with other tiles, cloth and fruit.</summary>
    /// <returns>The guest, who sits at the counter.</returns>
    DollsSkinController BuildBar(DishType kind)
    {
        var look = LookOf(kind);
        Art.Put(Root, look + "-1-room", order: -50);
        LivingRoom.Swing(Art.Put(Root, look + "-lamp", new(-4.6f, 6.1f), -40), 2.4f);
        LivingRoom.Swing(Art.Put(Root, look + "-lamp", new(4.2f, 6.1f), -40), 2.7f);
        var floating = Art.Put(Root, look + "-floats", new(-3.2f, 2.1f), -45).Node;
        floating.Scale = new(0.8f);
        floating.Add(new Levitation { Range = Box.Around(default, new(0.6f, 0.5f)), StepTime = 3 });
        var doll = Root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, new(GuestPlace, -3.6f), front: true, size: 1.05f);
        doll.Doll.SortingOrder = -30;
        doll.Node.Add(new BoxCollider(2.6f, 4.8f) { Offset = new(0, 4.8f), IsTrigger = true }); // what is seen of her above the counter
        Art.Put(Root, look + "-2-counter", new(0, -1.08f), -20);
        PutThing("drink", new(-5.7f, -1.6f), new(1.8f, 3.6f));
        PutThing("left", new(-9.3f, -1.75f), new(4.4f, 2.6f));
        PutThing("right", new(9.3f, -1.75f), new(4.4f, 2.6f));
        Art.Put(Root, look + "-3-front", new(0, -4.9f), -5);
        return doll;

        void PutThing(string name, Vector2 foot, Vector2 size)
        {
            var thing = Art.Put(Root, $"{look}-{name}", foot, -10).Node;
            thing.Add(new BoxCollider(size.X, size.Y) { Offset = new(0, size.Y / 2), IsTrigger = true });
            FunTouchItem.AddTo(thing);
        }
    }

    /// <summary>Serves a finished dish on a tray, with flowers beside it, and celebrates it.</summary>
    /// <param name="tray">The tray's size; 0 for a dish that has a board of its own.</param>
    internal static void Praise(Node dish, float tray)
    {
        var table = dish.Parent!;
        if (tray > 0) Appear(Art.Put(table, "tray", FinalPosition, ServedDepth), tray);
        Appear(Art.Put(table, LookOf((DishType)Preferences.GetInt(PickedDish.Key)) + "-setting", new(-2.45f, -3.4f), ServedDepth), 0.95f);
        AudioController.PlaySound(Chance.Pick(finishVoices), StreamGroup.VOICE);
        Particles.Show(Effects.Stars, dish.WorldPosition + new Vector2(0, 1));

        static void Appear(Sprite thing, float size) => thing.Node.ScaleTo(size, 0.5f).From(Vector2.Zero).With(Ease.OutBack);
    }

    static string LookOf(DishType kind) =>
        kind switch { DishType.Smoothie => "smoothie", DishType.Salads => "salad", DishType.Sandwich => "sandwich", _ => "fresh" };
}
