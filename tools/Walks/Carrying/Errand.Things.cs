using Game.Reception.Activities.Items;
using Game.Reception.Dolls;

namespace Walks.Carrying;

/// <summary>Errands in which a thing is brought to the doll that wishes for it.</summary>
public sealed partial class Errand
{
    const int Tries = 20;

    /// <summary>Whether the doll is where the game lets it wish for the thing. Elsewhere it forgets the wish at once.</summary>
    static bool MayWish(PersonageController doll, ItemActivity thing) =>
        doll.CabinetPositionChecker.CabinetTypeIn == thing.CabinetType
        && thing.Kind.Use!.IsRefusedAt?.Invoke(doll.Node.WorldPosition) != true;

    /// <summary>Lets the chosen doll wish for a thing, near the thing.</summary>
    void LetWish(ItemActivity thing)
    {
        for (var i = 0; i < Tries && !MayWish(doll!, thing); i++)
        {
            doll!.MovementController.SetOnPosition(thing.Node.WorldPosition + new Vector2(Sway(3), -2 * whims.NextSingle()));
            host.Run(0.3f);
        }
        doll!.WishesController.SetWishedActivity(thing);
        doll.WishesController.ShowWishCloud(thing.WishActivityType);
        host.Run(0.5f);
    }

    /// <param name="index">The thing's index in <see cref="Things"/>.</param>
    public Outcome BringThing(int index)
    {
        var thing = Things[index];
        return Play(From.Shelf, thing.Node.Name, "a doll", () =>
        {
            var place = thing.Node.WorldPosition;
            LookAt(place.X + Sway(View.HalfView.X * 0.35f));
            doll = Scripts.floorController.GetAllDolls().Find(one => !one.IsOnDialog && one.MovementController.IsCanMove)
                ?? throw new StuckException("nobody is there");
            doll.KillAllMovements();
            if (doll.IsOnTaker) doll.ForceBreakCurrentTaker();
            StrollAbout(place, isFarAway: false);
            LetWish(thing);
            var fault = Take(thing.MainSprite!, taken => taken.WishActivityType == thing.WishActivityType);
            if (fault != null) return fault;
            var isThere = hand.Carry(() => View.ToScreen(doll.Node.WorldPosition + middle));
            var isGiven = false;
            void Watch(Game.Reception.Activities.Activity given) => isGiven |= given.WishActivityType == thing.WishActivityType;
            PersonageController.activityTaken += Watch;
            hand.LetGo();
            host.Run(0.2f);
            PersonageController.activityTaken -= Watch;
            return isGiven ? null : isThere ? "she didn't take it" : "never got there";
        }, () => null, () => false);
    }
}
