namespace Common.Kit.Painting;

/// <summary>
/// The base of tools that leave picture after picture while the finger moves. They differ in their pictures, in the distance between them,
/// and in how many one stroke has.
/// </summary>
/// <param name="pictures">The pictures, by the number of the tool's pattern.</param>
public abstract class Stamping(PaintingState type, string? sound, IReadOnlyList<string> pictures) : APaintProcess(type, sound)
{
    int counter;
    Vector2 lastPosition;
    bool isFirst;

    /// <summary>The distance between two pictures, in units; 0 leaves one each frame.</summary>
    public float Step { get; init; }

    /// <summary>Whether each picture has a random angle.</summary>
    public bool Turns { get; init; } = true;

    /// <summary>The scale of the pictures at the tool's usual size.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Whether the pictures take on the tool's colour.</summary>
    public bool IsTinted { get; init; }

    /// <summary>Called with the place, in the world, of each picture that was left.</summary>
    public event Action<Vector2>? Stamped;

    protected override void Begin(Vector2 tip) => (counter, lastPosition, isFirst) = (0, tip, true);

    /// <summary>Paints along the way since the last frame, so that a fast finger leaves as many pictures as a slow one.</summary>
    protected override bool Paint(Vector2 tip)
    {
        var painted = isFirst && Stamp(tip);
        isFirst = false;
        if (Step == 0) return painted | Stamp(tip);
        while (Vector2.Distance(lastPosition, tip) is var way && way >= Step && counter < MaxCount)
            painted |= Stamp(Vector2.Lerp(lastPosition, tip, Step / way));
        return painted;
    }

    bool Stamp(Vector2 at)
    {
        if (counter >= MaxCount) return false;
        counter++;
        lastPosition = at;
        var picture = Picture.Load(pictures[Math.Min(IndexBrush, pictures.Count - 1)]);
        Texture.Surface.Stamp(picture, Texture.Node.FromWorld(at), Scale * Size, Turns ? Chance.Range(0, 360) : 0, IsTinted ? Color : null);
        Stamped?.Invoke(at);
        return true;
    }
}

/// <summary>Sprays dots of the tool's colour.</summary>
public class SprayPolishing(string picture) : Stamping(PaintingState.SPRAY, "sfx_apply_varnish", [picture]);

/// <summary>Draws a line of glitter.</summary>
public class StarsNailPolishing(IReadOnlyList<string> pictures) : Stamping(PaintingState.NAIL_POLISH_STARS, "sfx_apply_shine", pictures);

/// <summary>Leaves single large pieces of glitter, far apart.</summary>
public class StarsSpray(IReadOnlyList<string> pictures) : Stamping(PaintingState.SPRAY_STARS, "sfx_apply_shine", pictures);
