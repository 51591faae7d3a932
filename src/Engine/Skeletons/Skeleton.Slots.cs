namespace Engine.Skeletons;

/// <summary>A thing that was put into a slot during the game.</summary>
/// <param name="Offset">The distance from the bone or the grip, in pixels of the art, y downwards.</param>
/// <param name="Turn">Degrees, clockwise.</param>
/// <param name="Upright">Whether the thing stays upright, however the bone turns.</param>
sealed record Attachment(Picture? Picture, Vector2 Offset, float Turn, float Scale, bool Upright);

public sealed partial class Skeleton
{
    /// <summary>
    /// Shows this picture in a slot, whatever is worn or played; null shows nothing. In a slot for held things, the picture's pivot lies in
    /// the grip of the hand.
    /// </summary>
    /// <param name="offset">The distance from the bone or the grip, in pixels of the art, y downwards.</param>
    /// <param name="turn">Degrees, clockwise.</param>
    /// <param name="upright">Whether the picture stays upright, however the bone turns.</param>
    public void SetSlot(string slot, Picture? picture, float scale = 1, Vector2 offset = default, float turn = 0, bool upright = false)
    {
        _ = view.SlotAt(slot);
        attachments[slot] = new(picture, offset, turn, scale, upright);
        poseIsOld = true;
    }

    /// <summary>
    /// Shows this picture in a slot, as large and at the same place as one of the skeleton's own, such as "outfit/outfit_0.torso".
    /// </summary>
    /// <param name="picture">null: the skeleton's own picture itself.</param>
    public void FitSlot(string slot, string piece, Picture? picture = null)
    {
        if (!view.Pieces.TryGetValue(piece, out var template))
            throw new ArgumentException($"The view \"{view.Name}\" has no picture \"{piece}\".");
        picture ??= Picture.Load(template.File);
        var scale = template.Size.X / picture.Size.X;
        SetSlot(slot, picture, scale, picture.Pivot * scale - template.Pivot);
    }

    /// <summary>The names of all own pictures that can be worn in a slot.</summary>
    public IReadOnlyList<string> PiecesFor(string slot)
    {
        var wish = view.Wishes[view.Slots[view.SlotAt(slot)].Picture];
        return [.. view.Pieces.Keys.Where(piece => wish.Part != "" && piece.StartsWith(wish.Before, StringComparison.Ordinal)
            && piece.EndsWith(wish.After, StringComparison.Ordinal))];
    }

    /// <summary>
    /// One of the view's own pictures, such as "eyes/lashes", and the point in it that lies on its bone; null if there is none.
    /// </summary>
    public (Picture Picture, Vector2 Pivot)? Piece(string piece) =>
        view.Pieces.TryGetValue(piece, out var own) ? (Picture.Load(own.File), own.Pivot) : null;

    /// <summary>
    /// All slots from back to front: the bone on which each hangs, the part that it shows, and its picture with "*" for the worn name.
    /// </summary>
    public IEnumerable<(string Slot, string Bone, string Part, string Picture)> Slots => view.Slots.Select(slot =>
    {
        var wish = view.Wishes[slot.Picture];
        return (slot.Name, view.Bones[slot.Bone].Name, wish.Part, wish.Part == "" ? wish.Before : $"{wish.Before}*{wish.After}");
    });

    /// <summary>Removes all things from the slots, which then show again what is worn.</summary>
    public void ClearSlots()
    {
        attachments.Clear();
        poseIsOld = true;
    }

    /// <summary>Removes the thing from a slot, which then shows again what is worn.</summary>
    public void ClearSlot(string slot) => poseIsOld |= attachments.Remove(slot);

    /// <summary>Colours one slot, on top of the whole skeleton's <see cref="Renderer.Tint"/>. White removes the colour.</summary>
    public void TintSlot(string slot, Color tint)
    {
        _ = view.SlotAt(slot);
        if (tint == Color.White) slotTints.Remove(slot);
        else slotTints[slot] = tint;
    }

    /// <summary>The place in the world of a bone, or of a point in its space.</summary>
    /// <param name="offset">The point in the bone's space, in pixels of the art, y downwards.</param>
    public Vector2 BoneToWorld(string bone, Vector2 offset = default)
    {
        UpdatePose();
        return ArtToWorld(Vector2.Transform(offset, pose.Bones[view.BoneAt(bone)].Place));
    }

    /// <summary>
    /// How far a bone leans in the world, in degrees counter-clockwise. A thing that is held upright at 0 turns with the hand by this
    /// angle.
    /// </summary>
    public float BoneAngle(string bone)
    {
        var up = BoneToWorld(bone, new(0, -100)) - BoneToWorld(bone);
        return MathF.Atan2(-up.X, up.Y) * (180 / MathF.PI);
    }

    /// <summary>
    /// The picture that a slot shows now, and the matrix from it into the world: units from the picture's pivot, y upwards. Null: the slot
    /// is empty.
    /// </summary>
    public (Picture Picture, Matrix3x2 ToWorld)? Shown(string slot)
    {
        _ = view.SlotAt(slot);
        UpdatePose();
        foreach (ref readonly var part in pose.Drawn)
            if (part.Slot == slot)
            {
                var size = part.Size / part.Picture.Size;
                var toArt = Matrix3x2.CreateScale(100, -100) * Matrix3x2.CreateTranslation(part.Picture.Pivot)
                    * Matrix3x2.CreateScale(size) * part.Place;
                return (part.Picture, toArt * Matrix3x2.CreateScale(1 / PixelsPerUnit, -1 / PixelsPerUnit) * Node.ToWorld);
            }
        return null;
    }

    /// <summary>Shows another picture exactly in the place of the one that is worn in this slot, pivot on pivot.</summary>
    public void Replace(string slot, Picture picture)
    {
        attachments.Remove(slot);
        (poseIsOld, var number) = (true, view.SlotAt(slot));
        UpdatePose();
        foreach (ref readonly var part in pose.Drawn)
            if (part.Slot == slot && Matrix3x2.Invert(pose.Bones[view.Slots[number].Bone].Place, out var toBone))
            {
                var middle = Vector2.Transform(Vector2.Transform(part.Picture.Pivot * part.Size / part.Picture.Size, part.Place), toBone);
                SetSlot(slot, picture, part.Size.X / part.Picture.Size.X, middle);
                return;
            }
        throw new ArgumentException($"Nothing hangs in the slot \"{slot}\" that could be replaced.");
    }

    /// <summary>The place in the world of a marked point, such as a seat.</summary>
    public Vector2 PointToWorld(string point) =>
        ArtToWorld(Data.Points.TryGetValue(point, out var place) ? place : throw new ArgumentException($"There is no point \"{point}\"."));

    Vector2 ArtToWorld(Vector2 art) => Node.PointToWorld(new Vector2(art.X, -art.Y) / PixelsPerUnit);
}
