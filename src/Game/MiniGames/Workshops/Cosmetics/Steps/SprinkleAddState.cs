using Game.Kit.Mixing;
using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>The child holds a jar over the bowl until enough has fallen in, at once or in several goes.</summary>
abstract class SprinkleAddState(CosmeticsStage stage, CosmeticIngredientType type, CosmeticAnalyticsStep step, SoundData sound)
    : IngredientAddState(stage, type, step)
{
    protected async Task Sprinkle(SprinkledIngredient jar, Action<float>? changed = null)
    {
        var process = jar.Node.Add(new SprinkleProcessModel(jar.DragToZone, Bowl.DragZone, CosmeticsCreationCoreIndents.SprinkleIncome));
        process.OnStartedMix += () => Fall(true);
        process.OnEndedMix += () => Fall(false);
        await Fill(process, changed: changed);
        process.Destroy();
        await Hide(jar);

        void Fall(bool falls)
        {
            sound.Play(falls);
            Spread(falls);
            if (falls) jar.StartAnimation();
            else jar.StopAnimation();
        }
    }

    /// <summary>What is seen over the bowl meanwhile.</summary>
    protected virtual void Spread(bool falls) { }
}

/// <summary>The child chooses a glitter, which lies on the mixture from then on.</summary>
sealed class GlitterAddState(CosmeticsStage stage)
    : SprinkleAddState(stage, CosmeticIngredientType.Glitter, CosmeticAnalyticsStep.glitter_add, CosmeticsSounds.GlitterDrop)
{
    protected override async Task Play()
    {
        var glitter = await Show<GlitterIngredient>();
        await Choose(Stage.GlitterColors, glitter.ApplyGlitterColor);
        Bowl.SetMixtureGlittered(CosmeticsCreationScene.Art[$"glitter-over-{glitter.Data}"]);
        await Stage.Camera.AddIngredientCameraAnimate();
        await Sprinkle(glitter, Bowl.SpriteBlender.SetMaterialBlendImmediate);
    }
}

sealed class TalcAddState(CosmeticsStage stage)
    : SprinkleAddState(stage, CosmeticIngredientType.Talc, CosmeticAnalyticsStep.talc_add, CosmeticsSounds.TalcDrop)
{
    protected override async Task Play()
    {
        var talc = await Show<TalcIngredient>();
        await Stage.Camera.AddIngredientCameraAnimate();
        await Sprinkle(talc);
    }

    protected override void Spread(bool falls) => Bowl.Puff(falls);
}
