/*
 * Furnishes the game room, where a game is a piece with a GameMachine whose Beat handler moves the
 * parts. Machine comes first: it adds the lights and the answer to a touch. Player then makes the
 * place from which a doll starts the game, and lists it in the machine's Players, so that an
 * occupied place keeps the beats coming. Games with a stool get that place through Stool, while
 * pinball and air hockey add it to the machine itself. Reach finally widens the area in which a
 * doll can be dropped.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;

namespace Game.Reception.Arcade.Games;

/// <summary>The game room: five games to play, and armchairs from which to choose.</summary>
static class GameRoom
{
    const CabinetType Cabinet = CabinetType.GAME_ROOM;

    public static void Build(Stretch room)
    {
        room.Sign("game-room");
        room.Spotlights(500, 790, ArcadeColors.Pink, ArcadeColors.Ice);
        room.Spotlights(1490, 790, ArcadeColors.Lime, ArcadeColors.Pink);
        room.Hang("neon-star-on", 120, 330);
        room.Hang("neon-heart-on", 1086, 440);
        room.Hang("neon-bolt-on", 1480, 300);
        WithScreen(room, "falling-blocks", CabinetType.FALLING_BLOCKS, 340);
        WithScreen(room, "connect-pair", CabinetType.CONNECT_PAIR, 700);
        Pachinko(room);
        Pinball(room);
        AirHockey(room);
        room.Seat("game-room-armchair", 180, 1000);
        room.Seat("game-room-armchair", 1400, 1010);
    }

    /// <summary>Adds a machine with a screen and a joystick, and a stool before it.</summary>
    static void WithScreen(Stretch room, string name, CabinetType game, float x)
    {
        var piece = room.Stand(name, x, 730).AsPiece(Cabinet);
        var machine = Machine(piece);
        // Loaded once here, so a beat only swaps pictures.
        var pictures = Enumerable.Range(1, 3).Select(number => Picture.Load($"floor2/{name}-screen-{number}")).ToArray();
        var screen = piece.Put($"floor2/{name}-screen-1", "screen").Require<Sprite>();
        var joystick = piece.Put("floor2/joystick", "joystick", 2);
        var shown = 0;
        machine.Beat += () =>
        {
            // The counter is raised before use, so the first change shows index 1, the second
            // picture, since the first is already on the screen.
            if (Chance.Coin) screen.Picture = pictures[++shown % pictures.Length];
            joystick.TurnTo(Chance.Pick([-15, 0, 15]), 0.15f);
        };
        Stool(room, piece, machine, game);
    }

    /// <summary>
    /// Needs a picture named like the machine's own with "-lights" added. A touch doesn't start a
    /// game; it makes the machine run for a few seconds through GameMachine.Touch.
    /// </summary>
    static GameMachine Machine(Piece piece, float pace = 0.35f)
    {
        var machine = piece.Node.Add(new GameMachine { Lights = piece.Layer($"{piece.Sprite.Picture!.Name}-lights"), Pace = pace });
        Furnishings.Answer(piece, "right").Switched += _ => machine.Touch();
        return machine;
    }

    static void Stool(Stretch room, Piece piece, GameMachine machine, CabinetType game)
    {
        // The machine's player point, measured from the room's origin in world units, where y
        // points up.
        var foot = piece.Node.Position + piece.Point("player") - room.At(0, 0);
        // Back to pixels, with y pointing down and 6 pixels added: a foot at (3.4, -7.3) puts the
        // stool at 340, 736.
        var stool = room.Stand("game-room-chair", foot.X * 100, 6 - foot.Y * 100);
        stool.AsPiece(Cabinet).Places(seat => Player(seat, machine, game, TakerType.ENTRY_CHAIR, ["carry_sit"]));
        // Has to follow Places, which creates the place that is looked up here. The distance runs
        // from the stool to the machine.
        Reach(stool.GetBelow<Place>()!, piece.Node.WorldPosition.X - stool.WorldPosition.X, piece);
    }

    /// <param name="game">The cabinet of the game, whose picture is in the pin.</param>
    static Place Player(Seat seat, GameMachine machine, CabinetType game, TakerType type, string[]? animation = null,
        bool isToRight = true)
    {
        // The game needs an entry in GameRecords, whose icon is shown in the pin.
        var place = new Place
        {
            TakerType = type, WishTakerType = WishTakerType.GAME, CabinetType = Cabinet, Game = game, HitIndexDrop = 1,
            Animation = animation, IsToRightRoation = isToRight, Hint = seat.AddHint(icon: GameRecords.Find(game)!.Icon),
        };
        // The order of this list counts for air hockey, where the index of a place also chooses
        // its mallet.
        machine.Players.Add(place);
        // Relies on the Fixture that Machine has put on the same node; a touch on the machine thus
        // also makes the pin of this place answer.
        machine.Node.Require<Fixture>().Switched += _ => place.Hint.GetBelow<GamePin>()!.AnswerForPlace();
        return place;
    }

    /// <summary>Adds the pachinko machine, in which balls tumble past the pins while the wheel turns.</summary>
    static void Pachinko(Stretch room)
    {
        const float pinRow = 0.36f;
        var piece = room.Stand("pachinko", 1270, 730).AsPiece(Cabinet);
        // A beat of 1.1 seconds outlasts the one-second fall, so the ball has landed and vanished
        // before it is sent off again.
        var machine = Machine(piece, 1.1f);
        var (wheel, lever, ball) = (piece.Put("floor2/pachinko-wheel", "wheel", 3), piece.Put("floor2/pachinko-lever", "lever", 3),
            piece.Put("floor2/pachinko-ball", "wheel", 2));
        var window = ArtPoints.Area("floor2/pachinko", "window");
        var top = piece.ToLocal(new(window.Center.X, window.Min.Y + 40));
        ball.Active = false;
        machine.Beat += () =>
        {
            lever.PunchRotation(60, 0.6f, 2);
            wheel.TurnBy(-120, 1);
            ball.Active = true;
            ball.Position = top;
            var x = 0f;
            // The points are worked out in order from row 1 to 6, because Pin adds to x with each
            // call. Steps of 0.2, 0.2 and -0.2 give x = 0.2, 0.4 and 0.2, with the third point 3 *
            // 0.36 = 1.08 below the top.
            ball.MoveAlong([.. Enumerable.Range(1, 6).Select(Pin)], 1, smooth: false).With(Ease.InQuad).OnDone(() => ball.Active = false);

            Vector2 Pin(int row)
            {
                x += Chance.Pick([-0.2f, 0.2f]);
                // The path is given in world points, unlike ball.Position, which is local to the
                // machine.
                return piece.Node.PointToWorld(top + new Vector2(x, -row * pinRow));
            }
        };
        Stool(room, piece, machine, CabinetType.PACHINKO);
    }

    /// <summary>Lets the place beside a machine also take dolls that are let go on the machine itself.</summary>
    /// <param name="cabinet">A machine that takes them up to its top, as its screen is higher than a place.</param>
    static void Reach(ActivityTaker place, float to, Piece? cabinet = null)
    {
        // The target x is compared with the place node's own X, so both must be measured from the
        // same parent.
        var (area, way) = (place.Node.Require<BoxCollider>(), to - place.Node.X);
        // Zero without a cabinet, and also when the machine is no higher than the area, which
        // therefore never shrinks.
        var above = cabinet == null ? 0 : MathF.Max(0, cabinet.Sprite.WorldBounds.Max.Y - area.Bounds.Max.Y);
        area.Size += new Vector2(MathF.Abs(way), above);
        // Moving the centre by half the growth keeps the opposite edges still. With a width of 1.8
        // and a way of -1, the width becomes 2.8 and the centre moves by -0.5: the left edge goes
        // from -0.9 to -1.9, and the right one stays at 0.9.
        area.Offset += new Vector2(way, above) / 2;
    }

    static void Pinball(Stretch room)
    {
        var piece = room.Stand("pinball", 1680, 740).AsPiece(Cabinet);
        var machine = Machine(piece, 0.45f);
        piece.Put("floor2/pinball-screen-1", "screen").Add(new PictureStrip("floor2/pinball-screen", 2, 0.8f));
        Node[] flippers = [piece.Put("floor2/pinball-flipper", "flippers", 2), piece.Put("floor2/pinball-flipper", "flippers", 2, 1)];
        // Mirrors the second flipper, which is why its punch below turns the other way.
        flippers[1].Scale = new(-1, 1);
        var area = ArtPoints.Area("floor2/pinball", "ball_area");
        var ball = piece.Put("floor2/pachinko-ball", "flippers", 3);
        ball.Position = piece.ToLocal(area.Center);
        machine.Beat += () =>
        {
            // Stays clear of the edges of the ball area, so that the ball isn't drawn over the
            // frame.
            var goal = new Vector2(Chance.Range(area.Min.X + 34, area.Max.X - 34), Chance.Range(area.Min.Y + 14, area.Max.Y - 34));
            // Takes 0.42 seconds, a little less than the beat of 0.45, so the ball arrives before
            // its next goal is chosen.
            ball.MoveLocalTo(piece.ToLocal(goal), 0.42f).With(Ease.Linear);
            var right = Chance.Range(0, 2);
            flippers[right].PunchRotation(right == 0 ? 45 : -45, 0.3f, 1);
        };
        var side = piece.Point("player") * new Vector2(-1, 1); // towards the elevator, from where the other side is out of view
        Reach(piece.AddPlace(side, new(1.8f, 3),
            seat => Player(seat, machine, CabinetType.PINBALL, TakerType.ENTRY_STAND, ["play_pinball"], isToRight: false)), -0.7f, piece);
    }

    /// <summary>Adds the air hockey table. On one side a doll begins the game; on the other a second doll is always welcome.</summary>
    static void AirHockey(Stretch room)
    {
        string[] playing = ["play_hockey"];
        var piece = room.Stand("air-hockey", 930, 990).AsPiece(Cabinet);
        var machine = Machine(piece, 0.6f);
        var puck = piece.Put("floor2/air-hockey-puck", "puck", 2);
        Node[] mallets = [piece.Put("floor2/air-hockey-mallet-1", "mallets", 3), piece.Put("floor2/air-hockey-mallet-2", "mallets", 3, 1)];
        // The puck's first height serves as a fixed middle; measuring from its current height
        // would let the random shifts add up.
        var rest = puck.Y;
        var side = 0;
        machine.Beat += () =>
        {
            // Flips before use, so the first beat sends the puck to side 1.
            side = 1 - side;
            var mallet = mallets[side];
            var isHeld = mallet.Require<Mallet>().IsHeld;
            // A held mallet is left where it is and the puck comes to its height; a free one moves
            // to a random height near the middle, and the puck follows.
            var y = isHeld ? mallet.Y : rest + Chance.Range(-0.3f, 0.25f);
            if (!isHeld) mallet.MoveLocalTo(piece.Point("mallets", side) with { Y = y }, 0.5f);
            // Stops 0.42 short of the mallet, on the side facing the other player, and arrives
            // just before the next beat at 0.6 seconds.
            puck.MoveLocalTo(new(mallet.X + (side == 0 ? 0.42f : -0.42f), y), 0.58f).With(Ease.OutSine);
        };
        Reach(piece.AddPlace(piece.Point("players"), new(1.8f, 3),
            seat => Player(seat, machine, CabinetType.AIR_HOCKEY, TakerType.ENTRY_STAND, playing)), 1); // who comes first begins the game
        // Made without Player, so this place has no pin or game of its own and must be added to
        // Players by hand.
        var opponent = piece.AddPlace(piece.Point("players", 1), new(1.8f, 3), _ => new Place
        {
            TakerType = TakerType.RECORD_PLAYER, CabinetType = Cabinet, Animation = playing, IsToRightRoation = false,
        });
        machine.Players.Add(opponent);
        // Index 0 is the place that begins the game and index 1 the opponent, so both places must
        // have been added in that order by now.
        for (var i = 0; i < 2; i++) mallets[i].Add(new Mallet(machine.Players[i]));
        piece.Node.Add(new CallsPassers(opponent));
    }
}
