namespace Game.Reception.Workshops.Perfume;

/// <summary>The colours of a perfume: its body and its surface behind glass, and the flask in a doll's hand.</summary>
public readonly record struct PerfumeColorData(Color LiquidDownColor, Color LiquidUpColor, Color PropsColor)
{
    static PerfumeColorData Of(string down, string up) => new(Color.Hex(down), Color.Hex(up), Color.Hex(down));

    public static readonly PerfumeColorData[] All =
    [
        Of("#FF6F9F", "#FFB3CB"), Of("#8C7BF0", "#C9BEFF"), Of("#35C3B4", "#A8F0E2"), Of("#FFB52E", "#FFE08A"), Of("#3FA9F5", "#A8DCFF"),
        Of("#FF7A59", "#FFC2A8"),
    ];
}
