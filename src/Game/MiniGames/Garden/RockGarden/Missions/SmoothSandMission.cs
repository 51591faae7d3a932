/*
 * Runs the levelling step: sign and leveler appear, the mission polls the hills, then puts both
 * away, lets the guest cheer and reports.
 */
using Game.MiniGames.Garden.RockGarden.Ground;
using Game.MiniGames.Garden.RockGarden.Tools;

namespace Game.MiniGames.Garden.RockGarden.Missions;

/// <summary>Lets the child level the sand until no hill is left.</summary>
sealed class SmoothSandMission(ActionCamera camera, Sand sand, Leveler leveler, PanelMover sign, RockGardenCharacter guest) : GuidedMission
{
    protected override async Task Play()
    {
        camera.MoveByPreset(RockGardenScene.Whole);
        sign.ShowPanel();
        leveler.SetColorSandParticle(sand.ParticlesColor);
        leveler.ShowAndStartGardenFunctional();
        // Hills vanish by themselves at 65 percent, so the child need not stroke them down to
        // nothing.
        await Delay.Until(() => sand.SandHills.All(hill => hill.IsSmoothed));
        sign.HidePanel();
        leveler.HideAndCompleteGardenFunctional();
        guest.Cheer();
        AudioController.PlaySound("sfx_button_right");
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.SmoothSand);
    }

    public override Task Skip()
    {
        // Sets IsSmoothed on the hills at once, the same state that Play waits for.
        sand.FastSmoothSand();
        return Task.CompletedTask;
    }
}
