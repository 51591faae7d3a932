using Game.Reception.Activities.Places;
using Game.Reception.Hub;

namespace Game.Reception.Activities.Fixtures;

/// <summary>A seller behind a counter, who waves to the player after a tap. A hand shows how to bring a guest.</summary>
sealed class Seller(PersonageAnimationController moves) : StationaryActivity
{
    Routine? hint;

    public Box Face => Node.Require<DollsSkinController>().Face;

    /// <param name="look">The number of a ready doll.</param>
    public static DollsSkinController AddTo(Node parent, int look, Vector2 place, int order)
    {
        var doll = parent.AddDoll(ReadyDolls.Look(look), place, front: true);
        doll.Node.Name = "Seller";
        doll.Node.Add(new BoxCollider(4, 8) { Offset = new(0, 4), IsTrigger = true });
        doll.Node.Add(new Seller(doll.Node.Require<PersonageAnimationController>()));
        doll.Node.Add(new SortingGroup { SortingOrder = order });
        return doll;
    }

    protected override void OnStart() => moves.SetIdleAnimation(PersonagePosition.STAY, false, false);

    public override void Action(ActivityTaker? taker)
    {
        Greet();
        if (hint is { IsOver: false } || BringingHint.IsExplaining) return;
        var counter = Node.Scene!.Root.AllBelow<SalesCounter>(inactiveToo: false).FirstOrDefault(counter => counter.Seller == this);
        if (counter is { CurrentActivity: null }) hint = Run(BringingHint.Show(counter));
    }

    public override void BreakAction(ActivityTaker? taker) => Action(taker);

    public void Greet()
    {
        moves.FunAnimationThenIdle(Feeling.Wave, PersonagePosition.STAY);
        ExclamationPlayer.Play(Chance.Coin ? ExclamationType.HI : ExclamationType.HELLO);
    }
}
