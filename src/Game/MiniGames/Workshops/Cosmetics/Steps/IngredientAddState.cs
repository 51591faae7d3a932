using Game.Kit.Missions;
using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>One ingredient comes, goes into the bowl and leaves. The recipe at the left edge shows which one, and ticks it off.</summary>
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

    /// <summary>The child stirs until everything is mixed. What was done stays when it lets go.</summary>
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

/// <summary>The honey stick comes out of the jar, and honey runs into the bowl.</summary>
sealed class HoneyAddState(CosmeticsStage stage) : IngredientAddState(stage, CosmeticIngredientType.Honey, CosmeticAnalyticsStep.honey_add)
{
    protected override async Task Play()
    {
        var honey = await Show<HoneyIngredient>();
        await Task.WhenAll(honey.PickHoneyWithStick(), Stage.Camera.HoneyAddCameraAnimate());
        await Drag(honey.Stick.DragToZone, Bowl.DragZone, grip: honey.Stick.Grip);
        await Task.WhenAll(Stage.Camera.MixIngredientCameraAnimate(), honey.MoveToStirPosition(Bowl));
        void Thin(float share) => honey.Stick.SetLoadAlpha(1 - share);
        Bowl.MixModel.Percent.OnValueChanged += Thin;
        await Stir(honey.Stick, CosmeticsCreationCoreIndents.HoneyMixtureColor);
        Bowl.MixModel.Percent.OnValueChanged -= Thin;
        await honey.Stick.Hide();
        await Hide(honey);
    }
}

/// <summary>The spoon takes something out of its pack, drops it into the bowl and stirs.</summary>
class SpoonAddState(CosmeticsStage stage, CosmeticIngredientType type, CosmeticAnalyticsStep step) : IngredientAddState(stage, type, step)
{
    protected override async Task Play() => await AddBySpoon(await Show<SpoonTakeableIngredient>());

    /// <param name="into">The colour that the mixture takes.</param>
    protected async Task AddBySpoon(SpoonTakeableIngredient pack, Color? into = null)
    {
        var spoon = Stage.Ingredients.Spoon;
        await pack.PickIngredientBySpoon(spoon);
        await Drag(spoon.DragToZone, Bowl.DragZone, grip: spoon.Grip);
        await Task.WhenAll(Stage.Camera.MixIngredientCameraAnimate(), spoon.DipInto(Bowl, () =>
        {
            spoon.Load.Node.Active = false;
            Bowl.SplashParticleAnimationPlay(pack.Color);
        }));
        await Stir(spoon, into);
        await Task.WhenAll(Hide(pack), spoon.Hide());
    }
}

/// <summary>The child chooses a clay, which colours the mixture.</summary>
sealed class ClayAddState(CosmeticsStage stage) : SpoonAddState(stage, CosmeticIngredientType.Clay, CosmeticAnalyticsStep.clay_add)
{
    protected override async Task Play()
    {
        var clay = await Show<ClayIngredient>();
        await Choose(Stage.ClayColors, clay.SetMixtureGraphics);
        await AddBySpoon(clay, clay.Color);
    }
}

/// <summary>The child chooses an extract. One drop of it colours everything.</summary>
sealed class EssenceAddState(CosmeticsStage stage) : IngredientAddState(stage, CosmeticIngredientType.EssentialOil, CosmeticAnalyticsStep.essential_oil_add)
{
    const float ColorTime = 1;

    protected override async Task Play()
    {
        var essence = await Show<EssenceIngredient>();
        var chosen = EssenceExtractData.All[await Choose(Stage.EssenceExtracts, id => essence.SetEssenceColor(EssenceExtractData.All[id].ColorOfEssenceInBottle))];
        await essence.ShowPipetteFromBottle();
        await Drag(essence.PipetteDragToZone, Bowl.DragZone, grip: new(0, 2));
        await Task.WhenAll(Stage.Camera.LiquidDropCameraAnimate(), essence.PipetteDropEssence(Bowl));
        Bowl.SplashParticleAnimationPlay(chosen.ColorOfEssenceInBottle);
        await Bowl.SetMixtureColor(chosen.ColorOfBowlMixture, ColorTime);
        await essence.HidePipette();
        await Hide(essence);
    }
}

/// <summary>The child brings the bottle, and oil runs into the bowl.</summary>
sealed class OliveOilAddState(CosmeticsStage stage) : IngredientAddState(stage, CosmeticIngredientType.OliveOil, CosmeticAnalyticsStep.olive_oil_add)
{
    protected override async Task Play()
    {
        var oil = await Show<OliveOilIngredient>();
        await Drag(oil.DragToZone, Bowl.DragZone, grip: new(0, 1.2f));
        await Task.WhenAll(Stage.Camera.LiquidDropCameraAnimate(), oil.PourIntoMainBowl(Bowl, () => Bowl.SplashParticleAnimationPlay(OliveOilIngredient.Oil)));
        await Task.WhenAll(Bowl.SetMixtureColor(Bowl.MixtureColor, 1.2f), Hide(oil));
    }
}
