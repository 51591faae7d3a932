using Game.MiniGames.Salon.Barber.Hair;

namespace Game.MiniGames.Salon.Barber.Tools;

/// <summary>
/// Dyes the hair wherever the tip of the brush passes, in any of the colours. When nearly all hair has one, the rest takes the nearest
/// colour. The child can still lay other colours over it: the process is done when the brush rests, for longer if a strand is still white.
/// </summary>
sealed class DyeProcessModel(Guest guest, Sponge brush) : FillProcess(1)
{
    const float Radius = 40, Density = 2, FinishShare = 0.85f;

    /// <summary>
    /// The seconds in which a child that has dyed everything finds the next colour, and those in which it finds a strand that is still
    /// white.
    /// </summary>
    const float RestSeconds = 3, SearchSeconds = 8;

    /// <summary>The share of the hair that may be white before the child would mind.</summary>
    const float Overlooked = 0.03f;

    /// <summary>The progress when all hair has a colour, but the child may still go on.</summary>
    const float Covered = 0.99f;
    const int WayPoints = 6;
    const string Sound = "sfx_apply_hair_dye";

    readonly HashSet<int> dyed = [];

    /// <summary>The cells that count, and all in which hair is seen.</summary>
    HashSet<int> hair = [], seen = [];
    HairDye? plain;
    PaintingTexture[] surfaces = [];
    Vector2? before;
    int colour = HairDye.Bleached;
    float rested;

    /// <summary>The dye that the child has made.</summary>
    public HairDye Result { get; } = new() { Density = Density };

    int[] White => [.. seen.Where(cell => Result[cell] == HairDye.Bleached).Order()];

    bool HasWhiteStrand => White.Length > Overlooked * seen.Count;

    /// <summary>Changes the colour of the brush.</summary>
    public void Choose(int dye)
    {
        (colour, rested) = (dye, 0);
        var (next, last) = (new HairDye(dye) { Density = Density }, plain);
        surfaces = WornPart.Uncover(guest.Doll, () => next.Show(guest.Doll), HairShape.Slots, Density);
        last?.Dispose();
        plain = next;
        foreach (var surface in surfaces)
            // Never finished by itself, because this colour needn't cover the others.
            (surface.Radius, surface.FinishShare) = (Radius, float.PositiveInfinity);
    }

    /// <summary>Shows a way over the hair that is still white.</summary>
    public override void StartHint(DefaultHintService hints, Node? at) => hints.StartPathHint(() =>
    {
        if (Percent >= Covered && !HasWhiteStrand) return [];
        var white = Percent >= Covered ? White : [.. hair.Except(dyed).Order()];
        if (white.Length == 0) white = [.. hair];
        var apart = Math.Max(1, white.Length / WayPoints);
        return [.. white.Where((_, i) => i % apart == 0).Select(cell => guest.Doll.BoneToWorld("head", HairDye.Places[cell]) - brush.Grip)];
    }, 2);

    protected override void Listen(bool listen)
    {
        if (!listen)
        {
            Rest();
            return;
        }
        (hair, seen) = (Cells(isWhole: false), Cells(isWhole: true));
    }

    HashSet<int> Cells(bool isWhole)
    {
        var places = HairShape.Where(guest.Doll, HairDye.Places, isWhole).ToHashSet();
        return [.. Enumerable.Range(0, HairDye.Places.Count).Where(cell => places.Contains(HairDye.Places[cell]))];
    }

    protected override void OnUpdate()
    {
        if (hair.Count == 0 || colour == HairDye.Bleached) return;
        if (brush.IsHeld) Paint(brush.Node.WorldPosition);
        else Rest();
        rested = Pointer.IsDown ? 0 : rested + Time.Delta; // it may also look through the colours
        if (Percent < Covered || rested < RestSeconds || (rested < SearchSeconds && HasWhiteStrand)) return;
        DyeRest();
        GoOn(1);
    }

    void Paint(Vector2 tip)
    {
        if (before == null) Begin();
        foreach (var surface in surfaces) surface.ChangeTextureForPainting(tip);
        var from = before ?? tip;
        before = tip;
        if (!Remember(guest.ToHead(from), guest.ToHead(tip))) return;
        AudioController.PlayUnlessPlaying(Sound, loop: true);
        GoOn(MathF.Min(Covered, dyed.Count / (hair.Count * FinishShare)) - Percent);
    }

    /// <summary>
    /// Notes the colour of the hair on the brush's way. What lies behind the face takes none, or other views would show a blot.
    /// </summary>
    /// <returns>Whether some hair was under the brush.</returns>
    bool Remember(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var touches = false;
        for (var cell = 0; cell < HairDye.Places.Count; cell++)
        {
            var place = HairDye.Places[cell];
            var share = way == default ? 0 : Math.Clamp(Vector2.Dot(place - from, way) / way.LengthSquared(), 0, 1);
            if (Vector2.Distance(place, from + way * share) > Radius) continue;
            if (!seen.Contains(cell)) continue;
            Result[cell] = colour;
            if (!hair.Contains(cell)) continue;
            dyed.Add(cell);
            touches = true;
        }
        return touches;
    }

    /// <summary>Gives all other hair the nearest colour, even where it can't be seen from here.</summary>
    void DyeRest()
    {
        var known = Enumerable.Range(0, HairDye.Places.Count).Where(cell => Result[cell] != HairDye.Bleached).ToArray();
        var colours = known.ToDictionary(cell => cell, cell => Result[cell]);
        for (var cell = 0; cell < HairDye.Places.Count; cell++)
        {
            if (colours.ContainsKey(cell)) continue;
            var place = HairDye.Places[cell];
            Result[cell] = colours[known.MinBy(other => Vector2.DistanceSquared(place, HairDye.Places[other]))];
        }
    }

    void Rest()
    {
        if (before == null) return;
        before = null;
        foreach (var surface in surfaces) surface.EndStroke();
        AudioController.StopSound(Sound, StreamGroup.FX);
        LetGo();
    }

    /// <summary>Shows the whole result on the doll's hair.</summary>
    public void Finish()
    {
        Result.Show(guest.Doll);
        plain?.Dispose();
        WornPart.Finish(guest.Doll, HairShape.Slots);
    }
}
