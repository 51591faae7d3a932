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

    /// <summary>Waits until the child has let an item go at one of several places.</summary>
    protected async Task<DragZoneObject> BringToAny(DragToZone item, List<DragZoneObject> free)
    {
        DragZoneObject? reached = null;
        void Arrive(DragNDrop2DTarget target) => reached ??= free.Find(place => place.DragZone == target);
        foreach (var place in free) item.AddAndShowTargetZone(place);
        item.WaitsForDrop = true;
        item.OnSuccessDrag += Arrive;
        item.Enable();
        Hints.StartDragNDropHintToDragZone(item, free[0]);
        await Delay.Until(() => reached != null);
        Hints.CancelHint();
        item.OnSuccessDrag -= Arrive;
        item.Disable();
        foreach (var place in free) item.RemoveAndHideTargetZone(place);
        return reached!;
    }
}
