using Game.Kit.Kitchen;

namespace Game.MiniGames.IceCream;

/// <summary>The stage of all recipes: a window over the town, shelves, and a table whose front takes each recipe's colour.</summary>
sealed class Parlour : Component
{
    public static readonly StageArt Art = new("minigames/icecream");

    /// <summary>The number of fruits to choose from. Their pictures are "fruit-0" and so on.</summary>
    public const int Fruits = 6;

    static readonly Color unchosen = Color.Hex("#FFC9DA");

    Sprite front = null!;

    /// <summary>Things that stand on the table until a recipe is chosen.</summary>
    public Node Preview { get; private set; } = null!;

    protected override void OnPlaced()
    {
        if (front != null) return;
        Art.Put(Node, "1-view", StageArt.At(370, 110), Depth.View);
        Drift(520, 250, 0.5f, 60);
        Drift(1150, 330, 0.36f, 80);
        Art.Put(Node, "2-wall", StageArt.At(0, 0), Depth.Wall);
        Art.Put(Node, "3-counter", StageArt.At(0, 664), Depth.Wall);
        front = Art.Put(Node, "4-front", StageArt.At(0, 980), Depth.Front);
        front.Tint = unchosen;
        Art.Put(Node, "cakes", StageArt.At(172, 880), Depth.Props);
        Preview = Node.Add("Preview");
        Art.Put(Preview, "rack", StageArt.At(1752, 872), Depth.Props);
        KitchenEffects.Art.Put(Preview, "bowl-shadow", StageArt.At(960, 930), Depth.Props);
        KitchenEffects.Art.Put(Preview, "bowl-back", StageArt.At(960, 930), Depth.Props);
        KitchenEffects.Art.Put(Preview, "bowl-front", StageArt.At(960, 930), Depth.Props);
    }

    void Drift(float x, float y, float size, float seconds)
    {
        var cloud = Node.Add("Cloud", StageArt.At(x, y));
        cloud.Add(new Sprite("roof/cloud-1", Depth.View) { Tint = Color.White.WithAlpha(0.9f) });
        cloud.Scale = new(size);
        cloud.MoveXTo(cloud.X + 2.2f, seconds).With(Ease.InOutSine).Loop(-1, LoopMode.BackAndForth);
    }

    public void Paint(Color counter) => front.Tint = counter;
}
