/*
 * Builds a SkeletonView from the parsed JSON of one view, replacing each bone, slot and picture
 * name with its index so that playback needs no name lookup. Read fills the bone and slot lists
 * first, because the later steps resolve names against them. Default pictures, animations, moods
 * and companions all draw picture numbers from one growing list, which becomes the view's Wishes.
 * A reader serves for one call of Read, since a second would append to the same lists.
 */
using System.Text.Json;
using static Engine.Skeletons.SkeletonFile;

namespace Engine.Skeletons;

/// <summary>Turns the names in the data files of one view into numbers.</summary>
sealed class SkeletonViewReader(string folder, string name, JsonElement root, JsonElement view)
{
    /// <summary>
    /// A wish's number is its place in this list, so entries are only appended. The first one takes
    /// index 0, which is SkeletonView.Nothing.
    /// </summary>
    readonly List<Wish> wishes = [new("", "", "")];
    readonly Dictionary<string, int> wishNumbers = new() { [""] = SkeletonView.Nothing };
    readonly List<Bone> bones = [];
    readonly List<SkeletonSlot> slots = [];

    public SkeletonView Read(IEnumerable<JsonProperty> animations)
    {
        // BoneAt sees only the bones added so far, so a parent listed after its child throws. This
        // enforces the order that Bone promises; a bone without a parent gets -1.
        foreach (var bone in view.GetProperty("bones").EnumerateArray())
            bones.Add(new(Text(bone, "name")!, Text(bone, "parent") is { } parent ? BoneAt(parent) : -1,
                Point(bone.GetProperty("position")), Number(bone, "rotation")));
        foreach (var slot in view.GetProperty("slots").EnumerateArray())
            slots.Add(new(Text(slot, "name")!, BoneAt(Text(slot, "bone")!), WishFor(Text(slot, "picture")!), HandOf(Text(slot, "name")!),
                Number(slot, "turned")));
        // The initializers run from top to bottom, and that order matters: animations and moods
        // may still add wishes, and Companions must come after them to cover each picture that a
        // leader can show. Wishes is the list itself, not a copy. Pieces are keyed by the picture
        // name that Wish.For produces.
        return new()
        {
            Name = name,
            Bones = [.. bones],
            Slots = [.. slots],
            Orders = [BackToFront, root.TryGetProperty("far_arm_in_front", out var rule) ? FrontOrder(rule) : BackToFront],
            Pieces = Map(view, "pictures", piece => (Point(piece.GetProperty("pivot")), Point(piece.GetProperty("size"))))
                .ToDictionary(piece => piece.Key,
                    piece => new SkeletonPiece($"{folder}/parts/{name}/{piece.Key}", piece.Value.Item1, piece.Value.Item2)),
            Animations = animations.ToDictionary(animation => animation.Name, ReadAnimation),
            Moods = Map(root, "moods", ReadMood),
            Companions = [.. view.GetProperty("slots").EnumerateArray().Where(slot => Text(slot, "like") != null).Select(ReadCompanion)],
            Wishes = wishes,
        };
    }

    /// <summary>
    /// Slots are listed in the data from back to front, so their own numbers already form the usual
    /// order.
    /// </summary>
    int[] BackToFront => [.. Enumerable.Range(0, slots.Count)];

    int BoneAt(string bone) => bones.FindIndex(other => other.Name == bone) is >= 0 and var at ? at : throw Unknown("bone", bone);

    int SlotAt(string slot) => slots.FindIndex(other => other.Name == slot) is >= 0 and var at ? at : throw Unknown("slot", slot);

    InvalidDataException Unknown(string what, string wrong) => new($"{folder}, view {name}: there is no {what} \"{wrong}\".");

    /// <summary>
    /// Returns the number of a picture, adding it on first use. Equal texts share one number.
    /// </summary>
    int WishFor(string picture)
    {
        if (wishNumbers.TryGetValue(picture, out var number)) return number;
        wishes.Add(Wish.Read(picture));
        return wishNumbers[picture] = wishes.Count - 1;
    }

    /// <summary>
    /// Whether a slot holds things, see <see cref="SkeletonSlot"/>. Seen from the front, the far hand is a mirror image of the near one.
    /// </summary>
    int HandOf(string slot) => !slot.StartsWith("prop_") ? 0 : name == "front" && slot == "prop_far" ? -1 : 1;

    /// <summary>
    /// The order of the slots with an arm in front of the body that usually lies behind it. Slots that are in front anyway stay.
    /// </summary>
    int[] FrontOrder(JsonElement rule)
    {
        // With six slots, "after" naming slot 3 and the rule listing 1 and 4, only 1 is lifted,
        // and the result is 0, 2, 3, 1, 4, 5. Lifted slots keep the order in which the rule lists
        // them.
        var last = SlotAt(rule.GetProperty("after").GetString()!);
        var lifted = rule.GetProperty("slots").EnumerateArray().Select(slot => SlotAt(slot.GetString()!))
            .Where(slot => slot < last).ToList();
        return [.. Enumerable.Range(0, last + 1).Except(lifted), .. lifted, .. Enumerable.Range(last + 1, slots.Count - last - 1)];
    }

