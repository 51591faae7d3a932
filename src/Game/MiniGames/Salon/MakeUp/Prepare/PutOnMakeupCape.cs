/*
 * Greets the child, then has the cape dragged from the tray to a wide zone low on the stage. The
 * dragged item is hidden once Client shows the cape on the doll.
 */
namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>Lets the child put a cape on the doll.</summary>
sealed class PutOnMakeupCape(Table table) : MakeupStep(table, MakeupSign.Foam, lesson: 0)
{
    protected override async Task Work()
    {
        await Delay.Seconds(0.6f);
        Client.React("laugh", ExclamationType.HELLO);
        var cape = (await Bring(0)).Require<DragToZone>();
        var place = DragZoneObject.AddTo(Client.Node.Scene!.Root, new(0, -2.6f), new CircleCollider(2.2f));
        await Drag(cape, place);
        AudioController.PlaySound("sfx_apron");
        cape.Node.Active = false;
        Client.PutOnCape();
        Particles.Show(Effects.Stars, place.Node.WorldPosition);
        Table.Tray.ShowTray(false);
    }

    /// <summary>
    /// Leaves the doll with the cape on, as Work does, but without the drag.
    /// </summary>
    public override Task Skip()
    {
        Client.PutOnCape();
        return Task.CompletedTask;
    }
}
