namespace Common.Kit.Painting;

/// <summary>
/// Lets the child paint on a part of a doll, such as lips, brows, hair or a dress. The paint is shown in the doll's slot, in its usual
/// place between the others, and moves with the doll. Touches of it reach the painting controller.
/// </summary>
public static class WornPart
{
    /// <summary>Prepares a slot of the doll for free strokes.</summary>
    /// <param name="density">The <see cref="PaintingTexture.Density"/> of the paint. Lips that are seen from near need 2 to 4.</param>
    public static PaintingTexture Paint(Skeleton doll, string slot, float density = 2)
    {
        var (picture, _) = doll.Shown(slot) ?? throw new ArgumentException($"The doll shows nothing in \"{slot}\" to paint on.");
        var texture = Add(doll, slot, picture, density);
        texture.CreateNewTexture(picture);
        return texture;
    }

    /// <summary>
    /// Puts another look of a part on the doll, such as a lipstick or a dye, which comes out only where the child paints. Call it again for
    /// the next colour, and <see cref="Finish"/> at the end.
    /// </summary>
    /// <param name="slots">The slots that show the part. Hair has several.</param>
    public static PaintingTexture[] Uncover(Skeleton doll, string part, string next, IReadOnlyList<string> slots, float density = 2) =>
        Uncover(doll, () => doll.Wear(part, next), slots, density);

    /// <param name="change">Gives the doll the look that comes out.</param>
    public static PaintingTexture[] Uncover(Skeleton doll, Action change, IReadOnlyList<string> slots, float density = 2)
    {
        var before = slots.Select(doll.Shown).ToArray();
        change();
        foreach (var slot in slots) doll.ClearSlot(slot);
        var painted = new List<PaintingTexture>();
        for (var i = 0; i < slots.Count; i++)
        {
            var old = doll.Node.Find(NameOf(slots[i]));
            if (doll.Shown(slots[i]) is var (picture, place))
            {
                var texture = Add(doll, slots[i], picture, density);
                var offset = before[i] is var (_, was) && Matrix3x2.Invert(place, out var toNew)
                    ? Vector2.Transform(was.Translation, toNew)
                    : default;
                texture.SetColorMas(picture, before[i]?.Picture, offset);
                painted.Add(texture);
            }
            old?.Destroy();
        }
        return [.. painted];
    }

    /// <summary>Makes the paint in a slot count only where nothing that the doll wears lies above it, such as her fringe.</summary>
    public static void CountOnlySeen(Skeleton doll, string slot, PaintingTexture paint)
    {
        var above = doll.Slots.Select(one => one.Slot).SkipWhile(one => one != slot).Skip(1);
        if (doll.Shown(slot) is var (_, place))
            paint.Surface.CountOnlySeen(place, above.Select(doll.Shown).OfType<(Picture, Matrix3x2)>());
    }

    /// <summary>Removes the paint, so that the slots show what the doll wears.</summary>
    public static void Finish(Skeleton doll, params IEnumerable<string> slots)
    {
        foreach (var slot in slots)
        {
            doll.ClearSlot(slot);
            doll.Node.Find(NameOf(slot))?.Destroy();
        }
    }

    static string NameOf(string slot) => "Painted " + slot;

    static PaintingTexture Add(Skeleton doll, string slot, Picture picture, float density)
    {
        var part = doll.Node.Add(NameOf(slot));
        part.Add(new BoneFollower(doll, slot));
        part.Add(new BoxCollider(picture.Size.X / 100, picture.Size.Y / 100) { IsTrigger = true });
        APaintProcessController.MakeWorkSpace(part);
        return part.Add(new PaintingTexture { Density = density, Shower = painted => doll.Replace(slot, painted) });
    }
}
