using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks;

/// <summary>
/// The mug or glass with the drink and its toppings. Its node is at its foot. Liquids lie in layers, the first one at the bottom.
/// </summary>
sealed class Glass : Component
{
    /// <summary>The number of mugs and glasses to choose from.</summary>
    public const int Kinds = 6;

    /// <summary>The sorting order of the cream.</summary>
    public const int OnTop = 11;

    const int Back = 1, Behind = 2, FirstLiquid = 6, Afloat = 7, Veil = 9, Foam = 10, Front = 17, OnRim = 18;
    const float Dim = 0.25f, Size = 1.12f;

    /// <summary>The mug with a snowman at its bottom, who would hide what lies there.</summary>
    const int Snowman = 2;

    public static readonly Vector2 Place = new(0, -4.2f);

    static readonly StageArt art = WinterDrinksScene.Art;

    readonly List<Liquid> layers = [];
    readonly Dictionary<DishType, Node> toppings = [];
    Node body = null!;
    Vector2[] inside = [];

    public required MoveSettings MoveSettings { get; init; }

    /// <summary>The mat below the glass, which stays when the glass leaves.</summary>
    public required Node Mat { get; init; }

    /// <summary>The number of the mug.</summary>
    public int Kind { get; private set; }

    /// <summary>The layers of the drink from the bottom up.</summary>
    public IReadOnlyList<Liquid> Layers => layers;

    public Liquid Liquid => layers[^1];

    /// <summary>The middle of the glass's rim, in the world.</summary>
    public Vector2 Opening => Node.PointToWorld(art.Point($"mug-{Kind}-back", "rim"));

    /// <summary>The area of the whole drink in the world, with a little space around it.</summary>
    public Box Area
    {
        get
        {
            var top = toppings.Values.SelectMany(topping => topping.AllBelow<Sprite>()).Select(part => part.WorldBounds.Max.Y)
                .Append(Opening.Y).Max();
            var foot = Node.WorldPosition;
            return new(foot - new Vector2(3, 0.7f), new(foot.X + 3, top + 0.4f));
        }
    }

    /// <summary>The middle of the drink's surface, from the foot.</summary>
    Vector2 Surface => Node.FromWorld(Liquid.Surface);

    public static Glass AddTo(Node stage, Node mat)
    {
        var move = MoveSettings.AddTo(stage, "Glass", Place, Place with { X = -16 });
        (move.Node.Position, move.Node.Scale) = (Place, new(Size));
        move.Node.Add(new SortingGroup { SortingOrder = DrinkDepth.Glass });
        return move.Node.Add(new Glass { MoveSettings = move, Mat = mat });
    }

    /// <summary>Replaces the mug by another empty one.</summary>
    public async Task Take(int kind)
    {
        var last = body;
        var next = await Node.AddPart($"Mug{kind}", part => Build(part, kind));
        last?.Destroy();
        (body, Kind) = (next, kind);
        inside = art.Points($"mug-{kind}-back", "inside");
        layers.Clear();
        AddLayer(default);
        AudioController.PlaySound("glass");
        body.PunchScale(new Vector2(-0.06f, 0.08f), 0.4f, 3);
    }

    static void Build(Node part, int kind)
    {
        art.Put(part, $"mug-{kind}-shadow");
        art.Put(part, $"mug-{kind}-back", order: Back);
        art.Put(part, $"mug-{kind}-front", order: Front);
    }

    /// <summary>Adds a liquid on top of the last one, at first with almost no height.</summary>
    public Liquid AddLayer(Color color)
    {
        var order = FirstLiquid - layers.Count;
        var isFirst = layers.Count == 0;
        var layer = Liquid.AddTo(body, art, $"mug-{Kind}-back", order, veil: Veil - order, murkiness: isFirst ? 0.25f : 0);
        if (!isFirst)
        {
            (layer.Level, layer.Tint) = (Liquid.Level, color);
            var below = Liquid;
            Tween.To(() => below.Shine, shine => below.Shine = shine, Dim, 1).BoundTo(below.Node);
        }
        layers.Add(layer);
        return layer;
    }

