namespace Game.Reception.Hub;

/// <summary>The physics layers of a floor. They decide what touches find, and which colliders meet.</summary>
public static class FloorLayers
{
    public const int Things = 0, FoamZone = 2;

    /// <summary>Pins that have given way to a face. Taps don't find them, but dolls can still be brought there.</summary>
    public const int Hidden = 1;

    /// <summary>The feet of dolls, with which they push each other aside.</summary>
    public const int Feet = 9;

    /// <summary>Zones on the floor. They notice who stands in them, and not whose head is before them.</summary>
    public const int Soles = 11;

    /// <summary>The clouds over heads. They answer to taps, but nobody picks a doll up by its cloud.</summary>
    public const int Clouds = 13;
}
