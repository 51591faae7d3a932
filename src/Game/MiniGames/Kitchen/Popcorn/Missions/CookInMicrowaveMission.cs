/*
 * Scripts the cooking step: the pot goes into the microwave, a tap starts it, and the kernels'
 * pops run alongside Cook. Each pop reaches the pot through OnPop, which raises the popcorn heap.
 */
using Game.MiniGames.Kitchen.Popcorn.Items;

namespace Game.MiniGames.Kitchen.Popcorn.Missions;

/// <summary>Lets the child start the microwave with a tap, and one kernel after the other pop.</summary>
sealed class CookInMicrowaveMission(Microwave microwave, CornPot pot, ActionCamera camera) : GuidedMission
{
    const float CookingDuration = 4, FirstPop = 0.5f;

    protected override async Task Play()
    {
        microwave.SetObjectInside(pot.Node);
        camera.MoveByPreset(CookingPopCornScene.Cooking);
        await microwave.Retractable.Show();
        await Tap(microwave.StartButton);
        AudioController.PlaySound("popcorn/sizzle");
        // The pops are started without waiting, each with a random value from 0.5 to 4, whose
        // upper end is the cooking time.
        foreach (var corn in pot.Corns) corn.Pop(Chance.Range(FirstPop, CookingDuration));
        await microwave.Cook(CookingDuration);
        await microwave.Retractable.Hide(delay: 1);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(CookingPopCornAnalyticGameStep.CookedInMicrowave);
    }

    public override Task Skip()
    {
        // Needs neither the microwave nor a tap, only the pot's kernels.
        foreach (var corn in pot.Corns) corn.FastPop();
        return Task.CompletedTask;
    }
}
