/*
 * Assembles a complete floor doll in code: one root node with the physics, a Body branch for what
 * is drawn, a wish cloud, two bars and the components that drive them. AddFloorDoll builds the
 * child nodes first, because the components created after them receive these nodes through their
 * initializers. AddCloud, AddBar and AddEffects each hang a group of nodes below that root. The
 * root joins the parent last, when the whole tree stands, and is still inactive then.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Indicators;

namespace Game.Reception.Dolls;

/// <summary>Builds the dolls for the floors.</summary>
public static class FloorDollBuilding
{
    /// <summary>
    /// Height above the root's origin from which cloud and bars are placed: the life bar is at
    /// 3.26, the cloud at 3.31 and the progress bar at 3.45.
    /// </summary>
    const float HeadHeight = 3.26f;

    /// <summary>
    /// Adds a doll with all that it needs to live on a floor. It sleeps until its look is set and its node is switched on; then tell it to
    /// <see cref="PersonageController.Initialize"/>.
    /// </summary>
    public static PersonageController AddFloorDoll(this Node parent)
    {
        var root = new Node("Floor doll") { Active = false };
        // Without gravity and rotation the doll stays upright where the movement code puts it.
        root.Add(new Body { GravityScale = 0, FixedRotation = true });
        // The offset is half the height, so the box reaches from the root's origin at the feet up
        // to 3.15.
        root.Add(new BoxCollider(1.4f, 3.15f) { Offset = new(0, 1.575f), IsTrigger = true });
        var feet = root.Add("Feet");
        feet.Layer = FloorLayers.Feet;
        // The one collider built here that isn't a trigger, so it can bump into things. It starts
        // disabled; PersonageActivity asks for it when the doll is put on the floor.
        var obstacles = feet.Add(new CircleCollider(0.35f) { Friction = 0, Enabled = false });

        var body = root.Add("Body");
        var group = body.Add(new SortingGroup());
        // Must be on the same node as the sorting group: PersonageActivity looks it up there and
        // disables it while the doll is carried, so that the order set for carrying holds.
        body.Add(new SortsByPlace());
        var soles = body.Add("Soles"); // what hides the feet is touched before them
        soles.Layer = FloorLayers.Soles;
        soles.Add(new CircleCollider(0.3f) { IsTrigger = true });

        // Lies beside SkeletalPers, not below it. Hopping and falling move only the skeletal node,
        // so the shadow stays on the floor meanwhile.
        var ground = body.Add("Shadow");
        ground.Add(new Sprite("floor4/doll-shadow", -1));
        var skeletal = body.Add("SkeletalPers");
        var look = skeletal.AddDoll(SkinVariant.Default);
        look.Node.Layer = CameraToSpriteMirror.Layer;
        var hand = skeletal.Add("Hand");
        var background = hand.Add("Carried", new(0.16f, -0.38f));

        var cloud = AddCloud(root);
        var progress = AddBar(root, "Progress", HeadHeight + 0.19f, 0.27f, isGreen: false);
        var lifetime = AddBar(root, "Life", HeadHeight, 0.2f, isGreen: true);
        root.Add(new ABTestBiggerHPChecker { LifeIndicator = lifetime, ProcessIndicator = progress });
        root.Add(new DragDirectionDetector());
        root.Add(new CabinetsPositionChecker());
        // Without a ScriptsController instance the limit is infinity, which means no upper limit
        // for the shadow.
        var floorTop = ScriptsController.Instance?.floorController.yPersMAX ?? float.PositiveInfinity;
        // The initializers run before the outer Add, so the shine, shadow, wish and indicator
        // components are on their nodes before the controller joins the root. Both Require calls
        // need AddDoll to have run.
        var doll = root.Add(new PersonageController
        {
            SkinsController = look, AnimationController = look.Node.Require<PersonageAnimationController>(),
            PropsController = look.Node.Require<DollPropsController>(), Body = group,
            Shine = root.Add(new CharacterShine { SortingOrder = FloorDepth.Rug + 30 }),
            Shadow = ground.Add(new AwatarShadowController { Avatar = root, MaxYPosition = floorTop }),
            ObstaclesDetectionCollider = obstacles,
            WishesController = root.Add(new WishController { Cloud = cloud }), ControllerCloud = cloud,
            CompleteIndicator = progress.Add(new AvatarCompleteIndicatorEffect()), LifeTime = lifetime.Add(new LifeTimeController()),
        });
        root.Add(new PersonageMovementController { SkeletalBody = skeletal });
        // Finds the PersonageController with Node.Require on first use, so both must be on the
        // root.
        root.Add(new PersonageActivity { ActivityType = ActivityType.PERSONAGE });
        root.Add(new PersonageTaker { InActivityPosition = hand, backgroundItemActivityPosition = background });
        root.Add(new PersonageCommunicationController());
        root.Add(new PriorityAvatarController());
        root.Add(new PersonageSwimsuitsSettings());
        root.Add(new VisualAvatarController());
        root.Add(new AvatarWishIndicatorCreator { _targetPosition = cloud.Node, cloudController = cloud });
        AddEffects(root, skeletal);
        parent.Add(root);
        return doll;
    }

    /// <summary>
    /// The position given here is the resting place: PersonageActivity remembers it on pick-up,
    /// shifts the node while the doll is over the row, and restores it on drop.
    /// </summary>
    static CloudController AddCloud(Node root)
    {
        var node = root.Add("Wish", new(0, HeadHeight + 0.05f));
        node.Layer = FloorLayers.Clouds;
        node.Add(new BoxCollider(2.3f, 2.1f) { Offset = CloudController.Touched, IsTrigger = true });
        return node.Add(new CloudController { Cloud = node.Add(new EmojiCloud { SortingOrder = FloorDepth.Cloud }) });
    }

    /// <summary>
    /// The bar starts hidden. The caller adds the component that fills it to the returned node,
    /// since LifeTimeController requires a FillIndicator on its own node.
    /// </summary>
    static Node AddBar(Node root, string name, float height, float size, bool isGreen)
    {
        var node = root.Add(name, new(0, height));
        node.Scale = new(size);
        node.Active = false;
        node.Add(new FillIndicator { IsGreen = isGreen, SortingOrder = FloorDepth.Cloud - 2 });
        return node;
    }

    static void AddEffects(Node root, Node skeletal)
    {
        Particles[] Effect(string name, Vector2 at, ParticleEffect effect) =>
            [skeletal.Add(name, at).Add(new Particles(effect, 5) { StartsByItself = false })];
        // Turns the splash from a burst into a steady stream; the copy leaves Effects.Splash as it
        // is. The fastest, longest-lived drop flies about 2.2 * 0.22 = 0.48 units before gravity
        // is counted. The watering can uses this as it stands, and the spray changes a further
        // copy, where the default gravity cancels the fall.
        var water = Effects.Splash with
        {
            Burst = 0,
            Rate = 26,
            Loops = true,
            Direction = -70,
            Fan = 24,
            Speed = (1, 2.2f),
            Gravity = new(0, -6),
            Life = (0.14f, 0.22f),
        };
        root.Add(new PersonageParticleController
        {
            Foam = Effect("Foam", new(0, 0.8f), Effects.Bubbles),
            BubbleGun = Effect("Bubble gun", new(0.8f, 2), Effects.Bubbles with
            {
                Pictures = ["roof/soap-bubble"],
                StartsFull = false,
                Rate = 12,
                Area = new(0.2f),
                Life = (1.6f, 2.8f),
                Direction = 25,
                Fan = 50,
                Speed = (1.6f, 3.4f),
                Drag = 0.9f,
                Gravity = new(0, 0.5f),
                Size = (0.25f, 0.95f),
                AlphaOverLife = [1, 1, 1, 0],
            }),
            WateringCan = Effect("Watering can", new(0.67f, 1.22f), water),
            SoilBagFill = Effect("Soil bag", new(0.86f, 1.65f), Effects.Crumbs with
            {
                Burst = 0,
                Rate = 22,
                Loops = true,
                Direction = -80,
                Fan = 30,
                Life = (0.16f, 0.26f),
                Colors = [Color.Hex("#8A5A3B"), Color.Hex("#6B432B")],
            }),
            Spray = Effect("Spray", new(0.7f, 2),
                water with { Direction = 10, Fan = 40, Gravity = default, Size = (0.2f, 0.4f), Drag = 3 }),
        });
    }
}
