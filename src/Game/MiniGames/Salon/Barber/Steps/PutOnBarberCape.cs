/*
 * Has the child drag the cape from the tray onto a zone over the doll, where a hint shows its
 * place. Work and Skip both end with the cape on the doll and the step passed.
 */
namespace Game.MiniGames.Salon.Barber.Steps;

/// <summary>Lets the child put a cape on the doll.</summary>
sealed class PutOnBarberCape(BarberController barber) : BarberStep(barber, BarberSign.Cape, lesson: 0)
{
    const int Cape = 0;

    protected override async Task Work()
    {
        await Delay.Seconds(0.6f);
        Guest.React("laugh", ExclamationType.HELLO);
        var cape = (await Bring(Cape)).Require<DragToZone>();
        var place = DragZoneObject.AddTo(Node.Scene!.Root, new(0, -3), new CircleCollider(2.4f));
        // The offset is relative to the zone's node, so the zone's position is subtracted from the
        // torso's.
        var hint = BarberScene.Art.Put(place.Node, "cape-hint",
            Guest.Doll.BoneToWorld("torso", new(0, -40)) - place.Node.Position, order: 30);
        hint.Node.Scale = Guest.Doll.Node.Scale;
        cape.OnPicked += Rustle;
        await Drag(cape, place);
        cape.OnPicked -= Rustle;
        // The dragged cape vanishes as the doll's own appears.
        cape.Node.Active = false;
        Guest.PutOnCape();
        Particles.Show(Effects.Stars, place.Node.WorldPosition);
        Barber.Tray.ShowTray(false);
        Pass();
    }

    static void Rustle() => AudioController.PlaySound("sfx_apron");

    public override Task Skip()
    {
        Guest.PutOnCape();
        Pass();
        return Task.CompletedTask;
    }
}
