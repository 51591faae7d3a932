/*
 * Has the child make one cosmetic, then compares the finished thing with what was chosen on the
 * way. Play picks the cosmetic, hands eye shadow to Paint for the colouring, and leaves the other
 * steps to PlayAlong. The checks of form, picture and colour read child.Chosen, so they come after
 * the playing.
 */
using Game.MiniGames.Workshops.Cosmetics;
using Game.MiniGames.Workshops.Cosmetics.Made;

namespace Walks.Workshops;

/// <summary>One of four cosmetics, from the empty bowl to the thing that the child chose and coloured.</summary>
sealed class Cosmetics : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_4;
    public override CabinetType Entry => CabinetType.COSMETIC_CREATION;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        var data = CosmeticTypeData.All[child.Pick(CosmeticTypeData.All.Count)];
        child.Tap(data.Card);
        // Paint plays along by itself up to the colouring, so it has to come before the PlayAlong
        // that does the rest.
        if (data.Type == CosmeticsType.EyeShadow) Paint(child);
        child.PlayAlong();
        var made = child.Find(data.Type.ToString()).Require<CosmeticStuff>();
        child.Expect(made.Form == child.Chosen[PanelOf(data.Type)], "it hasn't the chosen form");
        child.Expect(child.Sees(made.Node).Any(picture => picture.EndsWith($"-front-{made.Form}", StringComparison.Ordinal)),
            "its form can't be seen");
        // A recipe with essential oil takes its colour from the chosen extract, any other from the
        // chosen clay.
        var mixed = data.Recipe.Contains(CosmeticIngredientType.EssentialOil)
            ? EssenceExtractData.All[child.Chosen["extract"]].ColorOfBowlMixture
            : ClayColorData.All[child.Chosen["clay"]].ColorOfBowlMixture;
        child.Expect(made.Holds == mixed, $"it hasn't the colour that was mixed: {made.Holds}, not {mixed}");
    }

    static string PanelOf(CosmeticsType type) => type == CosmeticsType.EyeShadow ? "palette" : type.ToString().ToLowerInvariant();

    /// <summary>Waits until the palette can be coloured, and paints some of its pans.</summary>
    static void Paint(Child child)
    {
        var palette = World.Scene!.Root.GetBelow<EyeShadowCosmetics>()!;
        child.PlayAlong(until: () => palette.Shade != null);
        child.Wait(1);
        foreach (var cell in child.Row([.. palette.CellCards.Take(3)])) child.Rub(cell.Node, new(1.2f, 1.1f));
        // Each of the three pans must be more than half done: exactly 0.5 fails.
        child.Expect(palette.CellCards.Take(3).All(cell => cell.Progress > 0.5f), "the finger has painted nothing");
    }
}
