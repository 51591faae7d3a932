namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>The icons at the left edge.</summary>
enum MakeupSign { Foam, Mask, Cucumbers, Clean, Cream }

/// <summary>The things on stage that all steps share.</summary>
sealed record Table(Client Client, TrayController Tray, FoamController Foam, FingerController Lesson);

/// <summary>The base of the steps before the make-up.</summary>
abstract class MakeupStep(Table table, MakeupSign sign, int lesson) : TrayStep(table.Tray, table.Lesson, sign, lesson)
{
    protected Table Table => table;

    protected Client Client => table.Client;
}
