namespace Game.MiniGames.IceCream;

/// <summary>
/// The stage of all recipes. Each has a room of its own, by its name: a parlour, a berry garden, an ice cave, a farm, a beach hut.
/// </summary>
sealed class Parlour : Component
{
    public static readonly StageArt Art = new("minigames/icecream");

    /// <summary>The number of fruits to choose from. Their pictures are "fruit-0" and so on.</summary>
    public const int Fruits = 6;

    static readonly StageArt rooms = new("minigames/icecream/rooms");

    string shown = "";
    Node? room;

    /// <summary>Slides a thing over the table.</summary>
    public static Task Slide(Node thing, Vector2 place)
    {
        AudioLauncher.PlaySound(Ingredient.MoveSound);
        return thing.MoveTo(place, 1).With(Ease.InOutSine).AsTask();
    }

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
        room = LivingRoom.AddTo(Node, rooms, recipe, IceCreamDepth.Room, () => new Spectator());
        room.Find("frozen-juice-swings")?.Add(new Spectator { Hangs = true });
        rooms.Put(room, recipe + "-front", StageArt.At(0, 980) - StageArt.At(0, 0), IceCreamDepth.Front);
    }
}
