using System.Collections.Concurrent;

namespace Engine.Skeletons;

/// <summary>Where and how a hand holds things: a place in its own space, and an angle.</summary>
readonly record struct Grip(Vector2 Position, float Turn);

/// <summary>Names that one part takes while another part is worn, such as flatter hair below a hat.</summary>
sealed record Substitute(string While, string Part, IReadOnlyDictionary<string, string> Names);

/// <summary>
/// All data that skeletons of one kind share. It is read once from <c>skeleton.json</c> and <c>animations.json</c> in a folder below
/// assets/art; the pictures lie beside them in <c>parts/VIEW/</c>.
/// </summary>
public sealed class SkeletonData
{
    [Kept("It only holds what is on the disk.")]
    static readonly ConcurrentDictionary<string, Lazy<SkeletonData>> known = [];

    internal SkeletonData(IReadOnlyDictionary<string, SkeletonView> views, IReadOnlyDictionary<string, Grip> grips,
        IReadOnlyList<Substitute> substitutes) =>
        (ViewsByName, Grips, Substitutes) = (views, grips, substitutes);

    internal IReadOnlyDictionary<string, SkeletonView> ViewsByName { get; }
    internal IReadOnlyDictionary<string, Grip> Grips { get; }
    internal IReadOnlyList<Substitute> Substitutes { get; }

    /// <summary>The clothes and looks of a new skeleton, by part.</summary>
    public required IReadOnlyDictionary<string, string> DefaultSkin { get; init; }

    /// <summary>Marked places such as a seat, in pixels of the art from the skeleton's own place, y downwards.</summary>
    public required IReadOnlyDictionary<string, Vector2> Points { get; init; }

    /// <summary>Names that have something in common, such as all "long_hair", as the art's script has found out.</summary>
    public required IReadOnlyDictionary<string, string[]> Groups { get; init; }

    readonly ConcurrentDictionary<string, IReadOnlyList<string>> names = [];

    public IEnumerable<string> Views => ViewsByName.Keys;

    /// <summary>Loads the data once for each folder. Any thread may call it, to have the data ready before it is needed.</summary>
    public static SkeletonData Load(string folder) => known.GetOrAdd(folder, name => new(() => SkeletonFile.Read(name))).Value;

    /// <summary>The animation in this view, or in another one if it exists only there.</summary>
    public Animation Find(string animation, string view)
    {
        if (ViewsByName[view].Animations.TryGetValue(animation, out var found)) return found;
        foreach (var other in ViewsByName.Values)
            if (other.Animations.TryGetValue(animation, out found)) return found;
        throw new ArgumentException($"No view has an animation \"{animation}\".");
    }

    /// <summary>All names that can be worn as this part, in alphabetical order.</summary>
    public IReadOnlyList<string> Names(string part) => names.GetOrAdd(part, _ =>
        [.. ViewsByName.Values.SelectMany(view => view.Pieces.Keys).Where(piece => piece.StartsWith(part + "/"))
            .Select(piece => piece[(part.Length + 1)..].Split('.')[0]).Distinct().Order(StringComparer.Ordinal)]);

    public IEnumerable<Animation> AnimationsOf(string view) => ViewsByName[view].Animations.Values;

    public bool Has(string animation, string view) => ViewsByName[view].Animations.ContainsKey(animation);
}
