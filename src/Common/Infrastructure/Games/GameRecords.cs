namespace Common.Infrastructure;

/// <summary>The records of all games, found by their attribute. Whatever the house needs to know of a game is asked here.</summary>
public static class GameRecords
{
    static readonly Lazy<GameRecordAttribute[]> all = new(() => [.. AwakeStatic.Programs.SelectMany(program => program.GetTypes())
        .Where(type => type.IsSubclassOf(typeof(Scene))).Select(GameRecordAttribute.Of).OfType<GameRecordAttribute>()]);

    public static IReadOnlyList<GameRecordAttribute> All => all.Value;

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
