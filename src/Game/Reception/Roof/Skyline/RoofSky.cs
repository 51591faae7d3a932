/*
 * Builds the backdrop once, in its constructor, as a stack of layers below one root at the hall's
 * ceiling. A layer is a node whose FarAway component shifts it with the camera, and the pictures
 * are its children: sky, sun, moon and stars stay fixed on the screen, while clouds, balloons and
 * three rows of city move past at growing nearness. Clouds and balloons also drift by themselves
 * through a service on their layer. The properties hand the finished sprites and nodes to whoever
 * changes the sky later.
 */
using Game.Reception.Halls;

namespace Game.Reception.Roof.Skyline;

/// <summary>The city around the roof, from the sky to the railing. Its node's 0, 0 is the upper edge of the screen.</summary>
sealed class RoofSky
{
    /// <summary>
    /// 1920 pixels at 100 pixels a unit; the city's pictures repeat after this width.
    /// </summary>
    const float ScreenWidth = 19.2f;
    const int Order = FloorDepth.Wall - 900;

    /// <summary>Where the moon waits by day and the sun at night: below the terrace.</summary>
    public static readonly Vector2 Sunk = new(2.8f, -9.5f);

    static readonly ParticleEffect twinkles = new("roof/twinkle")
    {
        Rate = 5, Loops = true, Life = (1, 2.4f), Source = ParticleSource.Rectangle, Area = new(24, 3.6f), Size = (0.15f, 0.5f),
        SizeOverLife = [0, 1, 0.7f, 1, 0],
    };

    readonly Node root;

    public RoofSky(Node hall)
    {
        root = hall.Add("Sky", new(0, RoofLayout.Hall.Ceiling));
        Sky = Layer("Heaven", 0).Add(new Sprite("roof/sky-day", Order) { Pivot = new(960, 0) });
        Sky.Node.Scale = new(2.2f, 1); // the sky is wider than any window
        // Sun and moon both begin sunk, and the stars don't start by themselves, so none of them
        // shows until other code calls for it.
        Sun = Put(Layer("Sun's way", 0), "sun", Sunk, 10);
        Moon = Put(Layer("Moon's way", 0), "moon", Sunk, 10);
        Stars = Layer("Stars", 0).Add("Twinkles", new(0, -2)).Add(new Particles(twinkles, Order + 11) { StartsByItself = false });
        AddClouds();
        // The rows get the offsets 30, 50 and 70. The gaps leave room for the balloons at 45 and
        // 65.
        foreach (var (i, name, nearness) in new[] { (0, "far", 0.2f), (2, "middle", 0.35f), (4, "near", 0.6f) })
            AddCity(name, nearness, Order + 30 + i * 10);
        Balloons = AddBalloons();
    }

    public Sprite Sky { get; }
    public Node Sun { get; }
    public Node Moon { get; }
    public Particles Stars { get; }
    public List<Sprite> Clouds { get; } = [];
    public List<Sprite> City { get; } = [];
    public List<Sprite> Fires { get; } = [];
    public AerostatMoveService Balloons { get; }

    /// <summary>
    /// FarAway writes the layer's own x in each late update, so whatever moves sideways must be a
    /// child of the layer and not the layer itself.
    /// </summary>
    Node Layer(string name, float nearness, float repeat = 0)
    {
        var layer = root.Add(name);
        layer.Add(new FarAway(nearness, repeat));
        return layer;
    }

    static Node Put(Node layer, string picture, Vector2 at, int order, float scale = 1)
    {
        var node = layer.Add(picture, at);
        node.Scale = new(scale);
        node.Add(new Sprite($"roof/{picture}", Order + order) { Pivot = ArtPoints.Anchor($"roof/{picture}") });
        return node;
    }

    void AddClouds()
    {
        var layer = Layer("Clouds", 0.11f);
        (int Kind, float X, float Y, float Speed)[] clouds =
            [(1, -14, 1.5f, 0.14f), (2, -8, 2.9f, 0.08f), (3, -2.5f, 1.2f, 0.11f), (2, 3, 2.7f, 0.09f), (1, 8.5f, 1.6f, 0.13f),
                (3, 14, 2.5f, 0.07f)];
        foreach (var (kind, x, y, _) in clouds) Clouds.Add(Put(layer, $"cloud-{kind}", new(x, -y), 20).Require<Sprite>());
        // Clouds[i] belongs to the i-th entry only because the loop above has filled the empty
        // list in the same order.
        layer.Add(new ParallaxService(-17, 17, [.. clouds.Select((cloud, i) => new ParallaxLayer(Clouds[i], cloud.Speed))]));
    }

    /// <summary>Adds a layer of the city: three screens side by side, which always cover the view.</summary>
    void AddCity(string name, float nearness, int order)
    {
        // FarAway keeps the layer less than one picture behind the view, so one copy to each side
        // is enough. With nearness 0.6 and the camera at 40, the shift of 24 wraps to 4.8 and the
        // layer lies at 35.2; its pictures then reach from 16 to 73.6, and a screen from 30.4 to
        // 49.6.
        var layer = Layer($"City {name}", nearness, ScreenWidth);
        var picture = $"roof/city-{name}-day";
        for (var i = -1; i <= 1; i++)
            City.Add(layer.Add(name, new(i * ScreenWidth, -ArtPoints.One(picture, "at").Y / 100))
                .Add(new Sprite(picture, order) { Pivot = Vector2.Zero }));
    }

    AerostatMoveService AddBalloons()
    {
        var layer = Layer("Balloons", 0.23f);
        (int Kind, float X, float Y, float Size)[] balloons =
        [
            (1, 3.5f, 2.3f, 0.74f), (2, -2.9f, 2.4f, 0.56f), (3, 10, 2, 0.7f), (4, 11.9f, 3.4f, 0.46f), (2, -9, 1.9f, 0.66f),
            (4, -6, 3.6f, 0.42f),
            (3, -15, 3.1f, 0.5f), (1, -19, 2.2f, 0.7f), (4, 17, 2.1f, 0.6f), (1, 20.5f, 3.5f, 0.44f),
        ];
        var settings = new List<AerostatMoveSettings>();
        foreach (var (kind, x, y, size) in balloons)
        {
            // Small balloons seem farther off: they fly behind the middle row of the city, the
            // others before it but behind the near row.
            var order = size < 0.5f ? 45 : 65;
            var balloon = Put(layer, $"balloon-{kind}", new(x, -y), order, size);
            var fire = Put(balloon, "balloon-fire", default, order + 1);
            Fires.Add(fire.Require<Sprite>());
            balloon.Add(new CircleCollider(1.3f) { IsTrigger = true });
            balloon.Add(new Shakes(balloon, "boing") { Swing = 12 });
            // Bigger balloons are faster, as near things seem to be: size 0.74 gives 0.285 units a
            // second, size 0.42 gives 0.205.
            settings.Add(new(balloon.Require<Sprite>(), 0.1f + size * 0.25f));
        }
        return layer.Add(new AerostatMoveService(-9.5f, -23, 23, settings));
    }
}
