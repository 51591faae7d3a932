/*
 * Sets up a round of air hockey and connects its parts. The table comes first, then the puck and
 * the child's mallet, then the goals and the rival, which follows the puck and watches the mallet.
 * A puck in a goal travels from Gates to Counter, which shows the points, makes the fans cheer and
 * tells GameController when a goal is full. Points belong to the goal that was hit, so the child
 * on the left scores in the goal of Command.Opponent on the right.
 */
using Common.Kit.Lessons;

namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The child's doll and another one play air hockey on a glowing table. The first with five goals wins.</summary>
[GameRecord(CabinetType.AIR_HOCKEY, Floor = Scenes.ReceptionFloor_2, Room = CabinetType.GAME_ROOM,
    Icon = "signs/game-air-hockey", Visits = "GAME_AIR_HOCKEY_Floor_2")]
public sealed class AirHockeyScene : Scene
{
    internal static readonly StageArt Art = new("minigames/arcade/airhockey");

    /// <summary>The area that is drawn, longer than the stage for wide screens.</summary>
    static readonly Box edges = Box.Around(default, new(24, 10.8f));

    /// <summary>Both players at their table, who stay in view beside the win panel as far as there is room.</summary>
    static readonly Box players = new(new(-6.2f, -5.4f), new(5.4f, 5.4f));

    const float DollSize = 0.64f, Feet = -0.52f;

    /// <summary>
    /// The highest look number kept for fans. The two rows start at LastFan - 3 = 4 and LastFan - 1
    /// = 6, and the rival's doll is drawn from 8 upwards, so a change here shifts all three.
    /// </summary>
    const int LastFan = 7;

    protected override void Build()
    {
        // The table is seen from above, so nothing may pull the puck down the screen.
        Physics.Gravity = default;
        var camera = ActionCamera.AddTo(Root, edges, ActionCameraPreset.Around(default, new(14.2f, 10.8f)), players);
        Root.Add(new RandomMusicPlayer("air-hockey"));

        var fans = AddHall();
        Art.Put(Root, "2-table", order: 0);
        // The scoreboard lies at -50, behind the table at 0, and its labels at -40, just in front
        // of the board.
        var board = Art.Put(Root, "board", StageArt.At(960, 0), -50).Node;
        var table = Root.Add("Table", HockeyTable.Middle).Add<HockeyTable>();
        var puck = HockeyPuck.AddTo(table);
        var screen = Root.Add(new PressAnywhere());
        var stick = HockeyStick.AddTo(table, screen);
        var lights = Root.Add(new RimLights());
        var own = Gates.AddTo(table, Command.You, lights);
        var others = Gates.AddTo(table, Command.Opponent, lights);
        // Needs the puck to strike and the child's mallet to notice when both hold the puck
        // between them, so both are made before it.
        var rival = ArtificialPlayer.AddTo(table, puck, stick.Node);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        // Both goals must be listed, because the counter looks up the goal that was hit by its
        // command. The left label shows OpponentPoints, which are the child's.
        var counter = Root.Add(new Counter
        {
            Gates = [own, others],
            OpponentText = AddScore(board, "left"),
            YouText = AddScore(board, "right"),
            Effects = canvas.Add<ScoreEffects>(),
        });
        var other = PoolDoll.LookOf(Chance.Range(LastFan + 1, ReadyDolls.Count)); // a look that none of the fans has
        var doll = Onlooker.AddTo(Root, new(-4.15f, Feet), DollSize);
        var guest = Onlooker.AddTo(Root, new(4.15f, Feet), DollSize, other, looksLeft: true);
        // The side is ignored: the fans cheer at each goal, whoever scored.
        counter.OnGoal += _ => { foreach (var row in fans) row.Cheer(); };
        // Each doll is given the goal across the table from it, the one it scores in.
        Root.Add(new HockeyPlayer(doll, stick.Node, Command.Opponent) { Counter = counter });
        Root.Add(new HockeyPlayer(guest, rival.Node, Command.You) { Counter = counter });

        Root.Add(new GameController
        {
            Counter = counter,
            Puck = puck,
            Game = Root.Add(new MiniGameController
            {
                NextScene = Scenes.ReceptionFloor_2,
                WinPanelType = WinPanelType.Floor_2_Shared,
            }),
        });
        // Home is remembered before anyone moves the mallet.
        var (home, hints) = (stick.Node.WorldPosition, DefaultHintService.Of(Root));
        // The path is a function, so it begins wherever the mallet is when asked, while its other
        // two points stay fixed relative to home.
        hints.StartPathHint(() => [stick.Node.WorldPosition, home + new Vector2(1.2f, 1.3f), home + new Vector2(2.6f, 0)], 1.2f);
        Root.Add(new GameTutorial(
            new GameTutorial.Step(new(TutorialAnimations.Drag, stick.Node, puck.Node), 0.5f, () => Teach(true), () => Teach(false))));

        void Teach(bool isFirstTime)
        {
            hints.IsPaused = isFirstTime; // the lesson's own hand is enough
            stick.OnInTutorial(isFirstTime);
        }
    }

    /// <summary>Adds machines at the far wall, and guests behind the table and at both its ends.</summary>
    Fans[] AddHall()
    {
        // The first of each pair names the machine and the second places it along the wall; a
        // machine may appear more than once.
        GameHall.AddTo(Root, Art, floor: 424, scale: 0.68f,
            ("pachinko", -150), ("connect-pair", 62), ("falling-blocks", 262), ("pachinko", 1658), ("pinball", 1868),
            ("connect-pair", 2080));
        Art.Put(Root, "haze", order: -60);
        var friends = Fans.AddToFloor(Root, new(0, -3.7f), 0.62f, order: -8, guest: LastFan - 1, -8.28f, 8.28f);
        foreach (var friend in friends.Node.Children) friend.Add(new Spectator { Leaves = true, Half = 1.4f });
        // Both rows are returned so that Build can let them cheer.
        return [Fans.AddTo(Root, new(0, 0.6f), 0.42f, Color.White, order: -70, guest: LastFan - 3, -5.9f, 5.9f), friends];
    }

    static Label AddScore(Node board, string place)
    {
        var canvas = board.AddWorldCanvas(place, Art.Point("board", place), new(140, 110), order: -40).Node;
        return canvas.AddLabel("0", size: 104, color: Color.White, name: "Points");
    }
}
