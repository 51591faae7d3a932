/*
 * Supplies only the talc jar's picture; SprinkledIngredient does the dragging, turning and
 * sprinkling.
 */
namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

sealed class TalcIngredient() : SprinkledIngredient(CosmeticIngredientType.Talc, "talc", "talc", CosmeticsEffects.Talc)
{
    protected override void Fill() => art.Put(Jar, "talc", Foot, 1);
}
