using Game.Kit.Missions;

namespace Game.MiniGames.IceCream;

/// <summary>
/// One way to make ice cream. Each recipe is a folder of its own: its class is found by itself, gets its card, and puts everything on stage
/// that the child needs.
/// </summary>
abstract class IceCreamRecipe
{
    /// <summary>In the order of their cards.</summary>
    public static IReadOnlyList<IceCreamRecipe> All { get; } =
    [
        .. typeof(IceCreamRecipe).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(IceCreamRecipe)))
            .Select(type => (IceCreamRecipe)Activator.CreateInstance(type)!).OrderBy(recipe => recipe.Place),
    ];

    /// <summary>Of its card and its folder of pictures: "shaved-ice".</summary>
    public abstract string Name { get; }

    /// <summary>Among the cards, from 0 to 4.</summary>
    public abstract int Place { get; }

    /// <summary>Of the table's front.</summary>
    public abstract Color Counter { get; }

    /// <summary>Puts the recipe's things on stage.</summary>
    /// <returns>Its steps, in the order of play. The win panel follows by itself.</returns>
    public abstract MissionBase[] Prepare(RecipeStage stage);
}
