/*
 * Lays foam on the guest's hair and lets the child rinse it off with the shower; the step passes
 * once the jet process has filled.
 */
using Game.MiniGames.Salon.Barber.Tools;

namespace Game.MiniGames.Salon.Barber.Steps;

/// <summary>Lets the child rinse the foam off. Here and there a drop of water stays.</summary>
sealed class WashHair(BarberController barber) : BarberStep(barber, BarberSign.Wash, lesson: 5)
{
    const int Shower = 1;

    protected override async Task Work()
    {
        var foam = Guest.AddFoam();
        foam.Create();
        // Hooked up before the shower comes, so that drops can already follow the first bubble
        // that goes.
        foreach (var bubble in foam.AllBubbles) bubble.OnBubbleDeActive += Wet;
        var shower = await Bring(Shower);
        var water = shower.Find("Jet")!.Require<Particles>();
        foam.WashWith(water);
        var hand = shower.Require<Sponge>();
        Guest.CloseEyesFor(hand);
        // Counted afresh at each call: if 5 of 20 bubbles are still active, the jet process stands
        // at 1 - 5/20 = 0.75.
        Vector2[] Left() => [.. foam.AllBubbles.Where(bubble => bubble.IsBubbleActive).Select(bubble => bubble.Node.WorldPosition)];
        await Fill(shower.Add(new JetProcessModel(hand, water, "sfx_wash_off_shampoo", Left)));
        Pass();
        Barber.Tray.ShowTray(false);
        Particles.Show(Effects.Stars, Guest.Doll.BoneToWorld("head", new(0, -160)));
        await Barber.FinishOneIteration(BarberIteration.Washed);
    }

    void Wet(BubbleWash bubble)
    {
        if (Chance.Coin) WetDrops.AddTo(bubble.Node.Parent!, bubble.Node.WorldPosition);
    }
}
