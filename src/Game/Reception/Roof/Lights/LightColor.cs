namespace Game.Reception.Roof.Lights;

/// <summary>What a lamp looks like when it is lit.</summary>
public sealed record LightColor(Color LampColor, Color BackLightColor, Color FrontLightColor)
{
    /// <summary>A light of one colour with a nearly white heart.</summary>
    public LightColor(Color color) : this(color, color, Color.Lerp(color, Color.White, 0.85f)) { }
}
