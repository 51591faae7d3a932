/*
 * Assembles an elevator from pictures and the points marked in them, and connects its components.
 * AddElevator takes the standing frame and doors from AddElevatorDoors, hangs cabin, lamps and
 * hint on their node, and puts the floor panel and the opener on canvases of their own. Points are
 * pixels in the frame picture; measured from its foot and divided by 100 they become offsets from
 * the elevator's node. The controller has to exist before the taker and the opener, which both
 * refer to it.
 */
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using Game.Reception.Lessons;

namespace Game.Reception.Hub;

/// <summary>Builds an elevator for any floor, with the panel of its buttons.</summary>
public static class ElevatorBuilding
{
    /// <summary>The name of the button that calls the elevator.</summary>
    public const string OpenerName = "Elevator button";

    const int CanvasOrder = 25;

    /// <summary>
    /// A button is 124 wide but 124 * 168 / 160 = 130.2 high, so a Step of 134 leaves a gap of 3.8
    /// between neighbours.
    /// </summary>
    const float ButtonSize = 124, Step = 134, Rim = 70;

    /// <summary>The panel's upper edge, below the button that opens it.</summary>
    const float PanelTop = -122;

    extension(Node root)
    {
        /// <summary>Adds only what is seen of an elevator that stands still: its frame, and closed doors before the cabin.</summary>
        public (ElevatorDoors Doors, Sprite Box) AddElevatorDoors(Vector2 foot, string art)
        {
            var order = FloorDepth.At(foot.Y);
            var frame = $"{art}/elevator-frame";
            var (pivot, opening) = (ArtPoints.One(frame, "foot"), ArtPoints.One(frame, "opening"));
            // The opening's upper left corner, seen from the foot. Pixels count downwards and
            // units upwards, so y is subtracted the other way round: a foot at (200, 600) and an
            // opening at (50, 100) give (-1.5, 5).
            var corner = new Vector2(opening.X - pivot.X, pivot.Y - opening.Y) / 100;
            var node = root.Add("Elevator", foot);
            node.Add(new Sprite(frame, order + 8) { Pivot = pivot });
            var box = node.Add("Box", corner).Add(new Sprite($"{art}/elevator-cabin", FloorDepth.OnWall) { Pivot = Vector2.Zero });
            var size = box.Picture!.Size / 100;
            // The cabin and both leaves share this mask, so a leaf that slides past the opening is
            // cut off at its edge. Its centre lies half a width right of the corner and half a
            // height below it.
            var window = box.Mask = node.Add("Opening", corner + new Vector2(size.X, -size.Y) / 2).Add(Mask.Rectangle(size));
            Node Leaf(string side, float x)
            {
                var leaf = node.Add(side, corner + new Vector2(x, 0));
                leaf.Add(new Sprite($"{art}/elevator-door-{side}", order + 6) { Pivot = Vector2.Zero, Mask = window });
                return leaf;
            }
            // Each leaf covers half the opening: with a cabin 3 wide, the right one starts at 1.5
            // and Width is 1.5.
            return (node.Add(new ElevatorDoors { Left = Leaf("left", 0), Right = Leaf("right", size.X / 2), Width = size.X / 2 }), box);
        }

        public void AddElevator(ReceptionController floor)
        {
            var (foot, art) = (floor.Plan.Elevator, floor.Plan.ElevatorArt);
            var (doors, box) = root.AddElevatorDoors(foot, art);
            var (node, size) = (doors.Node, box.Picture!.Size / 100);
            var order = FloorDepth.At(foot.Y);
            var frame = $"{art}/elevator-frame";
            var pivot = ArtPoints.One(frame, "foot");
            var cabin = node.Add("Cabin", new(0, 0.14f));
            // Raised by half its height, so that the area stands on the cabin's node; it reaches
            // 0.15 beyond the cabin on either side.
            cabin.Add(new BoxCollider(size.X + 0.3f, size.Y) { Offset = new(0, size.Y / 2), IsTrigger = true });
            var elevator = node.Add(new ElevatorController
            {
                Floor = floor,
                Doors = doors,
                IndicatorPanel = AddIndicator(node, art, frame, pivot, order + 9),
                FloorsButtonsPanel = AddPanel(root),
                Box = box,
                BoxVariants = (box.Picture, Find(art, "cabin-dark") ?? box.Picture),
                TapControllers = [cabin.Add<ElevatorTapController>(), AddNumbers(node, frame, pivot)],
                ShadowHint = AddHint(node, art),
                DragParticles = cabin.Add("Glitter", new(0, size.Y / 2))
                    .Add(new Particles(Effects.Sparkles, order + 10) { StartsByItself = false }),
            });
            // Set afterwards, because controller and taker refer to each other.
            elevator.elevatorTaker = cabin.Add(new ElevatorTaker
            {
                elevatorController = elevator,
                InActivityPosition = cabin, NearActivityPosition = node.Add("Way out", new(0, -1.3f)),
            });
            floor.elevatorController = elevator;
            AddOpener(root, floor, elevator);
        }
    }

    static Picture? Find(string art, string part) =>
        Picture.Exists($"{art}/elevator-{part}") ? Picture.Load($"{art}/elevator-{part}") : null;

