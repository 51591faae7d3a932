/*
 * Carries cocoa from a tin to a cup in two trips of one element. Whether the scoop is full decides
 * the goal, the ring, the target test and the action. Fill loads the scoop and ends with
 * WaitAgain, which lets the child drag again and shows a ring at the cup; Empty ends with
 * CompleteElement, on which the inherited Use finishes. Above must be called before Use, since it
 * also stores the opening for the ring.
 */
namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>A spoon that takes cocoa out of the open tin and brings it to the cup.</summary>
sealed class Spoon(Scoop scoop, Cocao tin) : Element
{
    const float NearTin = 1.6f, TipAngle = 62;

    static readonly Vector2 shown = new(-4.9f, -3.3f), hidden = new(-15, -3.3f);

    public static readonly Color Cocoa = Color.Hex("#9A6040");

    Vector2 opening;

    bool HasCocoa => scoop.IsFull;

    /// <summary>The reach is large because a spoon with cocoa finds the cup by itself.</summary>
    protected override float Reach => 8;

    protected override Vector2 Goal => HasCocoa ? AnimationPosition : tin.Mouth;

    protected override Vector2 Mark => HasCocoa ? opening : tin.Mouth;

    /// <summary>
    /// An empty spoon is measured from halfway to its lip, and only an open tin counts; while it is
    /// closed, even a tapped spoon flies there and returns.
    /// </summary>
    protected override bool IsTarget(Vector2 place) =>
        HasCocoa ? base.IsTarget(place) : tin.IsOpen && Vector2.Distance(place + scoop.Lip / 2, tin.Mouth) <= NearTin;

    public static Spoon AddTo(Node stage, Cocao tin)
    {
        var settings = MoveSettings.AddTo(stage, "Spoon", shown, hidden);
        var shadow = KitchenEffects.Art.Put(settings.Node, "spoon-shadow", order: DrinkDepth.Station);
        var scoop = Scoop.AddTo(settings.Node, KitchenEffects.Art, "spoon", "spoon-heap", DrinkDepth.Tool, new(3.4f, 1.8f), handle: 1);
        scoop.Load.Tint = Cocoa;
        scoop.Load.Node.Active = false;
        return scoop.Node.Add(new Spoon(scoop, tin) { Settings = settings, Shadow = shadow });
    }

    /// <summary>Returns the spoon's place from which the cocoa falls into an opening.</summary>
    public Vector2 Above(Vector2 opening)
    {
        this.opening = opening;
        // Subtracts the lip's offset as it is after tipping, so the lip and not the spoon's middle
        // ends just above the opening.
        return opening + new Vector2(0.1f, 0.8f) - scoop.Lip.Turned(TipAngle);
    }

    protected override Task DoAction() => HasCocoa ? Empty() : Fill();

    async Task Fill()
    {
        var group = Node.Require<SortingGroup>();
        await Node.MoveTo(tin.Mouth, 0.6f);
        await Node.TurnTo(30, 0.4f);
        // Lowers the order before the spoon dips into the tin; it becomes that of a held thing
        // again once the spoon is out.
        group.SortingOrder = DrinkDepth.Station + 3;
        var sound = AudioController.PlaySound("sfx_apply_cream");
        await Node.MoveBy(new(0, -0.8f), 0.4f).With(Ease.InOutSine);
        tin.FadePart();
        await scoop.Take(Cocoa);
        Node.TurnTo(0, 0.5f);
        await Node.MoveTo(tin.Mouth + new Vector2(0, 0.6f), 0.6f).With(Ease.OutSine);
        sound?.Stop(0.2f);
        group.SortingOrder = DrinkDepth.Held;
        // Has to follow Take, because the new goal and ring are chosen by whether the scoop is
        // full.
        WaitAgain();
    }

    async Task Empty()
    {
        await Node.MoveTo(AnimationPosition, 1).With(Ease.InOutSine);
        await Node.TurnTo(TipAngle, 0.3f).With(Ease.Linear);
        ProcessAction();
        await scoop.Drop();
        await Delay.Seconds(0.3f);
        Node.TurnTo(0, 0.8f);
        // Completes only after the way home, so the spoon doesn't slide out while still over the
        // cup.
        await GoHome(0.8f);
        CompleteElement();
    }
}
