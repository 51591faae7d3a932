using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Salon;

namespace Game.Reception.Visits;

/// <summary>
/// A visitor from outside, who comes to the desk with a wish. It looks like the player's dolls, but belongs to nobody and can only be
/// tapped.
/// </summary>
public sealed class Visitor : Component
{
    const float HeadHeight = 3.3f;

    /// <summary>The badge on the visitor's chest, which can be read from either side.</summary>
    static readonly SlotAttachment badge = new("bag", "visits/badge_flip", new(22, -104));

    public required int ID { get; init; }
    public required Movement MovementComponent { get; init; }
    public required AvatarSkeletalStateController SkeletalStateController { get; init; }
    public required WishCloud WishCloud { get; init; }
    public required CharacterFlip CharacterFlipComponent { get; init; }
    public required BonesContainer BonesContainer { get; init; }
    public required DollsSkinController SkinController { get; init; }

    /// <summary>
    /// The node that keeps others from stopping before or behind the visitor. It lies below the floor, so that strolling dolls may still
    /// pass at any height.
    /// </summary>
    Node keepsFree = null!;

    protected override void OnCreate()
    {
        keepsFree = Node.Add("Keep free", new(0, -HeadHeight));
        ScriptsController.Instance?.positionsExceptionController.stopPositionsExceptions.Add(keepsFree);
        ScriptsController.Instance?.freePlaces?.KeptInSight.Add(Node);
    }

    protected override void OnDestroy()
    {
        ScriptsController.Instance?.positionsExceptionController.stopPositionsExceptions.Remove(keepsFree);
        ScriptsController.Instance?.freePlaces?.KeptInSight.Remove(Node);
    }

    /// <param name="id">The number of a template, or of the look that is saved for visitors.</param>
    public static Visitor AddTo(Node parent, Vector2 place, int id, SkinVariant look, Action tapped)
    {
        var root = new Node("Visitor " + id) { Position = place };
        root.Add(new Body { Kind = BodyKind.Kinematic, FixedRotation = true });
        root.Add(new BoxCollider(1.4f, 3.15f) { Offset = new(0, 1.575f), IsTrigger = true });
        var body = root.Add("Body");
        body.Add(new SortingGroup());
        body.Add(new StandsInDoorway());
        body.Add("Shadow").Add(new Sprite("floor4/doll-shadow", -1));
        var turned = body.Add("Turned");
        var skin = turned.AddDoll(look);
        skin.Node.Layer = CameraToSpriteMirror.Layer;
        var flip = turned.Add(new CharacterFlip());
        var attachments = turned.Add(new SkeletalAttachmentSetter { Doll = skin.Doll, slotAttachments = [badge] });
        turned.Add(new SkeletalAttachmentFlip { Attachments = attachments, CharacterFlip = flip });
        var movement = root.Add(new Movement { Enabled = false });
        movement.onChangeTarget += flip.OnMovementTargetChange;
        var cloud = root.Add("Cloud", new(0, HeadHeight));
        root.Add(new Tappable { Tapped = tapped });
        var visitor = root.Add(new Visitor
        {
            ID = id, MovementComponent = movement, CharacterFlipComponent = flip, SkinController = skin,
            SkeletalStateController = skin.Node.Add(new AvatarSkeletalStateController(skin.Doll)),
            BonesContainer = new(skin.Doll),
            WishCloud = cloud.Add(new WishCloud
            {
                wishCloudView = cloud.Add(new EmojiCloud
                {
                    IsSpeech = true,
                    SortingOrder = FloorDepth.Cloud
                })
            }),
        });
        parent.Add(root);
        return visitor;
    }

    /// <summary>Sorts the visitor behind the leaves of the doors while outside, and then among those who are on the floor.</summary>
    sealed class StandsInDoorway : Component
    {
        protected override void OnLateUpdate()
        {
            var height = Node.WorldPosition.Y;
            Node.Require<SortingGroup>().SortingOrder =
                height > SalonLayout.Threshold ? FloorDepth.OnWall : FloorDepth.At(height) + FloorDepth.Seated;
        }
    }

    /// <summary>Lets a tap on the visitor do the same as one on the sign above, because small children touch the figure itself.</summary>
    sealed class Tappable : StationaryActivity
    {
        public required Action Tapped { get; init; }

        public override void Action(ActivityTaker? taker) => Tapped();

        public override void BreakAction(ActivityTaker? taker) => Tapped();
    }
}
