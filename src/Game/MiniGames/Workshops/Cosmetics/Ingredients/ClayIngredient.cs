/*
 * Starts as clay 0 in the dish, on the spoon and in colour, and SetMixtureGraphics switches all
 * three together.
 */
namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>Clay in a dish, in the colour that the child chooses.</summary>
sealed class ClayIngredient()
    : SpoonTakeableIngredient(
        CosmeticIngredientType.Clay, "clay-dish", "load-clay-0", ClayColorData.All[0].ColorOfBowlMixture, "cosmetics-pick-clay")
{
    Sprite clay = null!;
    Particles change = null!;

    protected override void Build()
    {
        base.Build();
        clay = art.Put(Node, "clay-0", art.Point("clay-dish", "clay"), 1);
        change = Node.Add("Change", art.Point("clay-dish", "clay")).Add(new Particles(Effects.Puff, 6) { StartsByItself = false });
    }

    /// <summary>
    /// Takes an index into ClayColorData.All, 0 to 5. Needs Build to have run, which creates the
    /// sprite and the puff that are changed here.
    /// </summary>
    public void SetMixtureGraphics(int id)
    {
        clay.Picture = Picture.Load(art[$"clay-{id}"]);
        LoadPicture = $"load-clay-{id}";
        Color = ClayColorData.All[id].ColorOfBowlMixture;
        change.Tint = Color;
        change.Play();
        clay.Node.DoJelly();
    }
}
