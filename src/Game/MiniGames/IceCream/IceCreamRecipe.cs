using Game.Kit.Missions;

namespace Game.MiniGames.IceCream;

/// <summary>
/// One way to make ice cream. Each recipe has a folder of its own. Its class is found by reflection, gets a card, and puts everything on
/// stage that the child needs.
/// </summary>
abstract class IceCreamRecipe
{
    /// <summary>All recipes, in the order of their cards.</summary>
    public static IReadOnlyList<IceCreamRecipe> All { get; } =
    [
        .. typeof(IceCreamRecipe).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(IceCreamRecipe)))
            .Select(type => (IceCreamRecipe)Activator.CreateInstance(type)!).OrderBy(recipe => recipe.Place),
    ];

    /// <summary>The name of the recipe's card, its room and its folder of pictures, such as "shaved-ice".</summary>
    public abstract string Name { get; }

    /// <summary>The place of the card among the others, from 0 to 4.</summary>
    public abstract int Place { get; }

    /// <summary>Puts the recipe's things on stage.</summary>
    /// <returns>The missions, in the order of play. The last one is an <see cref="IceCreamFinishMission"/>.</returns>
    public abstract MissionBase[] Prepare(RecipeStage stage);
}
