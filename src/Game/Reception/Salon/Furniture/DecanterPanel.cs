using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;

namespace Game.Reception.Salon.Furniture;

/// <param name="TasteName">The name of the fruit.</param>
/// <param name="JuiceSkeletalIndex">The number of the juice, and of the jug that a doll or a master then holds.</param>
public sealed record DecanterJuiceData(string TasteName, string JuiceSprite, int JuiceSkeletalIndex);

/// <summary>Fruits over a jug: a tap on one of them fills the jug with its juice. They are hidden while the jug is carried.</summary>
public sealed class DecanterPanel : Component
{
    const float Seconds = 0.2f, Closed = 0.01f, Radius = 1.1f, Step = 38, FruitSize = 1.9f;

    public static readonly DecanterJuiceData[] Juices =
    [
        new("strawberry", "floor1/decanter-1", 0), new("lemon", "floor1/decanter-2", 1), new("kiwi-fruit", "floor1/decanter-3", 2),
        new("grapes", "floor1/decanter-4", 3),
    ];

    ItemActivity Jug => field ??= Node.Require<ItemActivity>();
    Node panel = null!;

    protected override void OnCreate()
    {
        panel = Node.Add("Juices", new(0, 0.5f));
        for (var i = 0; i < Juices.Length; i++) AddFruit(Juices[i], (i - (Juices.Length - 1) / 2f) * Step);
        Jug.OnMoveStart += Hide;
        Jug.OnHome += Show;
    }

    void AddFruit(DecanterJuiceData juice, float angle)
    {
        var fruit = panel.Add(juice.TasteName, Vector2.UnitY.Turned(-angle) * Radius);
        var order = Jug.MainSprite!.SortingOrder;
        fruit.Scale = new(FruitSize);
        fruit.Add(new Sprite($"icons/{juice.TasteName}", order + 2));
        fruit.Add("Glow").Add(new Sprite("effects/dot", order + 1));
        fruit.Add(new BoxCollider(0.42f, 0.42f) { IsTrigger = true });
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
