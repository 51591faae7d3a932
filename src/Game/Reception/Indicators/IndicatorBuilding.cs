using Game.Reception.Hub;
using Game.Reception.Indicators.Behaviours;
using Game.Reception.Salon;

namespace Game.Reception.Indicators;

/// <summary>Builds all kinds of indicators, and the area of the screen that buttons leave free for them.</summary>
public static class IndicatorBuilding
{
    /// <summary>The sorting order of the indicators' canvas, below all buttons.</summary>
    const int CanvasOrder = 8;

    const string Arrow = "signs/first-there";

    /// <summary>
    /// The height of the free area's lower corners from the screen's lower edge: above the row of dolls and its button, below what stands
    /// in the upper corners.
    /// </summary>
    const float Height = 496, HeightOverRow = 536;

    const float Edge = 112, Round = 128;

    /// <summary>The places for wishes, from the lower corner of each side.</summary>
    static readonly Vector2[] left = [new(92, 684), new(236, 684)], right = [new(-92, 618), new(-236, 618)];

    /// <summary>The size of the visitor, who hangs below the middle of the indicator's picture.</summary>
    static readonly Vector2 visitorSize = new(1.6f, 3.6f);

    /// <summary>Adds the indicators that every floor has, for the wishes of dolls that are out of view.</summary>
    /// <param name="more">Makes further components of a floor that need indicators.</param>
    public static Node AddIndicators(this Node root, ScriptsController floor, Func<Node, IEnumerable<Component>>? more = null)
    {
        var canvas = root.AddCanvas("Indicators", CanvasOrder);
        var node = canvas.Node;
        var (low, high) = (node.AddFrame("Left corner", new(Edge, Height), at: At.BottomLeft),
            node.AddFrame("Right corner", new(-Edge, Height), at: At.BottomRight));
        node.Add(new OffsetPositionButtons { leftButton = low, rightButton = high, defaultPosY = Height, offsetY = HeightOverRow });
        var wishes = node.AddFilling("Wishes").Node;
        var indication = wishes.Add(
            new AvatarWishIndication
            {
                Template = MakeWish, lSlots = Slots(wishes, At.BottomLeft, left),
                rSlots = Slots(wishes, At.BottomRight, right)
            });
        var camera = floor.cameraFollow.Node;
        camera.Add(new LookAtWishIndicator { _avatarWishIndication = indication });
        node.Add(new IndicationInitializer
        {
            _mainCamera = camera.Require<Camera>(), _uiCamera = canvas, _leftBottomCorner = low.Node, _rightTopCorner = high.Node,
            _indicatorParent = node,
            _components = [indication, .. more?.Invoke(node) ?? []],
        });
        floor.UIController.UIToHide.Add(node);
        return node;
    }

    static Node[] Slots(Node parent, Vector2 at, Vector2[] places) =>
        [.. places.Select((place, index) => parent.AddFrame($"Slot {index}", place, at: at).Node)];

    /// <summary>Adds a frame for a sign with its touch area, which fades as a whole.</summary>
    static (Node Node, Button Button, AlphaGroup Group) AddSign(Node parent, string name, float size)
    {
        var node = parent.AddFrame(name, size: new(size)).Node;
        var group = node.Add(new AlphaGroup());
        var touch = node.AddFrame("Touch", size: new(size)).Node;
        touch.Add(new Image { Tint = Color.Clear });
        return (node, touch.Add(new Button()), group);
    }

    /// <summary>Lets a sign fade while a doll's face or cloud is behind it. The visitor's signs stay, because they lead to the task.</summary>
    static void GiveWayToFaces(Node sign)
    {
        var look = sign.Add(new AlphaGroup());
        sign.Add(new GivesWayToFaces
        {
            Covered = () => FloorBehind(sign), LeavesClouds = true, Show = alpha => (look.Alpha, look.BlocksTouches) = (alpha, alpha > 0.5f),
        });
    }

