using Game.MiniGames.IceCream.Classic;
using Game.MiniGames.IceCream.Creamy;
using Game.MiniGames.IceCream.FrozenJuice;
using Game.MiniGames.IceCream.ShavedIce;
using Game.MiniGames.IceCream.Sorbet;

namespace Game.MiniGames.IceCream;

/// <summary>One way to make ice cream. Each recipe has a folder of its own, and puts everything on stage that the child needs.</summary>
/// <param name="name">The name of the recipe's card, its room and its folder of pictures, such as "shaved-ice".</param>
abstract class IceCreamRecipe(string name)
{
    /// <summary>All recipes, in the order of their cards.</summary>
    public static IReadOnlyList<IceCreamRecipe> All { get; } =
        [new CreamyRecipe(), new SorbetRecipe(), new ShavedIceRecipe(), new ClassicRecipe(), new FrozenJuiceRecipe()];

    public string Name => name;

    /// <summary>Puts the recipe's things on stage.</summary>
    /// <returns>The missions, in the order of play. The last one is an <see cref="IceCreamFinishMission"/>.</returns>
    public abstract MissionBase[] Prepare(RecipeStage stage);
}
