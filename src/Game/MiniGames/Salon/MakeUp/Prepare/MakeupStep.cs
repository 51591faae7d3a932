namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>The icons at the left edge.</summary>
enum MakeupSign { Foam, Mask, Cucumbers, Clean, Cream }

/// <summary>The things on stage that all steps share.</summary>
sealed record Table(Client Client, TrayController Tray, FoamController Foam, FingerController Lesson);

/// <summary>The base of the steps before the make-up.</summary>
abstract class MakeupStep(Table table, MakeupSign sign, int lesson) : TrayStep(table.Tray, table.Lesson, sign, lesson)
{
    const float Reach = 0.9f;

    /// <summary>The places that the child has touched in a hurry, while the item was still on its way or at work.</summary>
    readonly Queue<DragZoneObject> touched = [];

    List<DragZoneObject> places = [];

    protected Table Table => table;

    protected Client Client => table.Client;

    protected override void OnUpdate()
    {
        if (!Pointer.WentDown || Pointer.IsOnInterface) return;
        var finger = Camera.Main!.ToWorld(Pointer.Position);
        if (places.Find(place => Vector2.Distance(place.Node.WorldPosition, finger) < Reach) is { } reached) touched.Enqueue(reached);
    }

    /// <summary>
    /// Waits until the child has let an item go at one of several places. If it has touched one of them already, the item flies there.
    /// </summary>
    protected async Task<DragZoneObject> BringToAny(DragToZone item, List<DragZoneObject> free)
    {
        DragZoneObject? reached = null;
        places = free;
        void Arrive(DragNDrop2DTarget target) => reached ??= free.Find(place => place.DragZone == target);
        foreach (var place in free) item.AddAndShowTargetZone(place);
        item.WaitsForDrop = true;
        item.OnSuccessDrag += Arrive;
        item.Enable();
        while (touched.TryDequeue(out var next))
        {
            if (!free.Contains(next)) continue;
            item.FlyTo(next.DragZone);
            break;
        }
        Hints.StartDragNDropHintToDragZone(item, free[0]);
        await Delay.Until(() => reached != null);
        Hints.CancelHint();
        item.OnSuccessDrag -= Arrive;
        item.Disable();
        foreach (var place in free) item.RemoveAndHideTargetZone(place);
        return reached!;
    }
}