    static Box FloorBehind(Node sign)
    {
        var (camera, half) = (Camera.Main!, sign.Frame.Size * 0.4f);
        return new(camera.ToWorld(Interface.PlaceOnScreen(sign, -half)), camera.ToWorld(Interface.PlaceOnScreen(sign, half)));
    }

    static Node AddPicture(Node parent, string picture, Vector2 size, Vector2 place = default)
    {
        var image = parent.AddImage(picture, place, size);
        image.TakesTouches = false;
        return image.Node;
    }

    /// <summary>Adds an arrow that goes around the sign. It is part of the button, because children tap what points there.</summary>
    static Node AddArrow(Node button, float distance, float scale = 1)
    {
        var around = button.AddFrame("Around").Node;
        around.AddImage(Arrow, new(distance, 0), new Vector2(62, 52) * scale);
        return around;
    }

    static Indicator MakeWish(Node parent)
    {
        var (node, button, group) = AddSign(parent, "Wish indicator", Round);
        GiveWayToFaces(node);
        AddPicture(button.Node, "ui/panels/cloud", new(148, 124));
        var emoji = button.Node.AddFrame("Emoji", new(0, 2)).Node.Add(new EmojiReactionUI { MaxBoundsSize = new(92, 82) });
        var arrow = AddArrow(button.Node, 68, 0.7f).Add(new SetAngleIfTargetLocatedHorizontal());
        var controller = node.Add(new AvatarWishIndicatorController { emojiController = emoji, _button = button, _canvasGroup = group });
        return node.Add(new Indicator { _components = [controller, arrow], _button = button, _canvasGroup = group });
    }

    /// <summary>Shows the picture of the ball at which the indicator points.</summary>
    sealed class ShowsBall : Component, IInitializer<IndicationParams>
    {
        public void Initialize(IndicationParams setUp) =>
            Node.Require<Image>().Picture = Picture.Load(
                $"floor1/master-ball-{setUp.Target.Require<MasterBallController>().Room.Art}-closed");
    }

    /// <summary>
    /// Keeps a sign out of sight and out of reach until the lessons are over, because it would lead away from them. The last one ends with a
    /// ride, before which no sign pops up.
    /// </summary>
    sealed class WaitsForLessons(AlphaGroup look) : Component
    {
        protected override void OnCreate() => (look.Alpha, look.BlocksTouches) = (0, false);

        protected override void OnUpdate()
        {
            if (!TutorialForElevator.IsLearned || ScriptsController.Instance?.floorController.elevatorController is { IsRiding: true }) return;
            (look.Alpha, look.BlocksTouches) = (1, true);
            Enabled = false;
        }
    }

    /// <summary>
    /// Makes the sign of a ball, with an arrow to the side on which it is. It fades when the ball itself comes into view.
    /// </summary>
    public static Indicator MakeBall(Node parent)
    {
        var (node, button, group) = AddSign(parent, "Ball indicator", Round);
        GiveWayToFaces(node);
        node.Add(new WaitsForLessons(node.Add(new AlphaGroup())));
        AddPicture(button.Node, "ui/buttons/round-neutral", new(Round, Round * 1.07f));
        var ball = AddPicture(button.Node, $"floor1/master-ball-{SalonLayout.Rooms[0].Art}-closed", new(100), new(0, 5)).Require<Image>();
        ball.KeepsShape = true;
        var arrow = AddArrow(button.Node, 74);
        Component[] parts =
        [
            // It glides to its place unseen, or the window's edge would cut it, and leaves taps to the ball as long as that is seen.
            ball.Node.Add(new ShowsBall()), node.Add(new IndicatorPositioning { _maxDistance = 2 }),
            node.Add(new IndicatorAlphaToTarget { _ignoreY = true, _minDistance = 2, _maxDistance = 3 }),
            node.Add(new IndicatorBlocksRaycast { _maxDistance = 3.4f }),
            arrow.Add(new SetAngleIfTargetLocatedHorizontal()), arrow.Add(new ArrowScaleAtTarget()),
        ];
        return node.Add(new Indicator { _components = parts, _button = button, _canvasGroup = group });
    }

