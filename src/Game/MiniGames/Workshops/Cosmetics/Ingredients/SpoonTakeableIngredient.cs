namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>An ingredient that the spoon takes out of its pack.</summary>
/// <param name="picture">The picture of the pack. Its notes need the point "take".</param>
/// <param name="load">The picture on the spoon.</param>
/// <param name="color">The colour of its splash and of its spot in the bowl.</param>
class SpoonTakeableIngredient(CosmeticIngredientType type, string picture, string load, Color color, string pickSound)
    : CosmeticIngredient(type)
{
    Particles splash = null!;

    public Color Color { get; protected set; } = color;

    protected string LoadPicture { get; set; } = load;

    public static SpoonTakeableIngredient CoconutButter() =>
        new(CosmeticIngredientType.CoconutButter, "coconut", "load-butter", Color.Hex("#FFFFFF"), "cosmetics-pick-butter");

    public static SpoonTakeableIngredient MineralPowder() =>
        new(CosmeticIngredientType.MineralPowder, "minerals", "load-minerals", Color.Hex("#F7C9A6"), "cosmetics-pick-powder");

    protected override void Build()
    {
        art.Put(Node, picture);
        splash = Node.Add("Splash", art.Point(picture, "take")).Add(new Particles(CosmeticsEffects.Splash, 5) { StartsByItself = false });
    }

    public Task PickIngredientBySpoon(MixingTool spoon)
    {
        spoon.Load.Picture = Picture.Load(art[LoadPicture]);
        return spoon.PickFrom(Node.PointToWorld(art.Point(picture, "take")), () =>
        {
            AudioController.PlaySound(pickSound);
            splash.Tint = Color;
            splash.Play();
        });
    }
}
