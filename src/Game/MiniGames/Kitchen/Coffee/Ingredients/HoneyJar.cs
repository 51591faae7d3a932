/*
 * Plays the honey pot's whole visit to the cup as one timed sequence. OnCreate builds the dipper
 * with a spout at its lip. StartAdd moves the pot, then uses Mix and Hop to load, carry, empty and
 * return the dipper, and at the end reports to the cup's AddHoneyFunctional.
 */
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>A pot of honey. Its dipper turns in it, hops over to the cup, lets the honey run, and hops back.</summary>
sealed class HoneyJar : IngredientStyle
{
    const float ArrivalTime = 0.3f, MixTime = 1.5f, JumpTime = 1, JumpBackTime = 0.75f, JumpHeight = 1.2f, DipperSize = 0.55f;

    static readonly Ringing ringing = new() { Delay = 0 };

    Scoop dipper = null!;
    Spout spout = null!;

    public required Vector2 Mouth { get; init; }
    public required Color Color { get; init; }

    protected override void OnCreate()
    {
        dipper = Scoop.AddDipper(Node, default, order: -1);
        (dipper.Node.Position, dipper.Node.Scale) = (Mouth, new(DipperSize));
        // The load is switched on but transparent, so that Mix can show and hide it by fading
        // alone.
        dipper.Load.Node.Active = true;
        dipper.Load.Tint = Color.White.WithAlpha(0);
        spout = dipper.Node.Add("Spout", dipper.Lip).Add(new Spout { Color = Color, Width = 0.09f, Sound = "", Splashes = false });
    }

    protected override void StartAdd(CoffeeCup cup)
    {
        var functional = FunctionalOf<AddHoneyFunctional>(cup);
        // Mix and Hop only start their motions, so the pauses after them hold back the next step.
        // The whole takes 0.3 + 1.5 + 1 + 1.5 + 0.75 = 5.05 seconds.
        new Sequence()
            .Append(StandBeside(cup, ArrivalTime))
            .Call(() => Mix(1)).Pause(MixTime)
            .Call(() => Hop(Node.FromWorld(functional.SpoonContainer), JumpTime)).Pause(JumpTime)
            .Call(() =>
            {
                Mix(0);
                spout.Open(Node, order: 3, () => functional.Surface);
                AudioController.PlaySound("coffee-pour-thick");
            })
            .Pause(MixTime)
            .Call(() =>
            {
                spout.Close();
                Hop(Mouth, JumpBackTime);
            })
            .Pause(JumpBackTime)
            .Call(() =>
            {
                Node.Active = false;
                functional.FinishAdd();
            });
    }

    /// <param name="honey">How much honey is on the dipper in the end, from 0 to 1.</param>
    void Mix(float honey)
    {
        ringing.Apply(dipper.Node);
        // Honey gathers over the ringing's duration but fades over MixTime, which is also how long
        // the spout stays open.
        dipper.Load.FadeTo(honey, honey > 0 ? ringing.Duration : MixTime);
        if (honey > 0) AudioController.PlaySound("coffee-honey");
    }

    void Hop(Vector2 to, float seconds)
    {
        dipper.Node.JumpTo(to, JumpHeight, jumps: 1, seconds);
        AudioController.PlaySound("whoosh");
    }
}