    /// <summary>Makes the bell that floats over the visitor, or rings at the edge of the screen.</summary>
    public static Indicator MakeVisitor(Node parent)
    {
        var (node, button, group) = AddSign(parent, "Visitor indicator", Round);
        AddPicture(button.Node, "ui/buttons/round-positive", new(Round, Round * 1.07f));
        AddPicture(button.Node, "floor1/bell", new(84, 63), new(0, 6));
        var arrow = AddArrow(button.Node, 74);
        Component[] parts = [node.Add(new IndicatorPositioning()), arrow.Add(new ArrowLookAtTarget()), arrow.Add(new ArrowScaleAtTarget())];
        button.Node.Frame.Position = new(0, 50); // over the visitor's head, not on it
        button.Node.Add<QuestHelper>().EnableHelper();
        return node.Add(new Indicator { _components = parts, _button = button, _canvasGroup = group });
    }

    /// <summary>
    /// Shows a cloud with the wish over the visitor, or the visitor's face at the edge of the screen while the visitor is out of view.
    /// </summary>
    /// <param name="look">The look of the visitor.</param>
    /// <param name="wish">The picture in the cloud.</param>
    public static Indicator MakeRemoteVisitor(Node parent, Func<SkinVariant> look, Func<string> wish)
    {
        var (node, button, group) = AddSign(parent, "Visitor indicator", 140);
        var far = button.Node.AddFrame("Far").Node;
        var arrow = AddArrow(far, 80);
        AddPicture(far, "ui/buttons/round-positive", new(140, 150));
        var face = far.AddAvatar(look(), new(0, 4), 110);
        foreach (var image in face.Node.AllBelow<Image>()) image.TakesTouches = false;
        var near = button.Node.AddFrame("Near", new(0, 66)).Node;
        AddPicture(near, "ui/panels/cloud-tail-thought", new(50, 58), new(0, -82));
        near.AddImage("ui/panels/cloud", size: new(214, 178)); // takes touches, as it is larger than the sign
        var picture = near.AddImage(wish(), size: new(116), name: "Wish");
        (picture.KeepsShape, picture.TakesTouches) = (true, false);
        picture.Node.Add(new ShowsWish(picture, wish));
        far.Add(new Refreshes(() => face.SetParams(look())));
        button.Node.Add(new QuestHelper { _multiplierScale = 1.08f, _duration = 0.6f }).EnableHelper();

        var state = node.Add(new VisitorIndicatorStateChanger { _targetRect = visitorSize });
        state._onTargetBecameVisible += () => Show(isNear: true);
        state._onTargetBecameInvisible += () => Show(isNear: false);
        void Show(bool isNear) => (near.Active, far.Active) = (isNear, !isNear);

        var (low, high) = (parent.Find("Left corner")!, parent.Find("Right corner")!);
        Component[] parts =
        [
            node.Add(new IndicatorPositioningWhenTargetVisible()),
            node.Add(new IndicatorPositioningWhenTargetNotVisible { _leftBottomCorner = low, _rightTopCorner = high }),
            state, arrow.Add(new ArrowLookAtTarget()),
        ];
        return node.Add(new Indicator { _components = parts, _button = button, _canvasGroup = group });
    }

    /// <summary>Keeps up with a wish, which the player can change while its picture is shown.</summary>
    sealed class ShowsWish(Image image, Func<string> wish) : Component
    {
        protected override void OnEnable() => OnUpdate();

        protected override void OnUpdate()
        {
            if (wish() is var name && name != image.Picture!.Name) image.Picture = Picture.Load(name);
        }
    }

    /// <summary>Renews a picture whenever its node appears.</summary>
    sealed class Refreshes(Action look) : Component
    {
        protected override void OnEnable() => look();
    }
}