    /// <summary>Returns a place inside the glass, from its foot.</summary>
    /// <param name="x">The place across, from -1 at the left wall to 1 at the right one.</param>
    /// <param name="height">The height, from 0 at the bottom to 1 at the rim.</param>
    public Vector2 Inside(float x, float height)
    {
        var (low, high) = (inside.Min(point => point.Y), inside.Max(point => point.Y));
        var y = low + (high - low) * height;
        return new(x * inside.Where(point => MathF.Abs(point.Y - y) < 0.5f).Max(point => point.X), y);
    }

    /// <summary>Adds something that lies on the bottom or swims in the drink.</summary>
    public Sprite PutInside(string picture, Vector2 at) => art.Put(body, picture, at, Afloat);

    /// <summary>Adds a heap of powder on the bottom, or on the snowman's head.</summary>
    public Sprite Pile(Color color)
    {
        var heap = KitchenEffects.Art.Put(body, "heap", Inside(0, Kind == Snowman ? 0.25f : 0) + new Vector2(0, 0.12f), Afloat);
        (heap.Tint, heap.Mask) = (color, Liquid.Room);
        heap.Node.ScaleTo(1.3f, 0.5f).From(Vector2.Zero).With(Ease.OutBack);
        return heap;
    }

    public Task Stir() => Stirrer.Stir(body, Liquid, Inside(0, 0.3f), Afloat, 3.2f);

    /// <summary>Puts a topping on the drink, in place of another one of its kind.</summary>
    /// <param name="seconds">The seconds in which the topping grows.</param>
    public async Task Put(DishType kind, int number, float seconds = 1)
    {
        if (toppings.Remove(kind, out var last)) last.Destroy();
        var all = toppings[kind] = body.Add($"Topping{kind}{number}");
        foreach (var (place, i) in ToppingPlace.Of(kind).Select((place, i) => (place, i))) Add(all, kind, place, number, seconds, i);
        AudioController.PlaySound(ToppingPlace.SoundOf(kind));
        await Delay.Seconds(seconds);
    }

    void Add(Node all, DishType kind, ToppingPlace place, int number, float seconds, int count)
    {
        var from = place.IsOnRim ? body.FromWorld(Opening) : Surface;
        var topping = art.Put(all, ToppingPlace.PictureOf(kind, number), from + place.Offset, OrderOf(place));
        topping.Node.Rotation = place.Turn;
        var size = new Vector2(place.Scale);
        if (kind == DishType.Marshmallow)
        {
            topping.Node.Add(new Melting { Depth = Foam, Drink = Liquid.Below });
            Drop(topping.Node, size, 0.08f * count, seconds);
        }
        else if (place.Layer == ToppingLayer.Stick) Drop(topping.Node, size, 0.08f * count, seconds);
        else topping.Node.ScaleTo(size, seconds).From(size * new Vector2(0.3f, 0)).With(Ease.OutBack);
    }

    /// <summary>Lets the topping fall into the drink, which splashes.</summary>
    void Drop(Node topping, Vector2 size, float after, float seconds)
    {
        var place = topping.Position;
        topping.Scale = size;
        topping.Position = place + new Vector2(0, 3);
        topping.MoveLocalTo(place, seconds * 0.4f).With(Ease.InQuad).After(after).OnDone(() =>
        {
            Liquid.Splash(topping.WorldPosition.X, 0.5f);
            topping.PunchPosition(new(0, -0.12f), 0.5f, 3);
        });
    }

    static int OrderOf(ToppingPlace place) => place.Layer switch
    {
        ToppingLayer.Stick => Behind,
        ToppingLayer.Rim => OnRim,
        _ => OnTop + (int)place.Layer,
    };
}
