/*
 * Assembles the padlock from sprites, a touch area and three particle effects, adds two keys to
 * the hall, and hands them all to an ElevatorLocker on the elevator's node. The lock is also
 * stored in the elevator's Lock, which makes TogglePanel rattle it while it is shut. The elevator
 * must be furnished first: the box's picture, a sprite on the box's parent, elevatorTaker and a
 * second tap controller are read here.
 */
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;

namespace Game.Reception.Hub;

/// <summary>Builds the bar and the padlock over the doors of an elevator, and the key that lies on the floor.</summary>
public static class ElevatorLockBuilding
{
    /// <summary>
    /// The lying key and the one in the hole share KeySize, because TakeKey copies only place and
    /// rotation, so another size would show as a jump.
    /// </summary>
    const float KeySize = 0.72f, LyingKey = 62;

    static readonly ParticleEffect
        glow = Effects.Sparkles with { Area = new(1.8f), Rate = 30, StartsFull = false },
        explosion = Effects.Stars with { Burst = 34, Speed = (3, 7), Area = new(1) },
        aura = Effects.Tap with { Burst = 2, Life = (0.5f, 0.9f), Size = 4, Colors = [Color.Hex("#FFE27A"), Color.White] };

    extension(ElevatorController elevator)
    {
        /// <summary>
        /// Locks the elevator until the player taps the key. On floors with cabinets to open, it is open from the beginning.
        /// </summary>
        /// <param name="keyPlace">Where the key lies.</param>
        public ElevatorLocker AddLock(Vector2 keyPlace)
        {
            var door = elevator.Box;
            // Half the picture's width to the right and 54% of its height down, at 100 pixels a
            // unit: 300 by 400 pixels give (1.5, -2.16).
            var node = elevator.Node.Add("Lock", door.Node.Position + door.Picture!.Size * new Vector2(0.5f, -0.54f) / 100);
            var order = door.Node.Parent!.Require<Sprite>().SortingOrder + 1;
            var image = node.Add("Picture");
            image.Add(new SortingGroup { SortingOrder = order });
            Part(image, "lock-bar", 0, new(0, 0.93f));
            // Picture points count y downwards, so y is negated below: a joint 40 pixels right of
            // the hole and 50 above it gives (0.4, 0.5).
            var joint = ArtPoints.One("floor1/elevator-lock", "joint") - ArtPoints.One("floor1/elevator-lock", "hole");
            var shackle = Part(image, "lock-shackle", 1, new Vector2(joint.X, -joint.Y) / 100);
            Part(image, "lock", 2, default, "hole");
            // Lies at the hole, the origin of the image; TakeKey reads this place as the end of
            // the flight.
            var found = Part(image, "key", 3, default);
            found.Scale = new(KeySize);
            node.Add(new CircleCollider(1) { IsTrigger = true });
            node.Add(new ElevatorLockActivity());
            return elevator.Node.Add(new ElevatorLocker
            {
                elevatorController = elevator,
                key = AddKey(elevator.Node.Parent!, keyPlace),
                ABkey = AddKey(elevator.Node.Parent!, Vector2.Lerp(elevator.Node.Position, keyPlace, 0.7f)),
                lockController = elevator.Lock = node.Add(new ElevatorLock
                {
                    openLockImage = image, Shackle = shackle, Key = found,
                    glow = Light(node, glow, order + 1), explosion = Light(node, explosion, order + 1), aura = Light(node, aura, order + 1),
                }),
                elevatorActivityCollider = elevator.elevatorTaker.Node.Require<Collider>(),
                elevatorTapCollider = elevator.TapControllers[1].Node.Require<Collider>(),
            });
        }
    }

    /// <summary>
    /// The anchor becomes the sprite's pivot, so that point lies at the given place and the part
    /// turns and scales about it.
    /// </summary>
    static Node Part(Node on, string picture, int order, Vector2 place, string? anchor = null)
    {
        var name = $"floor1/elevator-{picture}";
        var part = on.Add(picture, place);
        part.Add(new Sprite(name, order) { Pivot = anchor == null ? ArtPoints.Anchor(name) : ArtPoints.One(name, anchor) });
        return part;
    }

    /// <summary>
    /// Stays still until ElevatorLock plays it.
    /// </summary>
    static Particles Light(Node on, ParticleEffect effect, int order) =>
        on.Add("Light").Add(new Particles(effect, order) { StartsByItself = false });

    static ElevatorKeyController AddKey(Node root, Vector2 place)
    {
        var (key, order) = (root.Add("Elevator key", place), FloorDepth.At(place.Y));
        key.Add("Shadow").Add(new Sprite("floor1/item-shadow", order));
        // Picture and sparkles hang on this inner node, while shadow and touch area belong to the
        // key's own node and don't follow its movement.
        var picture = key.Add("Hopping", new(0, 0.4f));
        picture.Add<Hops>();
        var shape = Part(picture, "key", order + 1, default, "middle");
        (shape.Scale, shape.Rotation) = (new(KeySize), LyingKey);
        key.Add(new BoxCollider(1.7f, 1.5f) { Offset = new(0, 0.4f), IsTrigger = true });
        picture.Add("Sparkles").Add(new Particles(Effects.Sparkles with { Area = new(1.2f, 0.9f) }, order + 2));
        // Sits on the outermost node, so that deactivating it hides the whole key.
        return key.Add(new ElevatorKeyController());
    }
}
