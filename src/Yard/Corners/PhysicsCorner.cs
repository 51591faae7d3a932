/*
 * Build encloses a room with a floor and two walls, then fills it with a sofa, a bowl of fruit, a
 * lamp and a ball. From then on the physics drives the scene, and two components react: BallLamp
 * swaps its picture on trigger events, and JumpingBall gives its body a new velocity when it is
 * tapped or has lain still too long.
 */
namespace Yard.Corners;

/// <summary>A ball jumps about on a sofa; the lamp above it shines while the ball is near. A tap kicks the ball.</summary>
static class PhysicsCorner
{
    static readonly Vector2 Room = new(6, 5);

    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Physics", at);
        corner.Add("Rug", new(0, 0.1f)).Add(new Sprite("room/rug", -1));
        // One high and centred at -0.5, so its top is at y 0.
        corner.Add("Floor", new(0, -0.5f)).Add(new BoxCollider(Room.X, 1));
        // The walls are 1 wide and centred at ±(6 + 1) / 2 = ±3.5, so their inner faces are at ±3,
        // the room's width apart. At four times the room's height they reach up to 15, above the
        // kicked ball.
        foreach (var side in new[] { -1, 1 }) corner.Add("Side", new(side * (Room.X + 1) / 2, Room.Y)).Add(new BoxCollider(1, Room.Y * 4));

        var sofa = corner.Add("Sofa", new(0, 1.2f));
        sofa.Scale = new(0.8f);
        sofa.Add(new Sprite("room/sofa-back"));
        sofa.Add(new PolygonCollider { Bounce = 0.9f });

        // An open outline, used for both the collider and the line, so what is seen is what the
        // fruit rests on.
        Vector2[] bowl = [new(-0.75f, 1.1f), new(-0.55f, 0.3f), new(-0.25f, 0.05f), new(0.25f, 0.05f), new(0.55f, 0.3f), new(0.75f, 1.1f)];
        var glass = corner.Add("Bowl", new(-2.1f, 0.1f));
        glass.Add(new WallCollider(bowl));
        glass.Add(new Line(bowl) { Width = 0.15f, Colors = [Color.Hex("#9ED8F4")], SortingOrder = 2 });
        for (var i = 0; i < 5; i++)
        {
            // Alternates between x -2.3 and -2.0 and climbs 0.4 each time, so the fruit drops into
            // the bowl one after another.
            var berry = corner.Add("Berry", new(-2.3f + i % 2 * 0.3f, 1.2f + i * 0.4f));
            berry.Scale = new(1.2f);
            berry.Add(new Sprite("icons/tangerine", 1));
            berry.Add<CircleCollider>();
            berry.Add(new Body());
        }

        var lamp = corner.Add("Lamp", new(0.9f, 4.6f));
        lamp.Scale = new(0.7f);
        lamp.Add(new Sprite("floor2/lamp-off"));
        lamp.Add(new CircleCollider(1.4f) { IsTrigger = true, Offset = new(0, -1) });
        lamp.Add(new BallLamp());

        var ball = corner.Add("Ball", new(-1, 4));
        ball.Scale = new(2.4f);
        ball.Add(new Sprite("icons/volleyball", 1));
        ball.Add(new CircleCollider { Bounce = 0.6f });
        ball.Add(new Body { Velocity = new(0.9f, 0) });
        ball.Add(new JumpingBall());
    }

    /// <summary>
    /// Neither handler looks at which collider came or went, so the lamp answers to whatever
    /// crosses its trigger.
    /// </summary>
    sealed class BallLamp : Component, ITriggerEnter, ITriggerExit
    {
        readonly Picture on = Picture.Load("floor2/lamp-on"), off = Picture.Load("floor2/lamp-off");

        public void OnTriggerEnter(Collider other) => Node.Require<Sprite>().Picture = on;
        public void OnTriggerExit(Collider other) => Node.Require<Sprite>().Picture = off;
    }

    sealed class JumpingBall : Component
    {
        const float LongestRest = 1.5f;
        float rest;

        protected override void OnUpdate()
        {
            var body = Node.Require<Body>();
            // Counts the seconds spent slower than 0.3. One faster frame sets it back to 0, which
            // also happens after each kick.
            rest = body.Velocity.Length() < 0.3f ? rest + Time.Delta : 0;
            var isTapped = Pointer.WentDown && !Pointer.IsOnInterface
                && Physics.At(Camera.Main!.ToWorld(Pointer.Position)).Any(hit => hit.Node == Node);
            if (!isTapped && rest < LongestRest) return;
            // Replaces the old velocity instead of adding to it, so a kick is equally strong in
            // whatever way the ball was moving. The upward part is at least 6.5.
            body.Velocity = new(Chance.Range(-2.5f, 2.5f), Chance.Range(6.5f, 8));
            body.AngularVelocity = Chance.Range(-300f, 300);
        }
    }
}