    /// <summary>Reads a face. Lids that are closed or smile cover the whole eye, so nothing of it may shine through.</summary>
    Mood ReadMood(JsonElement mood)
    {
        // The mouth goes first because Mood promises it there. Without "lids" it is the only slot
        // that the mood changes.
        List<KeyValuePair<int, int>> faces = [new(SlotAt("mouth"), WishFor(Text(mood, "mouth")!))];
        if (Text(mood, "lids") is { } lids)
            faces.AddRange([new(SlotAt("lids"), WishFor(lids)), new(SlotAt("eyes"), SkeletonView.Nothing),
                new(SlotAt("iris"), SkeletonView.Nothing)]);
        float turn = Number(mood, "brow_turn"), height = Number(mood, "brow_height");
        // The brows turn in opposite directions to stay symmetrical: a brow_turn of 10 gives 10
        // for the near one and -10 for the far one. Both move by the same height.
        return new([.. faces], [Brow("brow_near", turn, height), Brow("brow_far", -turn, height)]);
    }

    /// <summary>Reads a companion slot. All wishes of its leader must be known by then.</summary>
    Companion ReadCompanion(JsonElement slot)
    {
        var (own, leader) = (Text(slot, "picture")!, SlotAt(Text(slot, "like")!));
        var part = wishes[slots[leader].Picture].Part;
        return new(SlotAt(Text(slot, "name")!), leader,
            [.. wishes.ToArray().Select(wish => wish.Part == part ? WishFor(own + wish.After) : SkeletonView.Nothing)]);
    }

    KeyValuePair<int, BoneMove> Brow(string bone, float turn, float height) =>
        new(BoneAt(bone), new() { Turn = turn, Move = new(0, height), Scale = Vector2.One });

    Animation ReadAnimation(JsonProperty entry)
    {
        var data = entry.Value;
        // Moments are sorted by time because Track walks through them with an index that stops at
        // the first one not yet due. A null picture in a slot's keys becomes -1, which is no
        // wish's number. The steps of Order are indices into the view's Orders.
        return new()
        {
            Name = entry.Name,
            Duration = Number(data, "duration"),
            Loops = data.GetProperty("loop").GetBoolean(),
            GroundSpeed = Number(data, "speed") / 100,
            Grip = Text(data, "grip"),
            Needs = Map(data, "needs", need => need.GetString()!),
            Moments = data.TryGetProperty("events", out var events)
                ? [.. events.EnumerateArray().Select(e => new Moment(Text(e, "name")!, Number(e, "time"))).OrderBy(e => e.Time)]
                : [],
            Bones = [.. data.GetProperty("bones").EnumerateObject().SelectMany(bone => ReadBone(BoneAt(bone.Name), bone.Value))],
            Slots = data.TryGetProperty("slots", out var changes)
                ? [.. changes.EnumerateObject().Select(slot =>
                    ReadSteps(SlotAt(slot.Name), slot.Value, value => value.GetString() is { } picture ? WishFor(picture) : -1))]
                : [],
            Order = data.TryGetProperty("far_arm_in_front", out var order)
                ? ReadSteps(0, order, value => value.GetBoolean() ? 1 : 0) : null,
        };
    }

    static IEnumerable<BoneKeys> ReadBone(int bone, JsonElement channels)
    {
        foreach (var channel in channels.EnumerateObject())
        {
            // Any channel name other than "rotate" and "move" is read as a scale.
            var kind = channel.Name switch { "rotate" => BoneChannel.Turn, "move" => BoneChannel.Move, _ => BoneChannel.Scale };
            var keys = channel.Value.EnumerateArray().ToList();
            // Each key is an array with the time first. A turn has one value after it, kept in X
            // with Y at 0; the other kinds need two.
            yield return new(bone, kind, [.. keys.Select(key => key[0].GetSingle())],
                [.. keys.Select(key => new Vector2(key[1].GetSingle(), kind == BoneChannel.Turn ? 0 : key[2].GetSingle()))]);
        }
    }

    static StepKeys ReadSteps(int target, JsonElement keys, Func<JsonElement, int> read) =>
        new(target, [.. keys.EnumerateArray().Select(key => key[0].GetSingle())], [.. keys.EnumerateArray().Select(key => read(key[1]))]);

    /// <summary>
    /// Gives null both for a missing property and for a JSON null, so callers that use "!" rely on
    /// the property being there.
    /// </summary>
    static string? Text(JsonElement from, string property) => from.TryGetProperty(property, out var text) ? text.GetString() : null;
}
