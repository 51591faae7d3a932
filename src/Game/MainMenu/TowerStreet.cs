/*
 * Assembles the menu's picture from back to front: sky, clouds, city, house with its lift, and
 * street. Each layer has its own sorting group, numbered 1 to 4 from the clouds to the street, so
 * the orders of pieces inside a layer matter only within it. Build creates the view first, because
 * the layers are added through it, and the photo studio before the house and street, because each
 * guest registers there when added. The record hands back the parts that callers go on using.
 */
namespace Game.MainMenu;

/// <summary>The whole picture, from the sky to the pavement, with all that lives in it.</summary>
sealed record TowerStreet(MenuView View, Node House, Node Street, Lift Lift)
{
    /// <param name="lightsAt">Seconds until the lamps and floors light up.</param>
    /// <param name="closeness">The same as <see cref="VisitorPhotos.Closeness"/>.</param>
    public static TowerStreet Build(Node root, float lightsAt = 0, float closeness = 1)
    {
        var camera = root.Add("Camera").Add(new Camera { Background = Color.Hex("#4B3FB8") });
        var world = root.Add("World");
        var sky = world.Add("Sky");
        var view = world.Add(new MenuView { Camera = camera, Sky = sky });
        BuildSky(sky, view);
        var city = BuildCity(view);
        var photos = root.Add("Photos").Add(new VisitorPhotos { Closeness = closeness });
        var (house, lift) = BuildHouse(view, photos);
        var street = BuildStreet(view, photos);
        // Comes after all layers are built, since the lights are given the finished city, house
        // and street.
        MenuLights.Add(city, house, street, lightsAt);
        return new(view, house, street, lift);
    }

    static void BuildSky(Node sky, MenuView view)
    {
        sky.AddPiece("sky/back", 960, 540, 0);
        var clouds = view.AddLayer("Clouds", 6);
        clouds.Add(new SortingGroup { SortingOrder = 1 });
        foreach (var (name, x, y) in MenuArt.Clouds) clouds.AddPiece("sky/cloud-" + name, x, y, 1).Node.Add<Cloud>();
        var stars = clouds.Add("Stars", new(0, 9.6f));
        stars.Add(new Particles(Effects.Sparkles with
        {
            Rate = 5,
            Life = (1, 2.4f),
            Area = new(24, 5),
            Size = (0.15f, 0.4f),
            Source = ParticleSource.Rectangle,
        }));
    }

    static Node BuildCity(MenuView view)
    {
        var city = view.AddLayer("City", 12);
        city.Add(new SortingGroup { SortingOrder = 2 });
        AddWithNeighbours(city, "city", 793);
        return city;
    }

    static (Node, Lift) BuildHouse(MenuView view, VisitorPhotos photos)
    {
        var house = view.AddLayer("House", 20);
        house.Add(new SortingGroup { SortingOrder = 3 });
        house.AddPiece("house/back", 1304, 561, 0);
        foreach (var (name, x, y, order) in MenuArt.Fronts) house.AddPiece("house/" + name, x, y, order);
        foreach (var guest in MenuArt.InHouse) MenuVisitor.Add(house, guest, MenuArt.Place(guest.X, guest.Y), photos);
        // The cabin starts at the third entry of LiftStops, so that list needs at least three.
        var lift = house.AddPiece("house/cabin", MenuArt.LiftX, MenuArt.LiftStops[2], 0).Node;
        // Gives the cabin and its riders one place in the house's drawing order, whatever orders
        // the guests have among themselves.
        lift.Add(new SortingGroup { SortingOrder = 1 });
        lift.Add(new BoxCollider(0.9f, 1.3f) { IsTrigger = true });
        // Riders are children of the cabin and travel with it. Their places are therefore offsets
        // from the cabin, in pixels with Y pointing down: (30, 40) becomes (0.3, -0.4) units.
        foreach (var guest in MenuArt.InLift) MenuVisitor.Add(lift, guest, new Vector2(guest.X, -guest.Y) / 100, photos);
        var ride = lift.Add<Lift>();
        // The signs are given the ride, so the lift must exist before them.
        FloorSign.AddAll(house, ride);
        return (house, ride);
    }

    static Node BuildStreet(MenuView view, VisitorPhotos photos)
    {
        var street = view.AddLayer("Street", 32);
        street.Add(new SortingGroup { SortingOrder = 4 });
        // Order -2 keeps the ground behind the street's other pieces, which start at 0.
        AddWithNeighbours(street, "street/ground", 990, -2);
        street.AddPiece("street/back", 960, 810, 0);
        foreach (var guest in MenuArt.OnStreet) MenuVisitor.Add(street, guest, MenuArt.Place(guest.X, guest.Y), photos).AddShadow();
        street.AddPiece("street/dog", 1696, 1027, 2).Node.Add<Dog>();
        return street;
    }

    /// <summary>Adds the picture with a mirrored copy at each side, for wide screens.</summary>
    static void AddWithNeighbours(Node layer, string picture, float y, int order = 0)
    {
        // The centres lie 1920 pixels apart: -960, 960 and 2880. Flipping both neighbours brings
        // the same edge of the picture together at each seam, so the picture need not tile by
        // itself.
        layer.AddPiece(picture, 960, y, order);
        layer.AddPiece(picture, -960, y, order).FlipX = true;
        layer.AddPiece(picture, 2880, y, order).FlipX = true;
    }
}
