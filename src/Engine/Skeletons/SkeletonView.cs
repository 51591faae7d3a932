namespace Engine.Skeletons;

/// <summary>A bone with its rest pose in its parent's space. Parents come before their children.</summary>
sealed record Bone(string Name, int Parent, Vector2 Position, float Turn);

/// <summary>A place in the drawing order where one picture at a time hangs on a bone.</summary>
/// <param name="Picture">The picture that the slot shows by default, as an index of <see cref="SkeletonView.Wishes"/>.</param>
/// <param name="Hand">1: the slot holds things by a grip; -1: by the mirror image of a grip; 0: it doesn't hold things.</param>
/// <param name="Turned">The slot shows only while its bone is turned by more than this against its parent, in degrees; 0: always.</param>
sealed record SkeletonSlot(string Name, int Bone, int Picture, int Hand, float Turned);

/// <summary>A picture by the part that it belongs to: "hair/*.top" is the top of whichever hair is worn.</summary>
sealed record Wish(string Part, string Before, string After)
{
    public static Wish Read(string text)
    {
        var star = text.IndexOf('*');
        return star < 0 ? new("", text, "") : new(text[..text.IndexOf('/')], text[..star], text[(star + 1)..]);
    }

    public string For(string worn) => Part == "" ? Before : string.Concat(Before, worn, After);
}

/// <summary>A slot that changes as another one does: make-up on lids opens and closes with them.</summary>
/// <param name="Wishes">The companion's picture for each picture of its leader.</param>
sealed record Companion(int Slot, int Leader, int[] Wishes);

/// <summary>A picture file and the joint in it that lies on the bone.</summary>
sealed record SkeletonPiece(string File, Vector2 Pivot, Vector2 Size);

/// <summary>A face for moments in which no animation makes one. The first slot is the mouth.</summary>
sealed record Mood(KeyValuePair<int, int>[] Slots, KeyValuePair<int, BoneMove>[] Bones);

/// <summary>The skeleton as seen from one side: bones, slots and movements differ from view to view.</summary>
sealed class SkeletonView
{
    /// <summary>The index of the wish that shows no picture.</summary>
    public const int Nothing = 0;

    public required string Name { get; init; }
    public required Bone[] Bones { get; init; }
    public required SkeletonSlot[] Slots { get; init; }

    /// <summary>The slots from back to front; the second order holds while an animation asks for it.</summary>
    public required int[][] Orders { get; init; }
    public required Companion[] Companions { get; init; }
    public required IReadOnlyDictionary<string, SkeletonPiece> Pieces { get; init; }
    public required IReadOnlyList<Wish> Wishes { get; init; }
    public required IReadOnlyDictionary<string, Animation> Animations { get; init; }
    public required IReadOnlyDictionary<string, Mood> Moods { get; init; }

    /// <summary>Whether the bone and slot numbers in an animation are those of this view.</summary>
    public bool Owns(Animation animation) => Animations.TryGetValue(animation.Name, out var own) && own == animation;

    public int BoneAt(string name) => Find(Bones, bone => bone.Name == name, "bone", name);

    public int SlotAt(string name) => Find(Slots, slot => slot.Name == name, "slot", name);

    int Find<T>(T[] all, Predicate<T> match, string what, string name) =>
        Array.FindIndex(all, match) is >= 0 and var at ? at : throw new ArgumentException($"The view \"{Name}\" has no {what} \"{name}\".");
}
