using Game.MiniGames.Workshops.Cosmetics.Ingredients;

using static Game.MiniGames.Workshops.Cosmetics.CosmeticsCreationCoreIndents;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets the child hold a jar over the bowl until enough has fallen in, at once or in several goes.</summary>
abstract class SprinkleAddState(CosmeticsStage stage, CosmeticIngredientType type, CosmeticAnalyticsStep step, SoundData sound)
    : IngredientAddState(stage, type, step)
{
    protected async Task Sprinkle(SprinkledIngredient jar, Action<float>? changed = null)
    {
        var process = jar.Node.Add(
            new SprinkleProcessModel(jar.DragToZone, Bowl.SprinkleTrigger, SprinkleIncome) { Grip = jar.Grip, Falls = true });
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

    /// <summary>Shows or hides what is seen over the bowl while something falls.</summary>
    protected virtual void Spread(bool falls) { }
}
