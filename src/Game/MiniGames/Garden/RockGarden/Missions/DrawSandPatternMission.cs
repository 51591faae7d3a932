/*
 * Runs the raking step: it shows the rake and the sign, polls the pattern's progress, then fills
 * in the rest, celebrates and reports the step.
 */
using Game.MiniGames.Garden.RockGarden.Ground;
using Game.MiniGames.Garden.RockGarden.Tools;

namespace Game.MiniGames.Garden.RockGarden.Missions;

/// <summary>Lets the child rake the pattern. When most of it is done, the rest comes by itself.</summary>
sealed class DrawSandPatternMission(ActionCamera camera, Sand sand, Rake rake, PanelMover sign, RockGardenCharacter guest) : GuidedMission
{
    const float Enough = 0.7f;

    protected override async Task Play()
    {
        camera.MoveByPreset(RockGardenScene.Whole);
        rake.ShowAndStartGardenFunctional();
        sign.ShowPanel();
        rake.SetColorSandParticle(sand.ParticlesColor);
        // Progress stays 0 until the pictures of the chosen pattern are taken over, so the wait
        // can't end on an earlier one.
        await Delay.Until(() => sand.SandPattern.Progress > Enough);
        sand.SandPattern.FastDraw();
        rake.HideAndCompleteGardenFunctional();
        guest.Cheer();
        sign.HidePanel();
        AudioController.PlaySound("star");
        Particles.Show(Effects.Sparkles with { Loops = false, StartsFull = false, Burst = 40, Area = new(12, 5), Life = (0.6f, 1.4f) },
            Sand.Middle, order: 260);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.DrawSandPattern);
        await Delay.Seconds(1);
    }

    public override Task Skip()
    {
        // If no pattern was chosen, FastDraw takes Type_1, so there is one to show in any case.
        sand.SandPattern.FastDraw();
        return Task.CompletedTask;
    }
}
