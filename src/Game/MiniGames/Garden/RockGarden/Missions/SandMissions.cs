/*
 * Runs the sand steps of the garden game: colour, levelling, choice of pattern and raking. Each
 * Play waits for a choice or for a state of the sand, and then reports its step. The missions work
 * on the same sand: its colour also tints the dust of leveler and rake, and the chosen pattern is
 * the one that gets raked. The Skip methods here bring about a step's result directly, without
 * waiting or reporting.
 */
using Game.MiniGames.Garden.RockGarden.Decor;
using Game.MiniGames.Garden.RockGarden.Ground;
using Game.MiniGames.Garden.RockGarden.Tools;

namespace Game.MiniGames.Garden.RockGarden.Missions;

public enum RockGardenAnalyticGameStep { SelectSandColor, SmoothSand, SelectSandPattern, DrawSandPattern, GardenCustomization }

/// <summary>Lets the child choose the sand's colour. The first one is chosen from the start.</summary>
sealed class SelectSandColorMission(SelectableItemsPanel panel, Sand sand, IReadOnlyList<GardenObjectTarget> targets) : GuidedMission
{
    protected override async Task Play()
    {
        await Choose(panel, Put);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.SelectSandColor);
    }

    void Put(int id)
    {
        // The id is an index into the list of colours, 0 to 11, so the panel's items must follow
        // its order.
        sand.SetColorData(SandByColorData.All[id]);
        // Comes after SetColorData, because ParticlesColor is read from the colour just set.
        foreach (var target in targets) target.ChangeSandColor(sand.ParticlesColor);
    }

    public override Task Skip()
    {
        Put(0);
        return Task.CompletedTask;
    }
}

/// <summary>Lets the child level the sand until no hill is left.</summary>
sealed class SmoothSandMission(ActionCamera camera, Sand sand, Leveler leveler, PanelMover sign, RockGardenCharacter guest) : GuidedMission
{
    protected override async Task Play()
    {
        camera.MoveByPreset(RockGardenScene.Whole);
        sign.ShowPanel();
        leveler.SetColorSandParticle(sand.ParticlesColor);
        leveler.ShowAndStartGardenFunctional();
        // A hill counts as smoothed from 65 percent of levelling on, when it removes its own rest.
        await Delay.Until(() => sand.SandHills.All(hill => hill.IsSmoothed));
        sign.HidePanel();
        leveler.HideAndCompleteGardenFunctional();
        guest.Cheer();
        AudioController.PlaySound("sfx_button_right");
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.SmoothSand);
    }

    public override Task Skip()
    {
        sand.FastSmoothSand();
        return Task.CompletedTask;
    }
}

sealed class SelectSandPatternMission(ActionCamera camera, SelectableItemsPanel panel, SandPattern pattern) : GuidedMission
{
    protected override async Task Play()
    {
        camera.MoveByPreset(RockGardenScene.BesidePanel);
        // Ids count from 0 but the names from 1: id 3 becomes Type_4, whose pictures carry the
        // number 3.
        await Choose(panel, id => pattern.SetPatternType((SandPatternType)id));
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.SelectSandPattern);
    }
}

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
        // Progress reads 0 while the new pattern's pictures load, so only raking on the chosen
        // pattern counts.
        await Delay.Until(() => sand.SandPattern.Progress > Enough);
        // Completes the furrows and fades the coloured lines from 0.4 to 0.55 opacity.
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
        // Also works with no pattern chosen, since FastDraw then picks Type_1.
        sand.SandPattern.FastDraw();
        return Task.CompletedTask;
    }
}
