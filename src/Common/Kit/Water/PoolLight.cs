namespace Common.Kit.Water;

/// <summary>The look of the great pool at one time of day, with its view, edge and water.</summary>
/// <param name="Name">The beginning of its pictures' names.</param>
/// <param name="Shine">The colour of the glints on the water.</param>
/// <param name="Veil">The colour that darkens everything behind the pool, so that the dolls in the water stand out.</param>
public sealed record PoolLight(string Name, Color Shine, Color Veil)
{
    public static readonly PoolLight Noon = new("noon", Color.White, Color.Hex("#E4F4FF")),
        Golden = new("golden", Color.Hex("#FFE9B8"), Color.Hex("#E9A9B4")),
        Evening = new("evening", Color.Hex("#C9F6FF"), Color.Hex("#8C78D0"));

    Color[] Water => field ??= [.. ArtPoints.Word($"pool/{Name}-basin", "water")!.Split(' ').Select(Color.Hex)];

    /// <summary>Returns the water's colour at a distance, from 0 at the far edge to 1 at the viewer.</summary>
    public Color WaterAt(float way)
    {
        var place = Math.Clamp(way, 0, 1) * (Water.Length - 1);
        var before = Math.Min((int)place, Water.Length - 2);
        return Color.Lerp(Water[before], Water[before + 1], place - before);
    }
}
