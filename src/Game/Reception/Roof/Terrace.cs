/*
 * Furnishes the roof as a row of stretches, each 1920 pixels wide and built by a method of its own
 * from the list of parts. Build goes through that list lazily: it lays floor, railing and light,
 * lets the part's method place its things, brings these to life and only then hands the stretch's
 * root to the caller. The ends beyond the terrace come last, once the caller asks for more after
 * the final stretch. The extension methods at the bottom are the shared pieces from which the
 * parts are put together.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;
using Game.Reception.Roof.Foam;
using Game.Reception.Roof.Lights;
using Game.Reception.Roof.Skyline;

namespace Game.Reception.Roof;

/// <summary>What stands on the roof, from the kitchen to the foam party.</summary>
static class Terrace
{
    /// <summary>
    /// The order here is the order from left to right, and each method's name also becomes the name
    /// of its stretch's node.
    /// </summary>
    static readonly Action<Stretch>[] parts = [Kitchen, Entrance, Garden, Show, FoamParty];

    public static IEnumerable<Node> Build(Node hall)
    {
        for (var i = 0; i < parts.Length; i++)
        {
            var part = new Stretch(hall.Add(parts[i].Method.Name), "roof", RoofLayout.At(i, 0, 0));
            // Two decks of 960 pixels fill a stretch. They are numbered on through the whole roof,
            // so the third stretch has 4 and 5.
            for (var half = 0; half < 2; half++) Deck(part, half * 960, i * 2 + half);
            Light(part, 0);
            parts[i](part);
            // Runs after the part has placed its things, as it reaches only children that exist by
            // now. The copy keeps the loop valid if bringing a thing to life changes the list of
            // children.
            foreach (var thing in part.Root.Children.ToArray())
                Furnishings.BringToLife(thing, RoofLayout.CabinetAt(thing.WorldPosition.X), RoofFurnishings.Pieces);
            yield return part.Root;
        }
        // A caller that stops at the last stretch without asking for another never gets the edges.
        Edges(new(hall.Add("Edges"), "roof", RoofLayout.At(0, 0, 0)), parts.Length * 1920);
    }

    /// <summary>
    /// Builds the stretches beyond both ends of the terrace. They come into view only when the camera is near to somebody who plays there.
    /// </summary>
    static void Edges(Stretch part, float end)
    {
        // The deck to the left of number 0 would be -1. Adding twice the count of colours keeps
        // the number positive and its place in a cycle of the colours, or of two, the same.
        Deck(part, -960, Lamps.Colors.Length * 2 - 1);
        Deck(part, end, parts.Length * 2);
        Light(part, -1920);
        Light(part, end);
        part.Plant("tree-blossom", -170, 724);
        part.Plant("flower-box", -420, 700);
        part.Plant("palm", end + 240, 712);
    }

    static void Light(Stretch part, float x) => part.Put("light-day", x, 640, FloorDepth.Floor + 1, anchor: Vector2.Zero);

    static void Deck(Stretch part, float x, int number)
    {
        part.Put("railing", x, 652, FloorDepth.Wall);
        if (RoofSky.IsWinter) part.Put("railing-snow", x, 652, FloorDepth.Wall + 1);
        part.Put("terrace-floor", x, 640, FloorDepth.Floor, anchor: Vector2.Zero);
        part.Hang(x + 480, number);
    }

    /// <summary>
    /// Places in the parts are pixels within the stretch, with y growing downwards, so a larger y
    /// stands nearer to the viewer.
    /// </summary>
    static void Kitchen(Stretch part)
    {
        part.Counter("ice-cream-counter", 360, 812, 21, "hat_6");
        part.Counter("coffee-counter", 1000, 806, 24, "hat_3");
        part.Counter("soda-counter", 1640, 812, 27, "hat_0");
        part.Plant("grass", 690, 730, 0.9f);
        part.Plant("bush", 1318, 726, 0.9f);
        part.Snacks(660, 950, "ice-cream-1", "ice-cream-2", "ice-cream-3");
        part.Snacks(1330, 960, "drink-glass-1", "drink-glass-3");
        part.Lamp("ball", 60, 950, 1);
        part.Lamp("ball", 1860, 980, 2);
    }

    static void Entrance(Stretch part)
    {
        part.Counter("popcorn-counter", 350, 812, 29, "hat_2");
        part.Snow(part.Put("elevator-house", 960, 654, FloorDepth.OnWall - 10));
        part.Put("elevator-star", 960, 654 - 566, FloorDepth.OnWall - 8);
        part.Plant("tree-lemon", 700, 720);
        part.Plant("tree-lemon", 1224, 720, 1, true);
        var cart = part.Counter("snack-cart", 1590, 840, 19, "hat_2");
        var front = cart.Find("snack-cart-front")!.Require<Sprite>();
        string[] food = ["shaved-ice-1", "pop-corn-2", "ice-cream-3", "shaved-ice-2"];
        for (var i = 0; i < food.Length; i++)
        {
            // The points are measured in the front's picture and the anchor in the back's, so
            // their difference is the way from the cart's foot only if both pictures share one
            // frame. The list of food must not be longer than the list of points. The cart's 1590,
            // 840 come again below and must move with it.
            var place = ArtPoints.All("roof/snack-cart-front", "snacks")[i] - ArtPoints.Anchor("roof/snack-cart-back").GetValueOrDefault();
            part.Snack(food[i], 1590 + place.X, 840 + place.Y - 4, front.SortingOrder + 1);
        }
        part.Snacks(640, 960, "pop-corn-1", "pop-corn-3");
        part.SideTable(1350, 975, "roof/bubble-gun");
        part.Lamp("lantern", 1350, 740, 0);
        part.Lamp("lantern", 606, 724, 0);
    }

    static void Garden(Stretch part)
    {
        part.Fountain(760, 846);
        part.Plant("tree-blossom", 330, 724, 1.06f);
        part.Plant("palm", 560, 712, 0.9f);
        part.Plant("flower-box", 1130, 700);
        // The mat lies flat in the rugs' order, so that whoever poses on it is drawn above it.
        part.Put("selfie-mat", 1450, 800, FloorDepth.Rug);
        part.Stand("selfie-spot", 1450, 772);
        part.Stand("chaise-lounge", 250, 950, Stretch.ForDolls);
        part.Snow(part.Stand("sunshade", 120, 880));
        part.Snacks(590, 1010, "drink-glass-2", "shaved-ice-1");
        part.Seat("lounge-sofa", 1210, 995);
        part.Lamp("star", 1690, 800, 1);
        part.Plant("tree-blossom", 1800, 728, 0.94f, true);
        part.Lamp("ball", 1600, 1000, 3);
    }

    static void Show(Stretch part)
    {
        part.Podium(460, 730);
        part.Searchlight(980, 716, Color.Hex("#FFF3C4"), 10);
        part.Searchlight(1700, 716, Color.Hex("#FFC4EC"), -10);
        part.Plant("palm", 1400, 712, 0.94f, true);
        part.Plant("grass", 60, 760, 0.8f);
    }

    static void FoamParty(Stretch part)
    {
        part.FoamField(1010, 880);
        part.FoamCannon(230, 960);
        part.Seat("basket-chair", 1700, 780);
        part.Plant("tree-lemon", 160, 718);
        part.Lamp("star", 1470, 730, 4);
        part.Plant("palm", 560, 706);
        part.Plant("bush", 1850, 1010, 0.9f);
        part.Lamp("lantern", 900, 712, 0);
    }

    /// <summary>Lays snow onto a thing's roof in winter.</summary>
    public static void Snow(this Stretch part, Node thing)
    {
        // Needs a picture named after the thing: the sunshade gets sunshade-snow.
        if (RoofSky.IsWinter) part.Part(thing, $"{thing.Name}-snow", default);
    }

    /// <summary>Adds a small table with things to eat and drink, which dolls hold by their middle.</summary>
    static void Snacks(this Stretch part, float x, float y, params string[] snacks)
    {
        var table = part.Stand("lounge-table", x, y, 1.2f);
        // Spreads the snacks evenly around x, 78 pixels apart: three lie at -78, 0 and 78, two at
        // -39 and 39. Every second one lies 6 pixels lower, and each is drawn over the one to its
        // left.
        for (var i = 0; i < snacks.Length; i++)
            part.Snack(snacks[i], x + (i - (snacks.Length - 1) / 2f) * 78, y - 118 + i % 2 * 6,
                table.Require<Sprite>().SortingOrder + 1 + i);
    }

    /// <summary>Puts something to eat or drink onto a place. Dolls hold these pictures by their middle.</summary>
    static void Snack(this Stretch part, string snack, float x, float y, int order)
    {
        const float size = 0.86f;
        // The picture is placed by its grip, so it is raised by the part below the grip to rest on
        // its place. An ice cream goes up by 30 * 0.86 = 25.8 pixels; shaved ice begins with "sha"
        // and takes the default of 12.
        var belowTheGrip = snack[..3] switch { "ice" => 30, "dri" => 20, "pop" => 18, _ => 12 };
        part.Put($"doll/props/{snack}", x, y - belowTheGrip * size, order, size);
    }

    /// <summary>Adds a counter with a seller behind it, who is known by a hat.</summary>
    static Node Counter(this Stretch part, string name, float x, float y, int seller, string hat)
    {
        var counter = part.Seat(name, x, y, 1);
        part.Snow(counter);
        var back = $"roof/{name}-back";
        // Turns the way from the counter's foot to the seller's place from pixels into units and
        // flips y: 50 pixels to the right and 200 up, (50, -200), become (0.5, 2). The back's
        // picture must have both points.
        var stand = (ArtPoints.One(back, "stand") - ArtPoints.One(back, "foot")) * new Vector2(0.01f, -0.01f);
        Seller.AddTo(counter, seller, stand, counter.Require<Sprite>().SortingOrder + FloorDepth.Seated).Doll.Wear("hat", hat);
        part.Shine(counter, 300, Color.Hex("#FFE9B0"), 1.05f, 0.5f);
        return counter;
    }
}
