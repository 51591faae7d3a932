namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>The signs at the left edge.</summary>
enum MakeupSign { Foam, Mask, Cucumbers, Clean, Cream }

/// <summary>What stands on the stage, for all steps.</summary>
sealed record Table(Client Client, TrayController Tray, FoamController Foam, FingerController Lesson);

/// <summary>One step of the care before the make-up.</summary>
abstract class MakeupStep(Table table, MakeupSign sign, int lesson) : TrayStep(table.Tray, table.Lesson, sign, lesson)
{
    protected Table Table => table;

    protected Client Client => table.Client;
}
