namespace Game.Reception.Hub;

/// <summary>The layers of what stands on a floor. They part what touches find, and what meets what.</summary>
public static class FloorLayers
{
    public const int Things = 0, FoamZone = 2;

    /// <summary>With these, dolls push each other aside.</summary>
    public const int Feet = 9;

    /// <summary>Zones on the floor notice who stands in them, and not whose head is before them.</summary>
    public const int Soles = 11;

    /// <summary>Clouds answer to taps, but nobody picks a doll up by its cloud.</summary>
    public const int Clouds = 13;
}
