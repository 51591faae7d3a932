using Game.Kit;

namespace Game.MainMenu;

/// <summary>The five-storey building in the evening. The big button leads inside.</summary>
public sealed class MainMenuScene : Scene
{
    /// <summary>From the middle of the lower edge, in the layout's pixels.</summary>
    static readonly Vector2 TitlePlace = new(-555, 760), PlayPlace = new(-555, 292);
    static readonly Vector2 TitleSize = new Vector2(760, 620) * 0.88f, PlaySize = new(320, 330);

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#4B3FB8") });
        var world = Root.Add("World");
        var sky = world.Add("Sky");
        var view = world.Add(new MenuView { Camera = camera, Sky = sky });
        BuildSky(sky, view);
        var city = BuildCity(view);
        var house = BuildHouse(view);
        var street = BuildStreet(view);
        MenuLights.Add(city, house, street);
        BuildTitle();
        Root.AddSettings(atLeft: true);
        Root.Add<InfoPanelCaller>();
    }

    static void BuildSky(Node sky, MenuView view)
    {
        sky.AddPiece("sky/back", 960, 540, 0);
        var clouds = view.AddLayer("Clouds", 6);
        clouds.Add(new SortingGroup { SortingOrder = 1 });
        foreach (var (name, x, y) in MenuArt.Clouds) clouds.AddPiece("sky/cloud-" + name, x, y, 1).Node.Add<Cloud>();
        var stars = clouds.Add("Stars", new(0, 9.6f));
        stars.Add(new Particles(Effects.Sparkles with { Rate = 5, Life = (1, 2.4f), Area = new(24, 5), Size = (0.15f, 0.4f), Source = ParticleSource.Rectangle }));
    }

    static Node BuildCity(MenuView view)
    {
        var city = view.AddLayer("City", 12);
        city.Add(new SortingGroup { SortingOrder = 2 });
        AddWithNeighbours(city, "city", 540);
        return city;
    }

    static Node BuildHouse(MenuView view)
    {
        var house = view.AddLayer("House", 20);
        house.Add(new SortingGroup { SortingOrder = 3 });
        house.AddPiece("house/back", 960, 540, 0);
        foreach (var (name, x, y, order) in MenuArt.Fronts) house.AddPiece("house/" + name, x, y, order);
        foreach (var guest in MenuArt.InHouse) Visitor.Add(house, guest, MenuArt.Place(guest.X, guest.Y));
        var lift = house.AddPiece("house/cabin", MenuArt.LiftX, MenuArt.LiftStops[2], 0).Node;
        lift.Add(new SortingGroup { SortingOrder = 1 });
        lift.Add(new BoxCollider(0.9f, 1.3f) { IsTrigger = true });
        foreach (var guest in MenuArt.InLift) Visitor.Add(lift, guest, new Vector2(guest.X, -guest.Y) / 100);
        lift.Add<Lift>();
        return house;
    }

    static Node BuildStreet(MenuView view)
    {
        var street = view.AddLayer("Street", 32);
        street.Add(new SortingGroup { SortingOrder = 4 });
        AddWithNeighbours(street, "street/ground", 990, -2);
        street.AddPiece("street/back", 960, 810, 0);
        foreach (var guest in MenuArt.OnStreet) Visitor.Add(street, guest, MenuArt.Place(guest.X, guest.Y));
        street.AddPiece("street/dog", 1696, 1027, 2).Node.Add<Dog>();
        return street;
    }

    /// <summary>Mirrored at both sides, for wide screens.</summary>
    static void AddWithNeighbours(Node layer, string picture, float y, int order = 0)
    {
        layer.AddPiece(picture, 960, y, order);
        layer.AddPiece(picture, -960, y, order).FlipX = true;
        layer.AddPiece(picture, 2880, y, order).FlipX = true;
    }

    void BuildTitle()
    {
        var canvas = Root.AddCanvas();
        var emblem = canvas.Node.AddImage("ui/menu/emblem", TitlePlace, TitleSize, At.Bottom, "Title");
        var name = emblem.Node.AddLabel("Sparkle Tower", new(0, -168 * 0.88f), 72, Color.White, new Vector2(520, 84) * 0.88f, name: "Name");
        (name.Shadow, name.ShadowOffset) = (Color.Hex("#4A3FBE"), new(0, -5));
        name.Node.Add(new LanguageTextKey { text_key = "game_name" });
        var play = canvas.Node.AddButton("ui/menu/play", position: PlayPlace, size: PlaySize, at: At.Bottom, name: "Play");
        var sounds = Root.Add<SoundsPlayer>();
        play.Clicked += sounds.PlayBtnPlaySound;
        play.Clicked += () => SceneLoader.SwitchToScene(Scenes.ReceptionFloor_1);
        Root.Add(new MenuOpening { Title = emblem.Node, Play = play.Node, Sounds = sounds });
    }
}
