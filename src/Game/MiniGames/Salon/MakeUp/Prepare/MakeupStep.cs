using Game.Kit.Hints;
using Game.Kit.Missions;
using Game.Kit.Painting;

namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>The signs at the left edge.</summary>
enum Sign { Foam, Mask, Cucumbers, Clean, Cream }

/// <summary>What stands on the stage, for all steps.</summary>
sealed record Table(Client Client, TrayController Tray, FoamController Foam, FingerController Lesson);

/// <summary>One step of the care before the make-up.</summary>
abstract class MakeupStep(Table table, Sign sign, int lesson) : GuidedMission
{
    protected Table Table => table;

    protected Client Client => table.Client;

    protected abstract Task Work();

    protected override async Task Play()
    {
        UI?.ShowRecipePanel(true);
        UI?.SetIngredientAsCurrentHandled(sign);
        table.Lesson.StartTutorial(lesson);
        await Work();
        table.Lesson.StopTutorial();
    }

    protected void Pass() => UI?.SetIngredientAsPassed(sign);

    /// <summary>The tray brings the next tool.</summary>
    protected async Task<Node> Bring(int instrument)
    {
        table.Tray.ShowTray(false);
        await Delay.Seconds(0.25f);
        var tool = table.Tray.ShowInstrument(instrument);
        table.Tray.ShowTray(true);
        await Delay.Seconds(0.25f);
        return tool;
    }
}
