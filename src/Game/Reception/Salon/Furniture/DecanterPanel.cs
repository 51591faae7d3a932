using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;

namespace Game.Reception.Salon.Furniture;

/// <param name="TasteName">The name of the fruit.</param>
/// <param name="JuiceSkeletalIndex">The number of the juice, and of the jug that a doll or a master then holds.</param>
public sealed record DecanterJuiceData(string TasteName, string JuiceSprite, int JuiceSkeletalIndex);

/// <summary>Fruits beside a jug: a tap on one of them fills the jug with its juice. They are hidden while the jug is carried.</summary>
public sealed class DecanterPanel : Component
{
    const float Seconds = 0.2f, Closed = 0.01f, FruitSize = 1.9f;

    /// <summary>The side of the square in which a finger finds a fruit, in units. The squares lie side by side, the fruits closer.</summary>
    const float Reach = 0.85f;

    /// <summary>The middle of the heap, and how far the fruits are from it.</summary>
    static readonly Vector2 heap = new(-0.98f, 0.3f), apart = new(0.26f, 0.19f);

    public static readonly DecanterJuiceData[] Juices =
    [
        new("strawberry", "floor1/decanter-1", 0), new("lemon", "floor1/decanter-2", 1), new("kiwi-fruit", "floor1/decanter-3", 2),
        new("grapes", "floor1/decanter-4", 3),
    ];

    ItemActivity Jug => field ??= Node.Require<ItemActivity>();
    Node panel = null!;

    protected override void OnCreate()
    {
        panel = Node.Add("Juices", heap);
        for (var i = 0; i < Juices.Length; i++) AddFruit(Juices[i], new(i % 2 * 2 - 1, 1 - i / 2 * 2), i);
        Jug.OnMoveStart += Hide;
        Jug.OnHome += Show;
    }

    /// <param name="side">The fruit's side of the heap: left or right, back or front.</param>
    void AddFruit(DecanterJuiceData juice, Vector2 side, int order)
    {
        var fruit = panel.Add(juice.TasteName, side * apart);
        fruit.Scale = new(FruitSize);
        fruit.Add(new Sprite($"icons/{juice.TasteName}", Jug.MainSprite!.SortingOrder + 1 + order));
        fruit.Add(new BoxCollider(Reach / FruitSize, Reach / FruitSize)
        {
            Offset = side * (new Vector2(Reach / 2) - apart) / FruitSize, IsTrigger = true,
        });
        fruit.Add(new Fixture { Sound = "sfx_intarface_taps" }).Switched += _ => ChangeLiquidColor(juice.JuiceSkeletalIndex);
    }

    void Hide() => ShowUIPanel(false);

    void Show() => ShowUIPanel(true);

    public void ShowUIPanel(bool show)
    {
        panel.KillTweens();
        panel.Active = true;
        panel.ScaleTo(show ? 1 : Closed, Seconds).OnDone(() => panel.Active = show);
    }

    public void ChangeLiquidColor(int index)
    {
        var juice = Array.Find(Juices, juice => juice.JuiceSkeletalIndex == index)
            ?? throw new ArgumentException("Invalid decanter juice data index");
        Jug.ID = index;
        Jug.SetPicture(Picture.Load(juice.JuiceSprite));
    }
}
