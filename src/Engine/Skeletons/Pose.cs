namespace Engine.Skeletons;

/// <summary>The present places of a skeleton's bones, and the pictures that hang on them.</summary>
sealed class Pose
{
    /// <summary>
    /// Where a bone is in the skeleton's space. Children inherit its rotation and place; its scale only moves their joints.
    /// </summary>
    public struct BonePlace
    {
        public Vector2 Position, Scale;
        public float Turn, Cos, Sin;

        /// <summary>The matrix from the bone's own space into the skeleton's.</summary>
        public readonly Matrix3x2 Place => new(Cos * Scale.X, Sin * Scale.X, -Sin * Scale.Y, Cos * Scale.Y, Position.X, Position.Y);
    }

    /// <summary>A picture to draw, and the matrix from its upper left corner into the skeleton's space.</summary>
    public readonly record struct Part(Picture Picture, Vector2 Size, Matrix3x2 Place, float Scale, string Slot);

    BoneMove[] moves = [];
    int[] wishes = [];
    Part[] drawn = [];
    int count;

    public BonePlace[] Bones { get; private set; } = [];
    public ReadOnlySpan<Part> Drawn => drawn.AsSpan(0, count);

    /// <summary>The area of all pictures, in pixels of the art, y downwards.</summary>
    public Box Bounds { get; private set; }

    public void Update(SkeletonView view, SkeletonData data, Playback playback, string mood, Wardrobe.Fitted[] pictures,
        Dictionary<string, Attachment> attachments)
    {
        if (Bones.Length != view.Bones.Length) (Bones, moves) = (new BonePlace[view.Bones.Length], new BoneMove[view.Bones.Length]);
        if (wishes.Length != view.Slots.Length) (wishes, drawn) = (new int[view.Slots.Length], new Part[view.Slots.Length]);
        var order = 0;
        var grip = "fist";
        Array.Fill(moves, BoneMove.None);
        for (var i = 0; i < wishes.Length; i++) wishes[i] = view.Slots[i].Picture;
        var face = mood == "" ? null : view.Moods[mood];
        foreach (var (slot, wish) in face?.Slots ?? []) wishes[slot] = wish;
        playback.Pose(view, moves);
        playback.Dress(view, wishes, ref order, ref grip);
        if (face != null) Feel(face);
        foreach (var one in view.Companions) wishes[one.Slot] = one.Wishes[wishes[one.Leader]];
        PlaceBones(view.Bones);
        Hang(view, view.Orders[order], pictures, attachments, data.Grips.GetValueOrDefault(grip));
    }

    /// <summary>
    /// Applies a mood's brows, and keeps eyes from blinking that it has closed. An animation that moves the mouth makes the whole face.
    /// </summary>
    void Feel(Mood mood)
    {
        if (wishes[mood.Slots[0].Key] != mood.Slots[0].Value) return;
        foreach (var (slot, wish) in mood.Slots) wishes[slot] = wish;
        foreach (var (bone, move) in mood.Bones)
        {
            moves[bone].Turn += move.Turn;
            moves[bone].Move += move.Move;
        }
    }

    void PlaceBones(Bone[] bones)
    {
        for (var i = 0; i < bones.Length; i++)
        {
            var bone = bones[i];
            ref readonly var move = ref moves[i];
            ref var place = ref Bones[i];
            place.Position = bone.Position + move.Move;
            place.Turn = bone.Turn + move.Turn;
            place.Scale = move.Scale;
            if (bone.Parent >= 0)
            {
                ref readonly var parent = ref Bones[bone.Parent];
                place.Position = Vector2.Transform(place.Position, parent.Place);
                place.Turn += parent.Turn;
            }
            (place.Sin, place.Cos) = MathF.SinCos(place.Turn * (MathF.PI / 180));
        }
    }

    void Hang(SkeletonView view, int[] order, Wardrobe.Fitted[] pictures, Dictionary<string, Attachment> attachments, Grip grip)
    {
        count = 0;
        Vector2 min = new(float.PositiveInfinity), max = new(float.NegativeInfinity);
        foreach (var i in order)
        {
            var slot = view.Slots[i];
            if (slot.Turned > 0
                && MathF.Abs(MathF.IEEERemainder(view.Bones[slot.Bone].Turn + moves[slot.Bone].Turn, 360)) <= slot.Turned) continue;
            ref readonly var bone = ref Bones[slot.Bone];
            Part part;
            if (attachments.Count > 0 && attachments.TryGetValue(slot.Name, out var attachment))
            {
                if (attachment.Picture is not { } picture) continue;
                part = new(picture, picture.Size, PlaceOf(attachment, picture, bone, slot.Hand, grip), attachment.Scale, slot.Name);
            }
            else
            {
                ref readonly var fitted = ref pictures[wishes[i]];
                if (fitted.Picture == null) continue;
                part = new(fitted.Picture, fitted.Size, Matrix3x2.CreateTranslation(-fitted.Pivot) * bone.Place, 1, slot.Name);
            }
            drawn[count++] = part;
            var box = new Box(Vector2.Zero, part.Size).Transform(part.Place);
            (min, max) = (Vector2.Min(min, box.Min), Vector2.Max(max, box.Max));
        }
        Bounds = new(min, max);
    }

    /// <summary>The place of a thing that was put into a slot. An upright thing follows its holder without turning.</summary>
    static Matrix3x2 PlaceOf(Attachment thing, Picture picture, in BonePlace bone, int hand, Grip grip)
    {
        var own = Matrix3x2.CreateTranslation(-picture.Pivot) * Matrix3x2.CreateScale(thing.Scale) * Turn(thing.Turn)
            * Matrix3x2.CreateTranslation(thing.Offset);
        var holder = bone.Place;
        if (hand != 0) holder = Turn(grip.Turn) * Matrix3x2.CreateTranslation(grip.Position) * Matrix3x2.CreateScale(hand, 1) * holder;
        return own * (thing.Upright ? Matrix3x2.CreateTranslation(holder.Translation) : holder);
    }

    static Matrix3x2 Turn(float degrees) => Matrix3x2.CreateRotation(degrees * (MathF.PI / 180));
}
