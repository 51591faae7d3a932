using System.Reflection;

namespace Common.Infrastructure;

/// <summary>Registers a game: everything that the house has to know of it, on the class of its first scene.</summary>
/// <param name="cabinet">The place that is entered; it is stored as the place where a doll has been.</param>
/// <param name="wish">The wish of a doll that would like to play this game.</param>
[AttributeUsage(AttributeTargets.Class)]
public sealed class GameRecordAttribute(CabinetType cabinet, WishTakerType wish = WishTakerType.NONE) : Attribute
{
    const int FirstNumber = 200;

    /// <summary>
    /// Registers a new game by a number from 200 on, which stands for it in <see cref="Scenes"/>, <see cref="CabinetType"/> and <see
    /// cref="WishTakerType"/>, so that none of them needs a new member. Players' data store the number, so it never changes.
    /// </summary>
    public GameRecordAttribute(int number) : this((CabinetType)number, (WishTakerType)number) => Scene = (Scenes)number;

    public CabinetType Cabinet => cabinet;
    public WishTakerType Wish => wish;

    /// <summary>The scene in which the game begins.</summary>
    public Scenes Scene { get; private set; }

    public Type SceneClass { get; private set; } = null!;

    /// <summary>Further scenes of the same game.</summary>
    public Scenes[] Parts { get; init; } = [];

    /// <summary>The floor where the way into the game is.</summary>
    public Scenes Floor { get; init; }

    /// <summary>The room in which the game is one of several to choose from.</summary>
    public CabinetType Room { get; init; } = CabinetType.NONE;

    /// <summary>The game's picture for those who can't read, on pins, in wishes and on cards: an icon's name, or a picture's.</summary>
    public string Icon { get; init; } = "";

    /// <summary>The name under which visits appear in the analytics.</summary>
    public string Visits { get; init; } = "";

    public string Picture => Icon.Contains('/') ? Icon : "icons/" + Icon;

    /// <summary>Returns null for a scene that begins no game of its own.</summary>
    internal static GameRecordAttribute? Of(Type scene)
    {
        if (scene.GetCustomAttribute<GameRecordAttribute>() is not { } game) return null;
        game.SceneClass = scene;
        if (game.Scene == Scenes.None) game.Scene = Enum.Parse<Scenes>(SceneList.NameOf(scene));
        else if ((int)game.Scene < FirstNumber)
            throw new InvalidOperationException($"The game record of {scene.Name} has the number {(int)game.Scene}. New games have one from {FirstNumber} on.");
        (string Name, bool IsMissing)[] fields =
            [(nameof(Floor), game.Floor == Scenes.None), (nameof(Icon), game.Icon == ""), (nameof(Visits), game.Visits == "")];
        string[] missing = [.. fields.Where(field => field.IsMissing).Select(field => field.Name)];
        return missing.Length == 0 ? game
            : throw new InvalidOperationException($"The game record of {scene.Name} lacks {string.Join(" and ", missing)}.");
    }

    public bool Has(Scenes scene) => scene == Scene || Parts.Contains(scene);
}
