namespace Game.MiniGames.Garden.RockGarden.Ground;

public enum SandColor { Biege, Blue, DarkPink, Green, LightBlue, LightPink, Orange, Pink, Red, Torquoise, Violet, Yellow }

public enum SandHillType { Type_1, Type_2, Type_3 }

/// <summary>All shades that belong to one colour of sand.</summary>
/// <param name="Shade">The colour of dunes, of furrows, and of flying sand.</param>
sealed record SandByColorData(SandColor Color, Color Main, Color Shade)
{
    public static readonly SandByColorData[] All =
    [
        Of(SandColor.Biege, "#FFE2A8", "#DDA56C"), Of(SandColor.Blue, "#A5C3F5", "#6F90DB"), Of(SandColor.DarkPink, "#F58FB4", "#D05A8E"),
        Of(SandColor.Green, "#B2E0A8", "#76B983"), Of(SandColor.LightBlue, "#C8EAF7", "#8CC0DD"),
        Of(SandColor.LightPink, "#FFDDE6", "#EFA4BC"),
        Of(SandColor.Orange, "#FFCB9A", "#EE9560"), Of(SandColor.Pink, "#FFB5D0", "#E57DA8"), Of(SandColor.Red, "#F79F95", "#D66A6C"),
        Of(SandColor.Torquoise, "#9FE3D6", "#58B5AE"), Of(SandColor.Violet, "#CDB8F5", "#9A7FD6"),
        Of(SandColor.Yellow, "#FFE79B", "#E8B655"),
    ];

    static readonly float[] lightOfHills = [0.12f, 0.04f, 0.2f];

    static SandByColorData Of(SandColor color, string main, string shade) => new(color, Engine.Color.Hex(main), Engine.Color.Hex(shade));

    /// <summary>Returns the colours of the sand's two pictures: ground and light.</summary>
    public Color[] GetSandColors() => [Main, Engine.Color.White];

    public Color GetSandPatternColor() => Shade;

    /// <summary>Returns the colours of a hill's pictures.</summary>
    public Color[] GetSandColorsByType(SandHillType type) =>
        [Engine.Color.Lerp(Main, Engine.Color.White, lightOfHills[(int)type]),
            Engine.Color.Lerp(Main, Engine.Color.White, 0.7f).WithAlpha(0.6f)];
}
