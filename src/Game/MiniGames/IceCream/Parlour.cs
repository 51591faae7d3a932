using Game.Kit.Motion;

namespace Game.MiniGames.IceCream;

/// <summary>
/// The stage of all recipes. Each has a room of its own, by its name: a parlour, a berry garden, an ice cave, a farm, a beach hut. The
/// pictures' notes say what moves in a room, and where.
/// </summary>
sealed class Parlour : Component
{
    public static readonly StageArt Art = new("minigames/icecream");

    /// <summary>The number of fruits to choose from. Their pictures are "fruit-0" and so on.</summary>
    public const int Fruits = 6;

    static readonly StageArt rooms = new("minigames/icecream/rooms");

    static readonly Box air = new(new(-1.2f, -0.5f), new(1.2f, 0.5f));

    string shown = "";
    Node? room;

    protected override void OnPlaced()
    {
        if (room == null) Show(IceCreamRecipe.All[0].Name);
    }

    /// <summary>Changes to a recipe's room.</summary>
    public void Show(string recipe)
    {
        if (shown == recipe) return;
        room?.Destroy();
        shown = recipe;
        room = Node.Add("Room", StageArt.At(0, 0));
        rooms.Put(room, recipe + "-room", order: Depth.Room);
        rooms.Put(room, recipe + "-front", StageArt.At(0, 980) - StageArt.At(0, 0), Depth.Front);
        foreach (var far in Moving("drifts", Depth.Far)) BackAndForth(far.Node.MoveXTo(far.Node.X + 2.4f, 40));
        foreach (var light in Moving("glows", Depth.Far)) BackAndForth(light.FadeTo(0.35f, 4));
        foreach (var hanging in Moving("swings", Depth.Props))
        {
            hanging.Node.Rotation = -2.5f;
            BackAndForth(hanging.Node.TurnTo(2.5f, 2.4f));
            AnswerTouches(hanging.Node);
        }
        foreach (var animal in Moving("nods", Depth.Props))
        {
            BackAndForth(animal.Node.ScaleTo(new Vector2(1.03f, 0.96f), 0.9f));
            AnswerTouches(animal.Node, 0.35f);
        }
        foreach (var flying in Moving("floats", Depth.Props)) flying.Node.Add(new Levitation { Range = air, Turn = (-25, 25) });
    }

    /// <summary>Adds the room's pictures that move in one way.</summary>
    IEnumerable<Sprite> Moving(string way, int order)
    {
        var places = ArtPoints.Has(rooms[shown + "-room"], way) ? rooms.Points(shown + "-room", way) : [];
        foreach (var place in places) yield return rooms.Put(room!, $"{shown}-{way}", place, order);
    }

    static void AnswerTouches(Node node, float jumpHeight = 0)
    {
        node.Add(new PolygonCollider());
        FunTouchItem.AddTo(node, jumpHeight);
    }

    static void BackAndForth(Tween move) => move.With(Ease.InOutSine).Loop(-1, LoopMode.BackAndForth);
}
