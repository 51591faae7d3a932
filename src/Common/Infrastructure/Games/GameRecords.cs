namespace Common.Infrastructure;

/// <summary>The records of all games, found by their attribute. Whatever the house needs to know of a game is asked here.</summary>
public static class GameRecords
{
    static readonly Lazy<GameRecordAttribute[]> all = new(() => Read(AwakeStatic.Programs.SelectMany(program => program.GetTypes())));

    public static IReadOnlyList<GameRecordAttribute> All => all.Value;

    /// <summary>Reads the records on these classes. Two games that are one in players' data are an error.</summary>
    internal static GameRecordAttribute[] Read(IEnumerable<Type> types)
    {
        GameRecordAttribute[] games =
            [.. types.Where(type => type.IsSubclassOf(typeof(Scene))).Select(GameRecordAttribute.Of).OfType<GameRecordAttribute>()];
        foreach (var same in games.GroupBy(game => game.Cabinet).Where(same => same.Count() > 1))
            throw new InvalidOperationException(
                $"The game records of {string.Join(" and ", same.Select(game => game.SceneClass.Name))} have the same place or number, {same.Key}.");
        return games;
    }

    /// <param name="scene">The name of the scene in which the game begins.</param>
    public static GameRecordAttribute Of(string scene) =>
        Array.Find(all.Value, game => SceneList.NameOf(game.SceneClass) == scene)
        ?? throw new ArgumentException($"There is no game \"{scene}\". There are "
            + $"{string.Join(", ", all.Value.Select(game => SceneList.NameOf(game.SceneClass)))}.");

    /// <summary>Returns null for a scene that belongs to no game.</summary>
    public static GameRecordAttribute? Find(Scenes scene) => Array.Find(all.Value, game => game.Has(scene));

    public static GameRecordAttribute? Find(CabinetType cabinet) => Array.Find(all.Value, game => game.Cabinet == cabinet);

    /// <summary>Returns null for a wish that is no game, such as a chair.</summary>
    public static GameRecordAttribute? Find(WishTakerType wish) =>
        wish == WishTakerType.NONE ? null : Array.Find(all.Value, game => game.Wish == wish);
}
