using Game.Characters;
using Game.Characters.Voices;
using Game.Reception.Visitors;

namespace Game.Reception.Activities.Fixtures;

/// <summary>Somebody behind a counter, who waves to whoever taps there.</summary>
sealed class Seller(PersonageAnimationController moves) : StationaryActivity
{
    const int Wave = 3;

    protected override void OnStart() => moves.SetIdleAnimation(PersonagePosition.STAY, false, false);

    public override void Action(ActivityTaker? taker) => Greet();

    public override void BreakAction(ActivityTaker? taker) => Greet();

    public void Greet()
    {
        moves.FunAnimationThenIdle(Wave, PersonagePosition.STAY);
        ExclamationPlayer.Play(Chance.Coin ? ExclamationType.HI : ExclamationType.HELLO);
    }
}