    /// <summary>
    /// One sprite serves all floors: FloorPoints holds an x for each lamp, while the height comes
    /// from the first lamp alone. The frame therefore needs at least one lamp point, and its lamps
    /// should lie in a row.
    /// </summary>
    static ElevatorIndicatorPanel AddIndicator(Node node, string art, string frame, Vector2 pivot, int order)
    {
        var lamps = ArtPoints.All(frame, "lamps");
        // The floor's own art wins over the common lamp pictures. Files count from 1, the list
        // from 0.
        var numbers = lamps.Select((_, i) => Find(art, $"lamp-{i + 1}") ?? Picture.Load($"room/elevator-lamp-{i + 1}")).ToList();
        var lamp = node.Add("Lamp", new(0, (pivot.Y - lamps[0].Y) / 100));
        return lamp.Add(new ElevatorIndicatorPanel
        {
            IndicatorNumber = lamp.Add(new Sprite(numbers[0], order) { Pivot = numbers[0].Size / 2 }),
            FloorPoints = [.. lamps.Select(place => (place.X - pivot.X) / 100)],
            FloorNumberSprites = numbers,
        });
    }

    /// <summary>Adds a touch area over the numbers above the doors, which can be tapped like the cabin.</summary>
    static ElevatorTapController AddNumbers(Node node, string frame, Vector2 pivot)
    {
        var lamps = ArtPoints.All(frame, "lamps");
        var numbers = node.Add("Numbers", new(0, (pivot.Y - lamps[0].Y) / 100));
        // Spans the first to the last lamp with 0.4 to spare at each end: lamps at 140 and 260
        // give 1.2 + 0.8 = 2. The points have to run from left to right, and the area is centred
        // over the foot.
        numbers.Add(new BoxCollider((lamps[^1].X - lamps[0].X) / 100 + 0.8f, 0.8f) { IsTrigger = true });
        return numbers.Add(new ElevatorTapController { IsNumbers = true });
    }

    /// <summary>Adds a glow on the floor before the doors.</summary>
    static Node AddHint(Node node, string art)
    {
        var picture = Find(art, "hint") ?? Find(art, "shadow-hint") ?? Picture.Load("floor4/elevator-hint");
        var hint = node.Add("Hint", new(0, -0.5f));
        hint.Add(new Sprite(picture, FloorDepth.Rug) { Pivot = picture.Size / 2 });
        return hint;
    }

    static ElevatorFloorsButtonsPanel AddPanel(Node root)
    {
        var count = SceneFloors.All.Count;
        var canvas = root.AddCanvas("Floors", CanvasOrder).Node;
        var height = count * Step + Rim;
        var panel = canvas.AddImage("ui/panels/card", size: new(216, height), at: At.TopLeft, name: "Panel").Node;
        var buttons = Enumerable.Range(0, count)
            .Select(index => AddButton(panel, index, new(0, 6 + (index - (count - 1) / 2f) * Step))).ToList();
        // The position is the panel's middle, so half the height is taken off to keep the upper
        // edge at PanelTop for any number of floors. Three floors make it 472 high and put the
        // middle at -358.
        var place = new Vector2(CornerPlace.Left(1).X + 50, PanelTop - height / 2); // clear of the button for presents
        var floors = canvas.Add(new ElevatorFloorsButtonsPanel
        {
            ElevatorFloorButtons = buttons,
            PanelMover = panel.Add(new PanelMover { ShowPosition = place, HidePosition = place with { X = -160 } }),
        });
        panel.Add(new ClosesOnBack(floors.Hide) { IsAmongButtons = true });
        return floors;
    }

    /// <summary>Adds the button that calls the elevator from everywhere on the floor.</summary>
    static void AddOpener(Node root, ReceptionController floor, ElevatorController elevator)
    {
        var button = root.AddCanvas("Call elevator")
            .Node.AddButton("ui/buttons/round-neutral", position: CornerPlace.Left(1), size: CornerPlace.Size, at: At.TopLeft,
            name: OpenerName, clicked: elevator.TogglePanel);
        foreach (var way in (ReadOnlySpan<int>)[1, -1]) // an arrow up and one down
        {
            var arrow = button.Face!.Node.AddImage("ui/symbols/arrow", new(0, way * 19), new(54));
            (arrow.TakesTouches, arrow.Node.Rotation) = (false, way * 90);
        }
        var glitter = button.Node.AddStage("Glitter")
            .Add(new Particles(Effects.Sparkles with { Area = new(0.6f) }) { StartsByItself = false });
        button.Node.Add(new ElevatorUIButtonTutorial { canvasGroup = button.Node.Add<AlphaGroup>(), tutorialParticle = glitter });
        // Lets the button vanish with the floor's others. The ReceptionUIController must already
        // be on the floor's node, or the button is not entered in the list.
        floor.Node.Get<ReceptionUIController>()?.UIToHide.Add(button.Node);
    }

    static ElevatorFloorButton AddButton(Node panel, int index, Vector2 place)
    {
        // A panel without a scene matches no floor, and no button gets the glow.
        var isHere = panel.Scene?.Name == ElevatorFloorsDataService.GetSceneFloorByIndex(index).ToString();
        if (isHere)
            panel.AddImage("ui/buttons/selected-glow-round", place + new Vector2(0, 4), new(ButtonSize * 1.35f)).TakesTouches = false;
        var button = panel.AddButton($"signs/floor-{index + 1}", position: place, size: new(ButtonSize, ButtonSize * 168 / 160),
            name: $"Floor {index + 1}");
        button.Node.AddImage($"room/elevator-lamp-{index + 1}", new(-44, -38), new(88), name: "Number").TakesTouches = false;
        // FloorIndex stays counted from 0, though pictures and names count from 1.
        return button.Node.Add(new ElevatorFloorButton { FloorIndex = index, Button = button });
    }
}
