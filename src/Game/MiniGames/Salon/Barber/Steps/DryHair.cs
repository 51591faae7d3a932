/*
 * Scatters drops over the doll's visible hair and lets the child blow them away with the dryer.
 * The jet's hits remove drops, JetProcessModel measures progress from those left, and the doll
 * then gets dry hair before the iteration ends.
 */
using Game.MiniGames.Salon.Barber.Hair;
using Game.MiniGames.Salon.Barber.Tools;

namespace Game.MiniGames.Salon.Barber.Steps;

/// <summary>Lets the child blow the last drops away with warm wind.</summary>
sealed class DryHair(BarberController barber) : BarberStep(barber, BarberSign.Dry, lesson: 6)
{
    const int Dryer = 2;

    protected override async Task Work()
    {
        Guest.React("joy", ExclamationType.SATISFIED);
        var place = Guest.On(default, "Drops");
        // ToArray matters: a lazy query would add new drops each time Left goes through it.
        var drops = HairShape.Places(Guest.Doll, 62).Select(at => WetDrops.AddTo(place, Guest.Doll.BoneToWorld("head", at))).ToArray();
        var dryer = await Bring(Dryer);
        var (hand, wind) = (dryer.Require<Sponge>(), dryer.Find("Jet")!.Require<Particles>());
        wind.Met += collider => collider.Node.Get<WetDrops>()?.BlowAway(new(-1, Chance.Range(-0.1f, 0.5f)));
        hand.startDrag += Guest.FeelWind;
        hand.endDrag += Guest.Rest;
        // Evaluated anew at each call, so drops already blown away drop out.
        Vector2[] Left() => [.. drops.Where(drop => drop.IsThere).Select(drop => drop.Node.WorldPosition)];
        await Fill(dryer.Add(new JetProcessModel(hand, wind, "sfx_blow_dry", Left)));
        hand.startDrag -= Guest.FeelWind;
        hand.endDrag -= Guest.Rest;
        Guest.Rest();
        Guest.WearDryHair();
        Particles.Show(Effects.Stars, Guest.Doll.BoneToWorld("head", new(0, -160)));
        Pass();
        Barber.Tray.ShowTray(false);
        await Barber.FinishOneIteration(BarberIteration.Dried);
    }
}
