/*
 * Turns a number from 0 to 5 into an action that fills a node with one paper backdrop and its
 * moving things. The action puts down the drawn scene, runs that scene's own method, which adds
 * its things through the shared helpers, and masks the result last. BackgroundListBank runs it
 * once for each room; from then on tweens and components keep things moving.
 */
namespace Game.MiniGames.Fashion.Photo;

/// <summary>Builds the paper backdrops, and the things that move in them. The origin is between the doll's feet.</summary>
static class Backdrops
{
    /// <summary>
    /// Drawing orders from back to front: the scene itself, things just before it, and things
    /// nearest to the viewer. The waves use Far + 1, which is -77.
    /// </summary>
    const int Paper = -80, Far = -78, Near = -70;

    static readonly StageArt art = PhotoRoomScene.Art;

    public static Action<Node> Build(int number) => room =>
    {
        var mask = room.Add("Edge", new(0, 3.15f)).Add(Mask.Rectangle(new(9.4f, 9.3f), 0.1f));
        art.Put(room, "scene-" + number, order: Paper);
        // The order must match the numbers of the pictures: 3 draws scene-3 and runs Candy. A
        // number outside 0 to 5 throws here.
        Action<Node>[] lives = [Meadow, Beach, City, Candy, Sea, Space];
        lives[number](room);
        // This has to come last, because it reaches only the renderers that exist by now; a thing
        // added later would show beyond the paper's edge.
        foreach (var thing in room.AllBelow<Renderer>()) thing.Mask = mask;
    };

    static Node Put(Node room, string picture, Vector2 at, float scale = 1, int order = Far)
    {
        var node = art.Put(room, picture, at, order).Node;
        node.Scale = new(scale);
        return node;
    }

    static void Float(Node thing, float wide, float high, float seconds = 1.6f, float turn = 5) => thing.Add(new Levitation
    {
        Range = new(new(-wide, -high), new(wide, high)), StepTime = seconds, Turn = (-turn, turn),
    });

    static void Meadow(Node room)
    {
        for (var i = 0; i < 3; i++)
        {
            // The starts are x = -6.4, -8.8 and -11.2, all left of the mask's edge at -4.7, and
            // the laps take 34, 45 and 56 seconds, so the clouds don't stay in step.
            var (x, y) = (-6.4f - 2.4f * i, 5.5f + 0.7f * i); // they come in one after the other
            Put(room, "cloud", default, 0.8f + 0.2f * i).Add(new CarMovement(34 + 11 * i, new(x, y), new(0, y + 0.1f), new(6.4f, y)));
        }
        foreach (var (x, y, scale) in ((float, float, float)[])[(-2.9f, 2.2f, 2.1f), (3, 3.4f, 1.7f), (2.7f, 1, 1.9f)])
            Float(Put(room, "icons/butterfly", new(x, y), scale, Near), 0.6f, 0.5f, 1.3f, 18);
    }

    static void Beach(Node room)
    {
        var boat = Put(room, "boat", new(3.1f, 1.5f), 0.8f); // before the huts, between the palms
        // The rocking starts at one of its ends, so the boat swings evenly between -3 and 3
        // degrees.
        boat.Rotation = -3;
        boat.MoveLocalTo(new(-3.1f, 1.5f), 40).BackAndForth();
        boat.TurnTo(3, 1.9f).BackAndForth();
        foreach (var (y, strength) in ((float, float)[])[(1.1f, 0.5f), (0.94f, 0.9f)])
        {
            var wave = Put(room, "wave", new(0.72f, y), order: Far + 1);
            wave.Require<Sprite>().Tint = Color.White.WithAlpha(strength);
            // The strength also sets the pace: 2.9 seconds for the faint wave and 3.3 for the
            // strong one, so they slide against each other.
            wave.MoveLocalTo(new(1.12f, y - 0.22f), 2.4f + strength).BackAndForth();
        }
    }

    static void City(Node room)
    {
        var car = Put(room, "car", default, 0.8f, Near);
        // CarMovement sets the place itself, hence the default above. Both ends of the path lie
        // outside the mask, which hides the jump back to the start.
        car.Add(new CarMovement(20, new(-6, 0.5f), new(-3, 0.54f), new(0, 0.48f), new(4, 0.54f), new(9, 0.5f)));
        Float(Put(room, "icons/balloon", new(-3.2f, 5.2f), 3.4f), 0.3f, 0.4f, 2.4f);
        Float(Put(room, "icons/balloon", new(3.1f, 6), 2.6f), 0.3f, 0.4f, 2);
    }

    static void Candy(Node room)
    {
        (string, float, float, float)[] sweets =
            [("cupcake", -2.6f, 5.2f, 3.2f), ("doughnut", 2.6f, 5.6f, 2.9f), ("ice-cream", 1.9f, 7.1f, 2.6f)];
        foreach (var (sweet, x, y, scale) in sweets) Float(Put(room, "icons/" + sweet, new(x, y), scale), 0.25f, 0.35f, 1.8f, 9);
    }

    static void Sea(Node room)
    {
        foreach (var (x, scale, push) in ((float, float, float)[])[(-2.1f, 1, 16), (2.2f, 1.15f, -14), (3.3f, 0.8f, 12)])
        {
            var weed = Put(room, "weed", new(x, 0.4f), scale).Require<Sprite>();
            // Each weed needs a Bend of its own, as the push differs in strength and direction.
            weed.Shading = new Bend { WaveHeight = 7, WaveLength = 190, WaveSpeed = 0.3f, Push = push };
        }
        Put(room, "icons/tropical-fish", default, 3.6f).Add(new CarMovement(15, new(6, 5), new(2, 5.6f), new(-2, 4.7f), new(-6, 5.3f)));
        Put(room, "icons/tropical-fish", default, 2.3f).Add(new CarMovement(23, new(7, 2.4f), new(1, 3), new(-3, 2.2f), new(-7, 2.6f)));
        Float(Put(room, "icons/octopus", new(3.2f, 3.2f), 3), 0.2f, 0.5f, 2.2f);
        room.Add("Bubbles", new(-3, 0.4f)).Add(new Particles(Effects.Bubbles with { Life = (3, 5), Rate = 4, Speed = (1, 1.6f) }, Near));
    }

    static void Space(Node room)
    {
        Float(Put(room, "icons/ringed-planet", new(-2.9f, 5), 5), 0.2f, 0.3f, 2.6f, 6);
        Float(Put(room, "icons/rocket", new(2.7f, 3.3f), 3.6f), 0.4f, 0.7f, 1.7f, 10);
        room.Add("Stars", new(0, 5)).Add(new Particles(Effects.Sparkles with { Area = new(9, 5), Rate = 7 }, Far));
    }
}
