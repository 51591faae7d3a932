namespace Game.Kit.Painting;

/// <summary>
/// Tools that leave picture after picture while the finger moves. They differ in their pictures, in how far these are apart, and in how
/// many one stroke has.
/// </summary>
/// <param name="pictures">By the number of the brush; a spray has one for all its colours.</param>
public abstract class Stamping(PaintingState type, string? sound, IReadOnlyList<string> pictures) : APaintProcess(type, sound)
{
    int counter;
    Vector2 lastPosition;
    bool isFirst;

    /// <summary>In units; 0: one each frame.</summary>
    public float Step { get; init; }

    /// <summary>Each lies another way round.</summary>
    public bool Turns { get; init; } = true;

    /// <summary>Of the pictures, at the tool's usual size.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>The pictures take the tool's colour.</summary>
    public bool IsTinted { get; init; }

    /// <summary>One was pressed on; its place in the world.</summary>
    public event Action<Vector2>? Stamped;

    protected override void Begin(Vector2 tip) => (counter, lastPosition, isFirst) = (0, tip, true);

    /// <summary>A fast finger leaves as many as a slow one.</summary>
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

/// <summary>A can that sprays dots of its colour.</summary>
public class SprayPolishing(string picture) : Stamping(PaintingState.SPRAY, "sfx_apply_varnish", [picture]);

/// <summary>A line of glitter.</summary>
public class StarsNailPolishing(IReadOnlyList<string> pictures) : Stamping(PaintingState.NAIL_POLISH_STARS, "sfx_apply_shine", pictures);

/// <summary>Single large pieces of glitter, far apart.</summary>
public class StarsSpray(IReadOnlyList<string> pictures) : Stamping(PaintingState.SPRAY_STARS, "sfx_apply_shine", pictures);

/// <summary>Small stickers, one each frame, without a sound or an end.</summary>
public class StickersNailPolishing(IReadOnlyList<string> pictures) : Stamping(PaintingState.NAIL_POLISH_STICKERS, null, pictures);
