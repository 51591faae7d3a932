using Game.MiniGames.Kitchen.Coffee.Data;

namespace Game.MiniGames.Kitchen.Coffee.Order;

/// <summary>One layer of a coffee. It is poured once, and then reaches from the layer below it up to its own level.</summary>
sealed class CoffeeLiquid : Component
{
    const float Dim = 0.25f;

    Liquid liquid = null!;
    Liquid? additionalLiquid;

    /// <summary>The layer has begun to rise.</summary>
    public event Action? OnStartPour;

    public required CoffeeLayer Layer { get; init; }

    /// <summary>The next lower layer; null for the first one.</summary>
    public CoffeeLiquid? Below { get; init; }

    /// <summary>All layers of the cup, some of which this one may stain.</summary>
    public required IReadOnlyList<CoffeeLiquid> All { get; init; }

    public bool IsPoured { get; private set; }

    public bool IsPowder => Layer.IsPowder;

    public Liquid Liquid => liquid;

    /// <param name="picture">The cup's picture, which notes the room inside it.</param>
    public void Init(Node cup, string picture, int order)
    {
        Liquid Add(int at) => Liquid.AddTo(cup, MakingCoffeeScene.Art, picture, at, veil: 0, murkiness: 0);
        if (Layer.Cloud is { } cloud) (additionalLiquid = Add(order)).Tint = cloud;
        (liquid = Add(order + 1)).Tint = Layer.Cloud ?? Layer.Color;
        liquid.Level = Below?.Layer.Level ?? 0;
        if (additionalLiquid != null) additionalLiquid.Level = liquid.Level;
        SetVisible(false);
    }

    void SetVisible(bool visible)
    {
        liquid.Node.Active = visible;
        if (additionalLiquid != null) additionalLiquid.Node.Active = visible;
    }

    /// <summary>Lets the layer rise. Its cloud runs ahead up to the same level.</summary>
    /// <param name="duration">The seconds of the whole pour. The level rests at their beginning and end.</param>
    public Tween PourIn(float duration)
    {
        IsPoured = true;
        SetVisible(true);
        OnStartPour?.Invoke();
        var sequence = new Sequence();
        void Colour(Liquid what, Color color) => sequence.Insert(0, what.TintTo(color, duration / 2).With(Ease.Linear));
        Colour(liquid, Layer.Color);
        foreach (var (number, color) in Layer.Stains) Colour(All[number].liquid, color);
        if (Below != null)
            sequence.Insert(0, Tween.To(() => Below.liquid.Shine, shine => Below.liquid.Shine = shine, Dim, duration / 2).BoundTo(Node));
        if (additionalLiquid != null) sequence.Insert(duration / 8, additionalLiquid.RiseTo(Layer.Level, duration / 4));
        return sequence.Insert(duration * (additionalLiquid != null ? 3 : 2) / 8, liquid.RiseTo(Layer.Level, duration / 2));
    }

    /// <summary>Fills the layer at once, for a picture of the finished coffee.</summary>
    public void FillAtOnce()
    {
        SetVisible(true);
        (liquid.Level, liquid.Tint) = (Layer.Level, Layer.Color);
        if (Below != null) Below.liquid.Shine = Dim;
        foreach (var (number, color) in Layer.Stains) All[number].liquid.Tint = color;
    }
}
