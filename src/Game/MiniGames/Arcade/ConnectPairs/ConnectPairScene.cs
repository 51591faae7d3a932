/*
 * Builds the machine and connects its parts by events and shared references; the play itself then
 * runs in those components. The binder has to come first, because the effect listens to it and the
 * producer in turn takes the effect. ConnectPair is added last, when the parts that it leads are
 * there.
 */
namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>A toy machine of glass, seen from inside: capsules tumble about, and a rubber band snaps twins together.</summary>
[GameRecord(CabinetType.CONNECT_PAIR, Floor = Scenes.ReceptionFloor_2, Room = CabinetType.GAME_ROOM,
    Icon = "signs/game-connect-pair", Visits = "GAME_CONNECT_PAIR_Floor_2")]
public sealed class ConnectPairScene : Scene
{
    internal static readonly StageArt Art = new("minigames/arcade/pairs");

    static readonly Box edges = Box.Around(default, new(24, 14.4f));

    /// <summary>The machine's chamber: its middle, half its size, and the radius of its corners.</summary>
    static readonly Vector2 middle = StageArt.At(960, 537), half = new(5.6f, 4.75f);

    static readonly Color dim = Color.Hex("#9A62B0");

    const float Corner = 0.96f, Wall = 0.8f;

    /// <summary>The tilt at rest, which lets the toys come to lie by themselves.</summary>
    static readonly Vector2 rest = new(0, -0.2f);

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, edges, ActionCameraPreset.Around(default, new(17.9f, 10.8f)));
        Root.Add(new RandomMusicPlayer("pairs"));
        Art.Put(Root, "1-machine", order: -120);
        FarMachines.AddTo(Root, floor: 852, scale: 1, dim, order: -115, ("pinball", -172), ("pachinko", 2092));
        var friend = Fans.AddTo(Root, new(0, -1.5f), 0.68f, Color.White, order: -110, guest: 0, 7.55f);
        Art.Put(Root, "2-buttons", order: -100);
        Art.Put(Root, "glass", order: 60);
        // The points from Rim are relative to the chamber's middle, where this node stands.
        Root.Add("Chamber", middle).Add(new WallCollider([.. Rim()]) { IsClosed = true, Thickness = Wall, Bounce = 0.3f, Friction = 0.2f });
        var fields = Root.Add("Fields").Add<PlayingFieldsController>();

        var binder = Root.Add(new PairItemsBinder { Screen = Root.Add(new PressAnywhere()), Line = Band.AddTo(Root) });
        binder.OnPaired += (_, _) => friend.Cheer();
        var effect = Root.Add(new BindEffect { Binder = binder });
        var producer = Root.Add("Toys").Add(new PairItemProducer { BindEffect = effect });
        // The box needs the chamber's full size, 11.2 by 9.5, and half holds only half of it.
        Root.Add(new RespawnTrigger(producer, Box.Around(middle, half * 2)));

        var controls = Root.AddWorldCanvas("Controls", default, new(1920, 1080), order: 40).Node;
        // The canvas measures 1920 by 1080 units, so the artwork's points are multiplied by 100
        // for it; the score display below takes its point unscaled.
        var dish = TiltDish.AddTo(controls, Art.Point("1-machine", "dish") * 100, new() { Rest = rest });
        // Gravity is the dish's tilt times 50: the resting tilt of -0.2 gives -10, straight down.
        Root.Add(new AccelerationGravity { Dish = dish, Producer = producer });
        AddHelp(controls, producer, binder);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        Root.Add(new ConnectPair
        {
            Tutorial = Root.Add(new Tutorial
            {
                Producer = producer,
                Binder = binder,
                Helper = Root.Add(new PairsHelper { Producer = producer, Binder = binder, Dish = dish }),
                TiltHelper = SmartphoneAccelerationHelper.AddTo(Root),
            }),
            Fields = fields,
            Producer = producer,
            Score = Root.Add(new Score
            {
                Binder = binder,
                BindEffect = effect,
                Display = ScoreDisplay.AddToScreen(Root, "ui/win/star", Art.Point("1-machine", "score"), order: -40),
                Effects = canvas.Add<ScoreEffects>(),
            }),
            Parade = Root.Add("Parade").Add(new Parade { Binder = binder, Friend = friend }),
            Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_2, WinPanelType = WinPanelType.Floor_2_Shared }),
        });
    }

    /// <summary>Adds the two buttons that help: one shows a pair, the other one mixes the toys.</summary>
    void AddHelp(Node controls, PairItemProducer producer, PairItemsBinder binder)
    {
        var helper = Root.Add(new BindHelperSystem { Producer = producer, Binder = binder });
        var show = ButtonCooldown.AddTo(controls, "hint", "hint");
        // The rest begins when the pair has been shown, not at the press.
        helper.OnHelperCompleted += show.ActivateRefresh;
        show.Pressed += () =>
        {
            // The button still counts as ready during the help, so a second press gets this far
            // and would play the sound again.
            if (helper.IsHelping) return;
            AudioController.PlaySound("sfx_help_mode");
            helper.ActivateHelper();
        };
        var shuffle = ButtonCooldown.AddTo(controls, "shuffle", "shuffle");
        shuffle.Pressed += () =>
        {
            // A press that can't mix the toys returns before the rest begins, so it costs nothing.
            // During the help the toys are frozen and must stay where the band joins them.
            if (helper.IsHelping || !producer.IsCanShuffle) return;
            producer.ShuffleActivePairItems();
            shuffle.ActivateRefresh();
        };
    }

    static IEnumerable<Vector2> Rim()
    {
        // The line runs half a wall's thickness outside the chamber's edge, so its corners have a
        // radius of 0.96 + 0.4 = 1.36.
        const float corner = Corner + Wall / 2;
        // The centres of the corners lie at 4.64 and 3.79 from the middle. With the radius added,
        // the line reaches 6.0 to the side, 0.4 beyond the chamber's 5.6.
        var inner = half - new Vector2(Corner);
        // Goes round the four corners, with seven points 15 degrees apart on each. The order
        // matters, because neighbouring points are joined and the straight sides are just the gaps
        // between corners: the first corner ends at (4.64, 5.15), the second begins at (-4.64,
        // 5.15), and the line between them is the top.
        for (var i = 0; i < 4; i++)
            for (var step = 0; step <= 6; step++)
                yield return inner * new Vector2(i is 0 or 3 ? 1 : -1, i < 2 ? 1 : -1) + Vector2.UnitX.Turned(i * 90 + step * 15) * corner;
    }
}
