namespace Common.Kit.Water;

/// <summary>The great pool at one time of day: a view, an edge and water of their own.</summary>
/// <param name="Name">What its pictures begin with.</param>
/// <param name="Shine">Of what glints on the water.</param>
/// <param name="Veil">What stands behind the pool is multiplied with it, so that the dolls in the water stand out.</param>
public sealed record PoolLight(string Name, Color Shine, Color Veil)
{
    public static readonly PoolLight Noon = new("noon", Color.White, Color.Hex("#E4F4FF")),
        Golden = new("golden", Color.Hex("#FFE9B8"), Color.Hex("#E9A9B4")),
        Evening = new("evening", Color.Hex("#C9F6FF"), Color.Hex("#8C78D0"));

    Color[] Water => field ??= [.. ArtPoints.Word($"pool/{Name}-basin", "water")!.Split(' ').Select(Color.Hex)];

    /// <summary>The colour of the water there, from the far edge (0) to the eye (1).</summary>
    public Color WaterAt(float way)
    {
        var place = Math.Clamp(way, 0, 1) * (Water.Length - 1);
        var before = Math.Min((int)place, Water.Length - 2);
        return Color.Lerp(Water[before], Water[before + 1], place - before);
    }
}
