namespace Game.Reception.Hub.Cabinets;

/// <summary>The part of a floor that belongs to a cabinet, from left to right.</summary>
public sealed record CabinetData(CabinetType cabinetType, float posxMin, float posxMax)
{
    /// <param name="x">A position in the world.</param>
    public bool Contains(float x) => x >= posxMin && x < posxMax;
}
