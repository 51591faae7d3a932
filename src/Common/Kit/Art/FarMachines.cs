namespace Common.Kit.Art;

/// <summary>Draws the game room's machines at the far wall of a stage, with lamps that go on and off.</summary>
public static class FarMachines
{
    const float Dim = 0.15f, Pace = 0.45f;

    /// <param name="floor">The upper edge of the floor, in pixels of the stage.</param>
    /// <param name="veil">The colour that tints the machines, as the light of the stage does.</param>
    /// <param name="machines">The machines and their places, in pixels of the stage.</param>
    public static void AddTo(Node parent, float floor, float scale, Color veil, int order,
        params ReadOnlySpan<(string Name, float X)> machines)
    {
        foreach (var (name, x) in machines)
        {
            var picture = "floor2/" + name;
            var machine = parent.Add("Machine", StageArt.At(x, floor));
            machine.Scale = new(scale);
            var foot = ArtPoints.One(picture, "foot");
            Add(picture);
            Add(picture + "-screen-1", "screen");
            Add(picture + "-wheel", "wheel");
            Add(picture + "-lights")?.FadeTo(Dim, Pace + MathF.Abs(x) % 0.3f).From(1).BackAndForth();

            Sprite? Add(string part, string? at = null)
            {
                if (!Picture.Exists(part)) return null;
                var pivot = foot - (at == null ? default : ArtPoints.One(picture, at) - (ArtPoints.Anchor(part) ?? default));
                return machine.Add(part).Add(new Sprite(part, order) { Pivot = pivot, Veil = veil });
            }
        }
    }
}
