/*
 * Build gives each toy its own node and Add method, and the toys do not depend on one another.
 * Most run on events or tweens set up here. The streets are the exception: AddStreets builds paths
 * and houses, and Rider then polls the pointer, asks for the nearest path, moves the bicycle and
 * wakes the house at the end. AddIcon makes the world sprites, whereas AddLamps and AddRing also
 * use the canvas.
 */
using Game.Reception.Halls;
using Spares.Reception.Hub.Cabinets;
using Spares.Reception.Hub.Paths;
using Yard.Dolls;

namespace Yard.GameKit;

/// <summary>
/// Small things that no game uses: balloons on strings to drag about, toys of rubber, a fish that swims on a curve, lamps that go on one
/// after the other, a ring of toys that turns by itself, and a bicycle that takes the nearest way to a tap.
/// </summary>
public sealed class ToyYard : Scene
{
    static readonly string[] balls = ["volleyball", "rock", "cookie", "tangerine"],
        prizes = ["teddy-bear", "crown", "video-game", "ring-buoy", "trophy", "wrapped-gift", "handbag"];

    /// <summary>
    /// The order matters: AddStreets takes these in pairs, the left and then the right end of a
    /// street.
    /// </summary>
    static readonly (CabinetType, string)[] rooms =
        [(CabinetType.POOL, "ring-buoy"), (CabinetType.GYM, "flexed-biceps"), (CabinetType.GAME_ROOM, "video-game"),
            (CabinetType.FRESH_BAR, "tropical-drink")];

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#D8F1FF") });
        // The narrower the screen, the larger the camera's size, so that the toys at the sides
        // stay in view. On ratios named in neither line the size is left as it is.
        Root.Add(AspectAction.For(ScreenAspect._4x3 | ScreenAspect._3x2)).OnSelectedRatio += () => camera.Size = 6.9f;
        Root.Add(AspectAction.For(ScreenAspect._16x10 | ScreenAspect._17x10)).OnSelectedRatio += () => camera.Size = 5.4f;
        AddBalloons(Root.Add("Balloons", new(-5.6f, 2.2f)));
        AddRubber(Root.Add("Rubber", new(-2.4f, 3.6f)));
        AddFish(Root.Add("River", new(0, -0.3f)));
        AddSlingshot(Root.Add("Fan", new(2.8f, 1.6f)));
        AddStreets(Root.Add("Streets", new(0, -1.5f)));
        var canvas = Root.AddCanvas().Node;
        AddLamps(Root.Add("Lamps", new(5.4f, 4.4f)), canvas);
        AddRing(canvas);
        // nameof ties the target to the class, so renaming the scene cannot leave a stale string
        // behind.
        canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/next", position: new(90, -96), at: At.TopLeft).Node
            .Add(new GoToSceneButton { safeTarget = nameof(LookYard), viaEmpty = true });
    }

    static Node AddIcon(Node parent, string icon, Vector2 place = default, float scale = 3.6f, int order = 1)
    {
        var node = parent.Add(icon, place);
        node.Scale = new(scale);
        node.Add(new Sprite("icons/" + icon, order));
        return node;
    }

    /// <summary>
    /// Adds balloons that can be dragged, several at once on a touch screen; their strings stay in the bear's paw. A tap moves the bear's
    /// crown to a balloon, and back.
    /// </summary>
    static void AddBalloons(Node corner)
    {
        var bear = AddIcon(corner, "teddy-bear", new(0, -1.6f), order: 3);
        for (var i = 0; i < 3; i++)
        {
            // The balloons hang at (-1.6, 1.3), (0, 2) and (1.6, 1.3).
            var balloon = AddIcon(corner, "balloon", new((i - 1) * 1.6f, 1.3f + i % 2 * 0.7f), order: 4);
            balloon.Add(new BoxCollider(0.4f, 0.5f) { IsTrigger = true });
            balloon.Add(new MouseDrag { DragDelta = new(-0.3f, 0.2f), IsCastOnlyUpperCollider = true });
            var cord = corner.Add("String").Add(new Line { Width = 0.04f, Colors = [Color.Hex("#8A6BB0")] });
            cord.Node.Add(new RuntimeLineRenderer(bear, balloon));
        }
        // A child of the bear, so place and scale are multiplied by the bear's 3.6: the crown is
        // drawn at 1.8, about 0.68 above the bear's middle.
        var crown = AddIcon(bear, "crown", new(0, 0.19f), 0.5f, order: 5);
        crown.Add(new BoxCollider(0.5f, 0.5f) { IsTrigger = true });
        // Looks a balloon up by name, so it has to come after the loop that adds them.
        var owner = crown.Add(new ParentHandler(corner.Find("balloon")!));
        crown.Add<PointerEventsObserver>().OnPointerEvent += (kind, _) =>
        {
            if (kind != PointerEventKind.Down) return;
            // The crown's present parent serves as the state, so no separate flag can fall out of
            // step with it.
            if (crown.Parent == bear) owner.SetTargetState();
            else owner.SetDefaultState();
        };
    }

    static void AddRubber(Node corner)
    {
        for (var i = 0; i < balls.Length; i++)
        {
            // Fills a grid of two columns. The minus binds before the integer division, which
            // rounds towards zero: i = 1 gives -1 / 2 = 0 and i = 3 gives -3 / 2 = -1, so the toys
            // stand at (0, 0), (2.1, 0), (0, -1.9) and (2.1, -1.9).
            var ball = AddIcon(corner, balls[i], new(i % 2 * 2.1f, -i / 2 * 1.9f));
            ball.Add(new BoxCollider(0.5f, 0.5f) { IsTrigger = true });
            FunTouchItem.AddTo(ball, jumpHeight: i % 2 * 0.5f);
        }
    }

    /// <summary>Adds a fish that swims down the river and out of the picture, and splashes when it is back.</summary>
    static void AddFish(Node river)
    {
        // Both ends, at X 14 and -14, lie outside the picture, which hides the fish's jump back to
        // the start. The water is drawn from the same curve, so the two cannot drift apart.
        var way = river.Add(new CubicBezierSpline(new(14, 0), new(4, 1.6f), new(-4, -1.6f), new(-14, 0)));
        river.Add("Water").Add(new Line(way.GetPoints(60)) { Width = 0.7f, Colors = [Color.Hex("#7CC9F2")] });
        var fish = AddIcon(river, "tropical-fish", scale: 1.8f).Add(new MoveAlongCurve(way));
        fish.Node.Add<BecameVisible>().OnBecameVisibleCallback += () => Particles.Show(Effects.Splash, fish.Node.WorldPosition);
        // Runs the place on the curve from its present value to 1 at an even pace in 9 seconds,
        // over and over. Binding it to the fish ties the tween's life to that node.
        Tween.To(() => fish.position, value => fish.position = value, 1, 9).With(Ease.Linear).Loop().BoundTo(fish.Node);
    }

    /// <summary>Adds a sun that throws stars to all sides of its fan when it is tapped.</summary>
    static void AddSlingshot(Node corner)
    {
        var sun = AddIcon(corner, "sun", scale: 3);
        sun.Add(new BoxCollider(0.5f, 0.5f) { IsTrigger = true });
        sun.Add(new TweenEffectObject(Pulsing.Calling) { PlayOnAwake = true });
        var fan = corner.Add(new AngleDirectionProvider(120));
        var sky = new VectorConstraints(lockX: false, lockY: true);
        sun.Add<PointerEventsObserver>().OnPointerEvent += (kind, _) =>
        {
            // Other kinds of pointer event are ignored, so that one tap throws one star.
            if (kind != PointerEventKind.Down) return;
            var star = AddIcon(corner, "glowing-star", scale: 1);
            var end = fan.position + fan.randomDirection * 3;
            // Each star is destroyed at the end of its flight, or they would pile up under the
            // corner.
            star.MoveAlong([end, sky.Apply(end, end + new Vector2(0.5f, -1))], 0.9f).OnDone(star.Destroy);
        };
    }

    /// <summary>Adds two streets with a house at each end. A house is pale until the bicycle has reached it.</summary>
    static void AddStreets(Node town)
    {
        var streets = new[] { PathName.path1, PathName.path2 }.ToDictionary(name => name, name =>
        {
            var street = town.Add(name.ToString(), new(0, name == PathName.path1 ? 0 : -1.05f));
            // Nine corners from X -8 to 8, slightly waved. They must exist before the spline reads
            // the children, and must stay the street's only children, since the first and last are
            // taken as its ends and Rider searches them too.
            for (var x = -8; x <= 8; x += 2) street.Add("Corner", new(x, MathF.Sin(x) * 0.2f));
            var way = street.Add(new CatmullRomSpline([.. street.Children.Select(corner => corner.Position)]));
            street.Add(new Line(way.GetPoints(60)) { Width = 0.3f, Colors = [Color.Hex("#F4D8A8")] });
            return town.Add(new PathController { pathHolder = street, pathName = name });
        });
        foreach (var (name, street) in streets)
            foreach (var isLeft in new[] { true, false })
            {
                var end = street.pathHolder.Children[isLeft ? 0 : ^1];
                // The index needs the two names to have the values 1 and 2: 1 gives 0 on the left
                // and 1 on the right, 2 gives 2 and 3. Another street would need two more rooms
                // and a fitting value.
                var (cabinet, icon) = rooms[2 * (int)name - (isLeft ? 2 : 1)];
                end.Add(new Room { currentType = cabinet, roomSprite = AddIcon(end, icon, scale: 2.6f).Require<Sprite>() })
                    .DeactivateRoom();
            }
        // Added last, when the dictionary of streets is complete.
        town.Add(new Rider { Streets = streets, Bicycle = AddIcon(town, "bicycle", order: 5) });
    }

    static void AddLamps(Node corner, Node canvas)
    {
        // Nine lamps, 0.55 apart, from X -2.4 to 2.
        var lamps = corner.Add(new IconAnimation(
            [.. Enumerable.Range(0, 9).Select(i => AddIcon(corner, "glowing-star", new(i * 0.55f - 2.4f, 0), 1.2f).Require<Sprite>())]));
        var toggle = canvas.AddToggle("ui/buttons/round-neutral", "icons/glowing-star", "icons/crescent-moon",
            new(-90, -96), at: At.TopRight);
        toggle.Changed += lamps.Show;
    }

    static void AddRing(Node canvas)
    {
        var shelf = canvas.AddFrame("Ring", new(0, 120), new(1500, 220), At.Bottom).Node;
        shelf.Add(new Image { Tint = Color.White.WithAlpha(0.4f) });
        var narrow = new Adjustment(new(16, 9), new(4, 3));
        shelf.Add(new AspectScale(narrow, new(0.9f)));
        shelf.Add(new AspectAnchorPosition(narrow, new(0, 105)));
        shelf.Add(new FrameMask());
        // The Select also creates the pictures and labels, so ToArray is needed to run it here,
        // once, before the list components are added. The prices run from 10 to 70; the labels
        // start empty and are handed to CoinsText with them.
        var prices = prizes.Select((prize, i) =>
            (10 * (i + 1), shelf.AddImage("icons/" + prize, size: new(120)).Node.AddLabel("", new(0, -84), 34, box: new(180, 40))))
            .ToArray();
        // Seven prizes at a step of 230 take 1610, more than the shelf's 1500, and the FrameMask
        // is there for what sticks out.
        shelf.Add(new CircularList { Step = 230, SideScale = 0.8f });
        shelf.Add(new UI_InfiniteScroll { driftDelay = 3 });
        canvas.Add(new CoinsText(prices));
    }

    /// <summary>Moves the bicycle from street to street.</summary>
    sealed class Rider : Component
    {
        /// <summary>
        /// The street the bicycle is on, which is where the next search for a path starts.
        /// </summary>
        PathName current = PathName.path1;
        /// <summary>
        /// Null until the first ride. The test in OnUpdate counts null as free to go.
        /// </summary>
        Tween? ride;

        public required IReadOnlyDictionary<PathName, PathController> Streets { get; init; }
        public required Node Bicycle { get; init; }

        protected override void OnUpdate()
        {
            // Acts on the first frame of a press in the world, and not while a ride is under way.
            // This also keeps current unchanged until the ride's OnDone reads it.
            if (!Pointer.WentDown || Pointer.IsOnInterface || ride is { IsOver: false }) return;
            var goal = Camera.Main!.ToWorld(Pointer.Position);
            // The town lies at Y -1.5, so taps above -0.5 are left to the other toys. No ride
            // starts either when no path is found.
            if (goal.Y > Node.WorldPosition.Y + 1 || PersonsPathsController.FindNearestPath(Streets, current, goal) is not { } way) return;
            current = way.name;
            // On arrival the corner nearest to the last point of the path is looked up. Just the
            // end corners carry a Room, so a ride that stops between them wakes nothing.
            ride = Bicycle.MoveAlong(way.path, 3).OnDone(() =>
                Streets[current].pathHolder.Children.MinBy(corner =>
                    Vector2.Distance(corner.WorldPosition, way.path[^1]))!.Get<Room>()?.ActiveRoom());
        }
    }
}
