/*
 * Scripts the first step, from empty pot to closed pot. Play awaits each drag before the item's
 * own animation, so that one action follows the other, and ends with the pot hidden and the lid
 * attached to it. Skip sets up the filled, closed pot that the later steps build on.
 */
using Game.MiniGames.Kitchen.Popcorn.Items;

namespace Game.MiniGames.Kitchen.Popcorn.Missions;

/// <summary>The names of the steps in the analytics. Decorating has none.</summary>
enum CookingPopCornAnalyticGameStep { PreparedToCook = 0, CookedInMicrowave = 1, RemovedToBucket = 2 }

/// <summary>Lets the child fill the pot: three spoonfuls of corn, then oil, then the lid.</summary>
sealed class AddCornToPotMission(CornBox box, CornPot pot, CornPotLid lid, CornSpoon spoon, CornOil oil, ActionCamera camera)
    : GuidedMission
{
    static readonly Vector2 potPointToAddOil = StageArt.At(900, 940);

    protected override async Task Play()
    {
        box.Retractable.Show();
        pot.Retractable.Show(delay: 0.2f);
        // Only the spoon is awaited, since it is among the last to arrive: the box needs 0.6 s,
        // the pot 0.2 + 0.7 and the spoon 0.4 + 0.5.
        await spoon.Retractable.Show(delay: 0.4f);
        for (var spoonful = 1; spoonful <= CornSpoon.Spoonfuls; spoonful++)
        {
            await Drag(spoon.DragToZone, box.TargetToGrab, grip: CornSpoon.Grip);
            await spoon.Grab(box, "popcorn/corn-grab");
            // The box can leave already, because Grab has moved the last kernels into the spoon's
            // slots.
            if (spoonful == CornSpoon.Spoonfuls) box.Retractable.Hide();
            await Drag(spoon.DragToZone, pot.TargetToPour, grip: CornSpoon.Grip);
            await spoon.PourOut(pot, "popcorn/corn-pour");
        }
        spoon.Hide().Forget();
        camera.MoveByPreset(CookingPopCornScene.Oil);
        await pot.Node.MoveTo(potPointToAddOil, 0.4f);
        await oil.Retractable.Show();
        await Drag(oil.DragToZone, pot.TargetToPour);
        await oil.Pour(pot);
        oil.Retractable.Hide();
        // Closing makes the lid a child of the pot, so it slides out with the pot below.
        await lid.CloseBowl(pot);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(CookingPopCornAnalyticGameStep.PreparedToCook);
        await pot.Retractable.Hide();
    }

    public override Task Skip()
    {
        pot.FillAtOnce();
        lid.CloseAtOnce(pot);
        return Task.CompletedTask;
    }
}
