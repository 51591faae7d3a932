using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>
/// The base of the steps in which one ingredient comes, goes into the bowl and leaves. The recipe at the left edge shows which one, and
/// ticks it off.
/// </summary>
abstract class IngredientAddState(CosmeticsStage stage, CosmeticIngredientType type, CosmeticAnalyticsStep step) : GuidedMission
{
    protected override Enum AnalyticsStep => step;

    protected CosmeticsStage Stage => stage;
    protected BowlCosmetics Bowl => stage.Bowl;

    protected async Task<T> Show<T>() where T : CosmeticIngredient
    {
        UI!.SetIngredientAsCurrentHandled(type);
        var camera = stage.Camera.ShowIngredientCameraAnimate();
        var shown = await stage.Ingredients.ShowIngredient<T>(type);
        await camera;
        return shown;
    }

    protected Task Hide(CosmeticIngredient ingredient)
    {
        UI!.SetIngredientAsPassed(type);
        return Task.WhenAll(stage.Ingredients.HideIngredient(ingredient), stage.Camera.ShowIngredientCameraAnimate());
    }

    /// <summary>Lets the child bring a tool from its pack to the bowl. Who takes hold of the pack means the tool.</summary>
    protected async Task BringFrom(CosmeticIngredient pack, DragToZone tool, Vector2 grip = default)
    {
        var taking = tool.Node.Add(new ComesToFinger(pack.Covers));
        await Drag(tool, Bowl.DragZone, grip: grip);
        taking.Destroy();
    }

    /// <summary>Lets the child stir until everything is mixed. The progress stays when the child lets go.</summary>
    /// <param name="into">The colour that the mixture takes on the way; null if it keeps its own.</param>
    protected async Task Stir(MixingTool tool, Color? into = null)
    {
        var before = Bowl.MixtureColor;
        Bowl.SetMixObject(tool);
        await Fill(Bowl.MixModel, changed: share =>
        {
            Bowl.SetMixed(share);
            if (into is { } color) Bowl.SetMixtureColor(Color.Lerp(before, color, share));
        }, hint: Bowl.MixHint);
        Bowl.RemoveMixObject();
        AudioController.PlaySound("cosmetics-mixed");
    }
}
